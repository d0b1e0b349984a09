import type {Conversa, MensagemConversa} from '@/api/main/atendimentoTypes';
import {dateUtil} from '@/core/dates/dateUtil';

export interface EstadoConversa {
  /** The messages in the order in which they first arrived. */
  mensagens: readonly MensagemConversa[];
  /** `finaliza`: somebody has asked to close the conversation. `finalizada`: the conversation is closed. */
  finaliza: boolean;
  finalizada: boolean;
  /** Whether the server has told if the conversation is open. Until then the student can't write. */
  flSituacaoConhecida: boolean;
  /** Whether the student is being asked to rate and close the conversation. */
  solicitaFinalizar: boolean;
}

export const estadoInicial = ({solicitaFinalizar}: Conversa): EstadoConversa => ({
  mensagens: [],
  finaliza: false,
  finalizada: false,
  flSituacaoConhecida: false,
  solicitaFinalizar: solicitaFinalizar === true,
});

const isSituacao = ({tipo, finaliza}: MensagemConversa) => finaliza === true || tipo === 'finaliza';

/**
 * The id of the newest message in a server's answer. This is the entry before the last one, because the last entry
 * isn't a message: it tells whether the conversation is closed.
 */
export const ultimaLida = (resposta: readonly MensagemConversa[]) => resposta.at(-2)?.id;

/**
 * Adds the messages of a server's answer to the conversation, except those that are already there. An answer with a
 * single entry contains no new message and is ignored.
 */
export function aplicarResposta(
  antes: EstadoConversa,
  resposta: readonly MensagemConversa[],
): EstadoConversa {
  if (resposta.length < 2) return antes;
  const conhecidas = new Set(antes.mensagens.map(({id}) => id));
  const ordenadas = [...resposta].sort((a, b) => a.id - b.id);
  const situacao = ordenadas.findLast(isSituacao);
  const ultima = resposta.at(-1);
  const flPedido = ultima?.finaliza === true && !ultima.finalizada;
  return {
    mensagens: [
      ...antes.mensagens,
      ...ordenadas.filter(
        mensagem => !isSituacao(mensagem) && !conhecidas.has(mensagem.id) && conhecidas.add(mensagem.id),
      ),
    ],
    finaliza: situacao ? situacao.finaliza === true : antes.finaliza,
    finalizada: situacao ? situacao.finalizada === true : antes.finalizada,
    flSituacaoConhecida: antes.flSituacaoConhecida || situacao !== undefined,
    solicitaFinalizar: antes.solicitaFinalizar || flPedido,
  };
}

/** Tells whether a server's answer shows the conversation as closed. */
export const isFinalizada = (resposta: readonly MensagemConversa[]): boolean =>
  resposta.findLast(isSituacao)?.finalizada === true;

/** The state after the student has decided to go on with the conversation instead of closing it. */
export const continuar = (antes: EstadoConversa): EstadoConversa => ({
  ...antes,
  finaliza: false,
  finalizada: false,
  flSituacaoConhecida: true,
  solicitaFinalizar: false,
});

export const podeEscrever = ({aba}: Conversa, estado: EstadoConversa): boolean =>
  aba?.toUpperCase() === 'ATIVA' &&
  estado.flSituacaoConhecida &&
  !estado.finaliza &&
  !estado.finalizada &&
  !estado.solicitaFinalizar;

export interface LinhaConversa {
  mensagem: MensagemConversa;
  /** The date. Only the first message of a day has it. */
  dsDia?: string;
}

export function linhasDaConversa(mensagens: readonly MensagemConversa[]): LinhaConversa[] {
  const dias = mensagens.map(({group}) => dateUtil().ddmmyy(group));
  return mensagens.map((mensagem, posicao) => ({
    mensagem,
    dsDia: dias[posicao] === dias[posicao - 1] ? undefined : dias[posicao],
  }));
}
