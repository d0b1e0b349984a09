import {isEAD, isHibrido, isPos, isPresencial, isProfissionalizante} from './currentProfile';
import {logoutComTextoDeErro} from './logout';
import {primeiroUltimoNome, siglasNomeUsuario} from './personNames';

/** Profiles, names and sign-out, for plain code and class screens. */
export const UserUtil = {
  create: () => ({
    isEAD,
    isHibrido,
    isPresencial,
    isProfissionalizante,
    isPos,
    siglasNomeUsuario,
    primeiroUltimoNome,
    logout: logoutComTextoDeErro,
  }),
};
