import {jwtDecode} from 'jwt-decode';

/**
 * The fields of a session token that the app reads. `dat.trs` is set if the student may have to change the password.
 */
export interface JwtClaims {
  sub?: string;
  exp?: number;
  dat?: {trs?: unknown};
}

/** Reads the fields of a token, which may have "Bearer " before it. It doesn't check the token's signature. */
export const decodeJwt = <Claims = JwtClaims>(token: string): Claims => jwtDecode<Claims>(token);
