import type {InscricaoCaptacao} from '../../api/gateway/candidatoTypes';
import {useOperation} from '../../core/hooks/operations';

/** One operation of a kind at a time for an application, also where its step is drawn anew meanwhile. */
export const useOperacaoDaInscricao = (operacao: string, {cdCandidato}: InscricaoCaptacao) =>
  useOperation(`${operacao} ${cdCandidato}`);

/** The application's record of its exam, read after a result. Until it is there, the steps offer no other attempt. */
export const useLeituraDoVestibular = (inscricao: InscricaoCaptacao) =>
  useOperacaoDaInscricao('leitura do vestibular', inscricao);
