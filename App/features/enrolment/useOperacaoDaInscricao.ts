import type {InscricaoCaptacao} from '@/api/gateway/candidatoTypes';
import {useOperation} from '@/core/hooks/operations';

/**
 * Allows only one operation of the same kind at a time for an application, such as one upload of its documents. The
 * operation still counts as running if the component that started it is unmounted and mounted again.
 */
export const useOperacaoDaInscricao = (operacao: string, {cdCandidato}: InscricaoCaptacao) =>
  useOperation(`${operacao} ${cdCandidato}`);

/**
 * The operation that loads the application's data again after the exam's result has arrived. While it runs, the
 * applicant can't open the exam, because they may just have passed it.
 */
export const useLeituraDoVestibular = (inscricao: InscricaoCaptacao) =>
  useOperacaoDaInscricao('leitura do vestibular', inscricao);
