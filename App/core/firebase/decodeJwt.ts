import {jwtDecode} from 'jwt-decode';

/** `dat.trs` is set if the student may have to change the password. */
export interface JwtClaims {
  sub?: string;
  exp?: number;
  dat?: {trs?: unknown};
}

/** Doesn't check the token's signature. */
export const decodeJwt = <Claims = JwtClaims>(token: string): Claims => jwtDecode<Claims>(token);
