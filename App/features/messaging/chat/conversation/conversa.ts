import type {Conversa, MensagemConversa} from '@/api/main/atendimentoTypes';
import {dateUtil} from '@/core/dates/dateUtil';

interface EstadoConversa {
  /** Newly loaded messages are appended, sorted by id. */
  mensagens: readonly MensagemConversa[];
  /** `finaliza`: somebody has asked to close the conversation. `finalizada`: it is closed. */
  finaliza: boolean;
  finalizada: boolean;
  flSituacaoConhecida: boolean;
  /** The student is being asked to rate and close the conversation. */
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

/** The last entry isn't a message: it tells whether the conversation is closed. */
export const ultimaLida = (resposta: readonly MensagemConversa[]) => resposta.at(-2)?.id;

/** An answer with a single entry contains no new message. */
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

export const isFinalizada = (resposta: readonly MensagemConversa[]): boolean =>
  resposta.findLast(isSituacao)?.finalizada === true;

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
  /** Only on the first message of a day. */
  dsDia?: string;
}

export function linhasDaConversa(mensagens: readonly MensagemConversa[]): LinhaConversa[] {
  const dias = mensagens.map(({group}) => dateUtil().ddmmyy(group));
  return mensagens.map((mensagem, posicao) => ({
    mensagem,
    dsDia: dias[posicao] === dias[posicao - 1] ? undefined : dias[posicao],
  }));
}
