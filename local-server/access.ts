import type {TokenKind} from './tokens.ts';
import type {World} from './world.ts';

type Check = (authorization: string, world: World) => string | undefined;

const token =
  (kind: TokenKind, ...words: string[]): Check =>
  (authorization, world) => {
    const parts = authorization.split(' ');
    const word = parts.length > 1 ? parts[0] : '';
    return words.includes(word) ? world.tokens.ownerOf(parts[parts.length - 1], kind) : undefined;
  };

/** How each back end knows who asks; one that isn't named here asks for nothing. */
const checks: Record<string, Check> = {
  main: token('main', ''),
  ava: token('main', 'Norvel'),
  ead: token('main', 'Norvel', 'NorvelApp'),
  ms: token('ms', 'Bearer'),
};

/** The owner of the token, "" where none is needed, `undefined` for a refusal. */
export const whoAsks = (backEnd: string, authorization: string, world: World): string | undefined =>
  backEnd in checks ? checks[backEnd](authorization, world) : '';
