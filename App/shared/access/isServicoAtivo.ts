import type {ControleServico} from '@/core/session/types';

/**
 * Tells whether a service switch is on. If the list or the switch is missing, the result is undefined, which counts
 * as off.
 */
export const isServicoAtivo = (
  nmServico: string,
  servicos: readonly ControleServico[] | null | undefined,
): boolean | undefined =>
  Array.isArray(servicos) ? servicos.find(servico => servico.nmServico === nmServico)?.flAtiva : undefined;
