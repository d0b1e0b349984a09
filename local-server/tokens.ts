import {createHmac, randomBytes, randomUUID} from 'node:crypto';

export interface TokenPair {
  token: string;
  refreshToken: string;
}

interface Live {
  owner: string;
  until: number;
}

const MINUTE = 60_000;
const base64url = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url');

/** Live session tokens: real compact JSON Web Tokens, signed with a key that lives as long as the server. */
export function tokensOf(now: () => number) {
  const key = randomBytes(32);
  const tokens = new Map<string, Live>();
  const refreshTokens = new Map<string, Live>();

  const ownerIn = (live: Map<string, Live>, token: string) => {
    const found = live.get(token);
    return found && found.until > now() ? found.owner : undefined;
  };
  const expire = (live: Map<string, Live>, owner?: string) => {
    for (const entry of live.values()) if (!owner || entry.owner === owner) entry.until = 0;
  };

  return {
    create(owner: string, claims: object = {}, minutes = 30): TokenPair {
      const until = now() + minutes * MINUTE;
      const payload = {sub: owner, iat: seconds(now()), exp: seconds(until), jti: randomUUID(), ...claims};
      const text = `${base64url({alg: 'HS256', typ: 'JWT'})}.${base64url(payload)}`;
      const token = `${text}.${createHmac('sha256', key).update(text).digest('base64url')}`;
      const refreshToken = randomBytes(24).toString('base64url');
      tokens.set(token, {owner, until});
      refreshTokens.set(refreshToken, {owner, until: until + 24 * 60 * MINUTE});
      return {token, refreshToken};
    },
    ownerOf: (token: string) => ownerIn(tokens, token),
    /** Takes the refresh token out: each renews once. */
    takeRefresh(refreshToken: string): string | undefined {
      const owner = ownerIn(refreshTokens, refreshToken);
      refreshTokens.delete(refreshToken);
      return owner;
    },
    expire: (owner?: string) => expire(tokens, owner),
    expireRefresh: (owner?: string) => expire(refreshTokens, owner),
    clear() {
      tokens.clear();
      refreshTokens.clear();
    },
  };
}

const seconds = (milliseconds: number) => Math.floor(milliseconds / 1000);
