import type {MensagemConversa, NovaMensagem} from '@/api/main/atendimentoTypes';
import {mainApi} from '@/api/main/MainApi';
import type {Texto} from '@/api/types';
import {recordsOf} from '@/core/basics/recordsOf';
import {ifLoaded} from '@/core/http/ifLoaded';
import {type Outcome, sendOnce} from '@/core/http/sendOnce';
import {isSameId} from '@/core/texts/isSameId';

interface Conversa {
  id: number;
  cdUsuario?: Texto;
  /** Undefined if a message that the student has sent may be missing from them. */
  mensagens?: readonly MensagemConversa[];
}

export function useEnvioDeMensagem({id, cdUsuario, mensagens}: Conversa) {
  const {postConversa, getConversa} = mainApi();

  return async function enviar(nova: NovaMensagem): Promise<Outcome> {
    const iguais = (lista: readonly MensagemConversa[]) =>
      lista
        .filter(
          ({cdUser, text, idCentralAnexo}) =>
            isSameId(cdUser, cdUsuario) &&
            text === nova.text &&
            String(idCentralAnexo ?? '') === String(nova.idCentralAnexo ?? ''),
        )
        .map(mensagem => mensagem.id);
    const desfecho = await sendOnce({
      key: `mensagem ${id} ${JSON.stringify(nova)}`,
      send: () => postConversa(id, nova),
      findRecords: () => ifLoaded(getConversa(id), conversa => iguais(recordsOf(conversa))),
      recordsBefore: mensagens && iguais(mensagens),
    });
    // The student has already seen the message that `sendOnce` found, and wants to send the same text again.
    const flVista =
      desfecho.end === 'enviado' && mensagens?.some(mensagem => mensagem.id === desfecho.record);
    return flVista ? enviar(nova) : desfecho;
  };
}
