import type {NovaConversaMediador} from '@/api/main/atendimentoTypes';
import {mainApi} from '@/api/main/MainApi';
import {recordsOf} from '@/core/basics/recordsOf';
import {ifLoaded} from '@/core/http/ifLoaded';
import {sendOnce} from '@/core/http/sendOnce';

/** 200, because a new message can move an old conversation up into a short list, where it would seem new. */
const ATIVAS = {mediador: false, startIndex: 0, pageOffset: 200, aba: 'ATIVA', novasPrimeiro: true};

export function iniciarConversa(nova: NovaConversaMediador, mensagem: string) {
  const {postMensagem, listarMensagens} = mainApi();
  const [{codigo, nome}] = nova.listaDestinatario;
  return sendOnce({
    // Without the class, which the form loses at a restart: the text would be sent a second time.
    key: `conversa ${codigo} ${nova.idCentralAnexo ?? ''} ${mensagem}`,
    send: () => postMensagem(nova),
    findRecords: () =>
      ifLoaded(listarMensagens(ATIVAS), lista =>
        recordsOf(lista)
          .filter(({nmDestinatario}) => nmDestinatario === nome)
          .map(({id}) => id),
      ),
  });
}
