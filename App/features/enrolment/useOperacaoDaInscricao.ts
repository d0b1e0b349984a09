import type {InscricaoCaptacao} from '../../api/gateway/candidatoTypes';
import {useOperation} from '../../core/hooks/operations';

/** One operation of a kind at a time for an application, whose steps are drawn anew after each reading. */
export const useOperacaoDaInscricao = (operacao: string, {cdCandidato}: InscricaoCaptacao) =>
  useOperation(`${operacao} ${cdCandidato}`);

/** The application's record of its exam, read after a result. Until it is there, the steps offer no other attempt. */
export const useLeituraDoVestibular = (inscricao: InscricaoCaptacao) =>
  useOperacaoDaInscricao('leitura do vestibular', inscricao);
