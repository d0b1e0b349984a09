/*
 * Turns a service and the student's answers into the record to send, and looks up in a list
 * whether that service already has a rating. Both use codigoDoServico, so they agree on the
 * request's identity.
 */
import type {AvaliacaoServico, ServicoAndamento} from '@/api/ava/servicosTypes';
import {codigoDoServico} from '../services/linhaDoServico';

export type Respostas = Pick<AvaliacaoServico, 'VL_PERG_1' | 'VL_PERG_2' | 'OBSERVACAO'>;

export const avaliacaoDe = (
  servico: ServicoAndamento,
  {VL_PERG_1, VL_PERG_2, OBSERVACAO}: Respostas,
): AvaliacaoServico => ({
  ID_SOLICITACAO: codigoDoServico(servico),
  VL_PERG_1,
  VL_PERG_2,
  OBSERVACAO,
  TP_SISTEMA: servico.sistema ?? null,
});

/**
 * Undefined means that there was no list to search, unlike false. Code and protocol number must
 * both match strictly: 7 and '7' differ.
 */
export const isAvaliado = (
  servico: ServicoAndamento,
  lista: readonly ServicoAndamento[] | undefined,
): boolean | undefined =>
  lista?.some(
    outro =>
      Boolean(outro.satisfacao) &&
      codigoDoServico(outro) === codigoDoServico(servico) &&
      outro.numProtocolo === servico.numProtocolo,
  );
