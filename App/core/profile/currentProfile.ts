import {perfilEnum} from './perfilEnum';

const permitted: readonly string[] = Object.values(perfilEnum);

let nmPerfil: string | undefined;

/**
 * The profile of the latest login, such as "aluno - presencial". It is still known after a sign-out. It may also be a
 * profile that isn't allowed to use the app.
 */
export const getNmPerfil = (): string | undefined => nmPerfil;

export const hasUserPermissionByNmPerfil = (name: string | null | undefined): boolean =>
  permitted.includes(name?.toLowerCase() ?? '');

/** Stores the user's profile as the current one. Gives true if this profile may use the app. */
export function hasUserPermission(user: {nmPerfil?: string | null} | null | undefined): boolean {
  if (!user?.nmPerfil) return false;
  nmPerfil = user.nmPerfil.toLowerCase();
  return hasUserPermissionByNmPerfil(nmPerfil);
}

/** Leaves out accounts whose profile may not use the app. One person, with one CPF, can have several accounts. */
export const filtrarPerfisComPermissao = <T extends {modalidade?: string | null}>(
  perfis: readonly T[] | null | undefined,
): T[] =>
  Array.isArray(perfis) ? perfis.filter(perfil => hasUserPermissionByNmPerfil(perfil.modalidade)) : [];

export const isEAD = () => nmPerfil === perfilEnum.alunoEAD;
export const isHibrido = () => nmPerfil === perfilEnum.alunoHibrido;
export const isPresencial = () => nmPerfil === perfilEnum.alunoPresencial;
export const isProfissionalizante = () => nmPerfil === perfilEnum.alunoProfissionalizante;
export const isTecnico = () => nmPerfil === perfilEnum.alunoTecnico;
export const isPos = () => nmPerfil === perfilEnum.alunoPos;
export const isPosHibrido = () => nmPerfil === perfilEnum.alunoPosHibrido;
