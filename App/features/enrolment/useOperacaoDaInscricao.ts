import type {InscricaoCaptacao} from '@/api/gateway/candidatoTypes';
import {useOperation} from '@/core/hooks/operations';

export const useOperacaoDaInscricao = (operacao: string, {cdCandidato}: InscricaoCaptacao) =>
  useOperation(`${operacao} ${cdCandidato}`);

/** While it runs, the applicant can't open the exam, because they may just have passed it. */
export const useLeituraDoVestibular = (inscricao: InscricaoCaptacao) =>
  useOperacaoDaInscricao('leitura do vestibular', inscricao);
