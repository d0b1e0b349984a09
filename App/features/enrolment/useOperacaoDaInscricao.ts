import type {InscricaoCaptacao} from '../../api/gateway/candidatoTypes';
import {useOperation} from '../../core/hooks/operations';

/**
 * Runs one operation of a kind at a time for an application. A running operation is still known if its step is
 * unmounted and mounted again.
 */
export const useOperacaoDaInscricao = (operacao: string, {cdCandidato}: InscricaoCaptacao) =>
  useOperation(`${operacao} ${cdCandidato}`);

/**
 * The operation that loads the application's data about the exam after its result. While it runs, the steps offer no
 * new attempt.
 */
export const useLeituraDoVestibular = (inscricao: InscricaoCaptacao) =>
  useOperacaoDaInscricao('leitura do vestibular', inscricao);
