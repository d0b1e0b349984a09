import type {InscricaoCaptacao} from '@/api/gateway/candidatoTypes';
import {capitalize} from '@/core/texts/names';

/** The applicant's name with capital initials. The name given in the selection process is preferred. */
export const nomeDoCandidato = ({concurso, nmCandidato}: InscricaoCaptacao): string =>
  capitalize(concurso?.[0]?.nmCandidato || nmCandidato, true);
