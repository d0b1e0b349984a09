/*
 * Gathers the profile checks and name helpers in one object, built once when the module loads. The
 * hook gives that same object at each call and subscribes to nothing, so it can stand in a
 * dependency list without causing re-runs, but it won't re-render a component either.
 */
import {primeiroNome} from '../texts/names';
import * as currentProfile from './currentProfile';
import {nomePerfilFormatada, perfilEnum} from './perfilEnum';
import {primeiroUltimoNome, siglasNomeUsuario} from './personNames';
import {recuperarLoginLocalStorage} from './recuperarLoginLocalStorage';

const userUtil = {
  hasUserPermission: currentProfile.hasUserPermission,
  hasUserPermissionByNmPerfil: currentProfile.hasUserPermissionByNmPerfil,
  filtrarPerfisComPermissao: currentProfile.filtrarPerfisComPermissao,
  isEAD: currentProfile.isEAD,
  isHibrido: currentProfile.isHibrido,
  isPresencial: currentProfile.isPresencial,
  isProfissionalizante: currentProfile.isProfissionalizante,
  isTecnico: currentProfile.isTecnico,
  isPos: currentProfile.isPos,
  isPosHibrido: currentProfile.isPosHibrido,
  siglasNomeUsuario,
  // Gives '' where the helper has no name to give, so callers needn't handle null or undefined.
  primeiroNome: (name: string | null | undefined) => primeiroNome(name) ?? '',
  primeiroUltimoNome,
  recuperarLoginLocalStorage,
  perfilEnum,
  nomePerfilFormatada,
};

export const useUserUtil = () => userUtil;
