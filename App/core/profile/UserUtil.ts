/*
 * Bundles the profile checks and name helpers into one object; the checks still read the shared
 * current profile.
 */
import {isEAD, isHibrido, isPos, isPresencial, isProfissionalizante} from './currentProfile';
import {primeiroUltimoNome, siglasNomeUsuario} from './personNames';

export const UserUtil = {
  create: () => ({
    isEAD,
    isHibrido,
    isPresencial,
    isProfissionalizante,
    isPos,
    siglasNomeUsuario,
    primeiroUltimoNome,
  }),
};
