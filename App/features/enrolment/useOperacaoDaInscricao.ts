import type {InscricaoCaptacao} from '../../api/gateway/candidatoTypes';
import {useOperation} from '../../core/hooks/operations';

/** One operation of a kind at a time for an application, whose steps are drawn anew after each reading. */
export const useOperacaoDaInscricao = (operacao: string, {cdCandidato}: InscricaoCaptacao) =>
  useOperation(`${operacao} ${cdCandidato}`);
