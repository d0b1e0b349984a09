import type {InscricaoCaptacao} from '../../api/gateway/candidatoTypes';
import {useUmaPorVez} from '../../core/hooks/useUmaPorVez';

/** One operation of a kind at a time for an application, whose steps are drawn anew after each reading. */
export const useOperacaoDaInscricao = (operacao: string, {cdCandidato}: InscricaoCaptacao) =>
  useUmaPorVez(`${operacao} ${cdCandidato}`);
