/*
 * Gives the applicant's name, where `||` lets an empty name in the first `concurso` entry fall
 * back to the outer one.
 */
import type {InscricaoCaptacao} from '@/api/gateway/candidatoTypes';
import {capitalize} from '@/core/texts/names';

export const nomeDoCandidato = ({concurso, nmCandidato}: InscricaoCaptacao): string =>
  capitalize(concurso?.[0]?.nmCandidato || nmCandidato, true);
