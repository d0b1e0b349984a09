import type {BackEnd} from './backEnds.ts';
import type {World} from './world.ts';

/** The owner of the token, "" where none is needed, `undefined` for a refusal. */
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
