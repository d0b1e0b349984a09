/*
 * Starts a conversation and can tell whether it has already been started, using the list of active
 * conversations as evidence. Both operations describe the attempt through `envioDe`, so they work
 * with the same key and the same matching records.
 */
import type {Conversa, NovaConversaMediador} from '@/api/main/atendimentoTypes';
import {mainApi} from '@/api/main/MainApi';
import {recordsOf} from '@/core/basics/recordsOf';
import {useSendOnceWithList} from '@/core/hooks/useSendOnceWithList';
import {findArrived} from '@/core/http/findArrived';

/** 200, because a new message can move an old conversation up into a short list, where it would seem new. */
const ATIVAS = {mediador: false, startIndex: 0, pageOffset: 200, aba: 'ATIVA', novasPrimeiro: true};

/**
 * The key is the whole request as JSON, so a change of text, category or file makes it a different
 * sending.
 */
const envioDe = (nova: NovaConversaMediador) => ({
  key: `conversa ${JSON.stringify(nova)}`,
  // Matches by the name of the first addressee, so the request must have at least one.
  similarRecords: (lista: Conversa[] | undefined) =>
    recordsOf(lista)
      .filter(({nmDestinatario}) => nmDestinatario === nova.listaDestinatario[0].nome)
      .map(({id}) => id),
});

export function useInicioDeConversa() {
  const {postMensagem, listarMensagens} = mainApi();
  const listar = () => listarMensagens(ATIVAS);
  const enviarUmaVez = useSendOnceWithList(listar);

  return {
    iniciar: (nova: NovaConversaMediador) => enviarUmaVez({...envioDe(nova), send: () => postMensagem(nova)}),
    // Sends nothing. Any result of `findArrived` other than undefined counts as started.
    isIniciada: async (nova: NovaConversaMediador) =>
      (await findArrived(envioDe(nova), listar)) !== undefined,
  };
}
