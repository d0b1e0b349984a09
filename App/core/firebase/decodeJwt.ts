import {jwtDecode} from 'jwt-decode';

/** The claims that the app reads of a session token. */
export interface JwtClaims {
  sub?: string;
  exp?: number;
  dat?: {trs?: unknown};
}

/** Reads a token's claims, also of a whole Authorization value. The signature is not checked. */
export const decodeJwt = <Claims = JwtClaims>(token: string): Claims => jwtDecode<Claims>(token);
