import {isEAD, isHibrido, isPos, isPresencial, isProfissionalizante} from './currentProfile';
import {primeiroUltimoNome, siglasNomeUsuario} from './personNames';

/** Profiles and names, for plain code and class screens. */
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
