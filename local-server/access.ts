import type {BackEnd} from './backEnds.ts';
import type {World} from './world.ts';

/** "" means that this back end asks for no token, undefined that the token is missing or invalid. */
export function whoAsks(
  {name, tokenPrefixes, tokensOf = name}: BackEnd,
  authorization: string,
  world: World,
): string | undefined {
  if (!tokenPrefixes) return '';
  const parts = authorization.split(' ');
  const token = parts.pop() ?? '';
  return tokenPrefixes.includes(parts.join(' ')) ? world.tokens.ownerOf(token, tokensOf) : undefined;
}
