import type {BackEnd} from './backEnds.ts';
import type {World} from './world.ts';

/**
 * Tells who has sent a request. Gives the account to which the request's token belongs: a student's account, or one
 * that the app itself uses. Gives "" if this back end asks for no token, and `undefined` if the token is missing or
 * invalid.
 */
export function whoAsks(
  {name, words, tokensOf = name}: BackEnd,
  authorization: string,
  world: World,
): string | undefined {
  if (!words) return '';
  const parts = authorization.split(' ');
  const token = parts.pop() ?? '';
  return words.includes(parts.join(' ')) ? world.tokens.ownerOf(token, tokensOf) : undefined;
}
