/*
 * Remembers one current profile for the whole app, in lower case. `hasUserPermission` sets it, and
 * the checks at the end compare it with `perfilEnum`, so they are all false until a profile has
 * been set.
 */
import {perfilEnum} from './perfilEnum';

const permitted: readonly string[] = Object.values(perfilEnum);

let nmPerfil: string | undefined;

/** Still known after a sign-out, and perhaps a profile that may not use the app. */
export const getNmPerfil = (): string | undefined => nmPerfil;

/**
 * Letter case doesn't matter: 'ALUNO - HIBRIDO' is looked up as 'aluno - hibrido'.
 */
export const hasUserPermissionByNmPerfil = (name: string | null | undefined): boolean =>
  permitted.includes(name?.toLowerCase() ?? '');

/** Also makes the user's profile the current one. */
export function hasUserPermission(user: {nmPerfil?: string | null} | null | undefined): boolean {
  // A user without a profile is refused, but the former profile stays current.
  if (!user?.nmPerfil) return false;
  nmPerfil = user.nmPerfil.toLowerCase();
  return hasUserPermissionByNmPerfil(nmPerfil);
}

/**
 * Accounts are judged by `modalidade`, and the current profile is left alone.
 */
export const filtrarPerfisComPermissao = <T extends {modalidade?: string | null}>(
  perfis: readonly T[] | null | undefined,
): T[] =>
  Array.isArray(perfis) ? perfis.filter(perfil => hasUserPermissionByNmPerfil(perfil.modalidade)) : [];

/**
 * Matches 'aluno' only; 'aluno - ead' is permitted, yet gives false here.
 */
export const isEAD = () => nmPerfil === perfilEnum.alunoEAD;
export const isHibrido = () => nmPerfil === perfilEnum.alunoHibrido;
export const isPresencial = () => nmPerfil === perfilEnum.alunoPresencial;
export const isProfissionalizante = () => nmPerfil === perfilEnum.alunoProfissionalizante;
export const isTecnico = () => nmPerfil === perfilEnum.alunoTecnico;
export const isPos = () => nmPerfil === perfilEnum.alunoPos;
export const isPosHibrido = () => nmPerfil === perfilEnum.alunoPosHibrido;
