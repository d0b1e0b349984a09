import {isEAD, isHibrido, isPos, isPresencial, isProfissionalizante} from './currentProfile';
import {primeiroUltimoNome, siglasNomeUsuario} from './personNames';

/** Helpers for student profiles and names, for code outside React. Components use `useUserUtil`. */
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
