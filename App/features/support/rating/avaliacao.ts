import type {AvaliacaoServico, ServicoAndamento} from '../../../api/ava/servicosTypes';
import {isNotNullOrEmpty} from '../../../core/texts/values';

export type Respostas = Pick<AvaliacaoServico, 'VL_PERG_1' | 'VL_PERG_2' | 'OBSERVACAO'>;

/** Requests of some systems have no code of their own. */
export const codigoDoPedido = ({solicitacao, idProtocolo}: ServicoAndamento) =>
  (isNotNullOrEmpty(solicitacao) ? solicitacao : idProtocolo) ?? null;

export const avaliacaoDe = (
  servico: ServicoAndamento,
  {VL_PERG_1, VL_PERG_2, OBSERVACAO}: Respostas,
): AvaliacaoServico => ({
  ID_SOLICITACAO: codigoDoPedido(servico),
  VL_PERG_1,
  VL_PERG_2,
  OBSERVACAO,
  TP_SISTEMA: servico.sistema ?? null,
});

/** Whether the list of requests has this one with a rating. */
export const isAvaliado = (servico: ServicoAndamento, lista: readonly ServicoAndamento[] = []): boolean =>
  lista.some(
    outro =>
      outro.satisfacao &&
      codigoDoPedido(outro) === codigoDoPedido(servico) &&
      outro.numProtocolo === servico.numProtocolo,
  );
