import {createHmac, randomBytes, randomUUID} from 'node:crypto';

export interface TokenPair {
  token: string;
  refreshToken: string;
}

interface Live {
  /** `ownerOf` finds a token only with the `kind` it was created with, usually the name of a back end. */
  kind: string;
  owner: string;
  until: number;
}

const LIFETIME = 30 * 60_000;
const REFRESH_LIFETIME = 24 * 60 * 60_000;
const base64url = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url');

export function tokensOf(now: () => number) {
  const key = randomBytes(32);
  const tokens = new Map<string, Live>();
  const refreshTokens = new Map<string, Live>();

  const ownerIn = (live: Map<string, Live>, token: string, kind: string) => {
    const found = live.get(token);
    return found?.kind === kind && found.until > now() ? found.owner : undefined;
  };
  const expire = (live: Map<string, Live>, owner: string | undefined, kind: string) => {
    const ended = [...live.values()].filter(
      entry => entry.kind === kind && (!owner || entry.owner === owner),
    );
    for (const entry of ended) entry.until = 0;
    return ended.length;
  };

  return {
    create(kind: string, owner: string, claims: object = {}, lifetime = LIFETIME): TokenPair {
      const until = now() + lifetime;
      const payload = {sub: owner, iat: seconds(now()), exp: seconds(until), jti: randomUUID(), ...claims};
      const text = `${base64url({alg: 'HS256', typ: 'JWT'})}.${base64url(payload)}`;
      const token = `${text}.${createHmac('sha256', key).update(text).digest('base64url')}`;
      const refreshToken = randomBytes(24).toString('base64url');
      tokens.set(token, {kind, owner, until});
      refreshTokens.set(refreshToken, {kind, owner, until: now() + REFRESH_LIFETIME});
      return {token, refreshToken};
    },
    ownerOf: (token: string, kind: string) => ownerIn(tokens, token, kind),
    /** Each refresh token can be used only once. */
    takeRefresh(refreshToken: string): string | undefined {
      const owner = ownerIn(refreshTokens, refreshToken, 'main');
      refreshTokens.delete(refreshToken);
      return owner;
    },
    expire: (owner?: string, kind = 'main') => expire(tokens, owner, kind),
    expireRefresh: (owner?: string) => expire(refreshTokens, owner, 'main'),
    clear() {
      tokens.clear();
      refreshTokens.clear();
    },
  };
}

const seconds = (milliseconds: number) => Math.floor(milliseconds / 1000);
