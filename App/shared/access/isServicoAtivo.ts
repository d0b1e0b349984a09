import type {ControleServico} from '@/core/session/types';

/** Undefined counts as off. */
export const isServicoAtivo = (
  nmServico: string,
  servicos: readonly ControleServico[] | null | undefined,
): boolean | undefined =>
  Array.isArray(servicos) ? servicos.find(servico => servico.nmServico === nmServico)?.flAtiva : undefined;
