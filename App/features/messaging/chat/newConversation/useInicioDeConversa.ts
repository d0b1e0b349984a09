import type {Conversa, NovaConversaMediador} from '@/api/main/atendimentoTypes';
import {mainApi} from '@/api/main/MainApi';
import {recordsOf} from '@/core/basics/recordsOf';
import {useSendOnceWithList} from '@/core/hooks/useSendOnceWithList';
import {findArrived} from '@/core/http/findArrived';

/**
 * The parameters for loading the list in which the app looks for a conversation that the student has just started.
 * The app takes a conversation for the new one if it wasn't in the list before. A new message can move an old
 * conversation up into a short list, so the list has 200 conversations.
 */
const ATIVAS = {mediador: false, startIndex: 0, pageOffset: 200, aba: 'ATIVA', novasPrimeiro: true};

const envioDe = (nova: NovaConversaMediador) => ({
  key: `conversa ${JSON.stringify(nova)}`,
  similarRecords: (lista: Conversa[] | undefined) =>
    recordsOf(lista)
      .filter(({nmDestinatario}) => nmDestinatario === nova.listaDestinatario[0].nome)
      .map(({id}) => id),
});

/**
 * Starts a conversation exactly once. If the server's answer gets lost, the list of conversations is searched for a
 * new one with this mediator.
 */
export function useInicioDeConversa() {
  const {postMensagem, listarMensagens} = mainApi();
  const listar = () => listarMensagens(ATIVAS);
  const enviarUmaVez = useSendOnceWithList(listar);

  return {
    iniciar: (nova: NovaConversaMediador) => enviarUmaVez({...envioDe(nova), send: () => postMensagem(nova)}),
    /** Tells whether the server has a conversation that the app sent earlier without learning the result. */
    isIniciada: async (nova: NovaConversaMediador) =>
      (await findArrived(envioDe(nova), listar)) !== undefined,
  };
}
