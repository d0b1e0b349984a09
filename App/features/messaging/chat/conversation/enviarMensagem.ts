/*
 * Posts a message through `sendOnce`, giving it the means to find out whether the message already
 * arrived.
 */
import type {MensagemConversa, NovaMensagem} from '@/api/main/atendimentoTypes';
import {mainApi} from '@/api/main/MainApi';
import type {Texto} from '@/api/types';
import {recordsOf} from '@/core/basics/recordsOf';
import {ifLoaded} from '@/core/http/ifLoaded';
import {sendOnce} from '@/core/http/sendOnce';
import {isSameId} from '@/core/texts/isSameId';

interface Conversa {
  id: number;
  cdUsuario?: Texto;
  /** Undefined if a message that the student has sent may be missing from them. */
  mensagens?: readonly MensagemConversa[];
}

export function enviarMensagem(nova: NovaMensagem, {id, cdUsuario, mensagens}: Conversa) {
  const {postConversa, getConversa} = mainApi();
  // Equal means same author and exactly the same text; attachments aren't compared. Repeated texts
  // are told apart by their ids, before and after sending.
  const iguais = (lista: readonly MensagemConversa[]) =>
    lista
      .filter(({cdUser, text}) => isSameId(cdUser, cdUsuario) && text === nova.text)
      .map(mensagem => mensagem.id);
  // Without an attachment, "Oi" in conversation 5 gives the key "mensagem 5  Oi", with two spaces.
  return sendOnce({
    key: `mensagem ${id} ${nova.idCentralAnexo ?? ''} ${nova.text}`,
    send: () => postConversa(id, nova),
    findRecords: () => ifLoaded(getConversa(id), conversa => iguais(recordsOf(conversa))),
    recordsBefore: mensagens && iguais(mensagens),
  });
}
