import type {InscricaoCaptacao} from '../../api/gateway/candidatoTypes';
import {capitalize} from '../../core/texts/names';

/** The applicant's name, each word with its capital letter; the selection process knows it best. */
export const nomeDoCandidato = ({concurso, nmCandidato}: InscricaoCaptacao): string =>
  capitalize(concurso?.[0]?.nmCandidato || nmCandidato, true);
