import type {NovaConversaMediador} from '../../../../api/main/atendimentoTypes';
import {useMainApi} from '../../../../api/main/MainApi';
import {envioUnico} from '../../../../core/http/envioUnico';
import {registros} from '../../../../core/http/registros';

/** An older conversation moves up with each message: among so many it was there before, too. */
const ATIVAS = {mediador: false, startIndex: 0, pageOffset: 200, aba: 'ATIVA', novasPrimeiro: true};

/** Starts a conversation once: where its answer got lost, a new one with this mediator tells. */
export function useInicioDeConversa() {
  const {postMensagem, listarMensagens} = useMainApi();

  return (nova: NovaConversaMediador) =>
    envioUnico({
      chave: `conversa ${JSON.stringify(nova)}`,
      enviar: () => postMensagem(nova),
      async procurar() {
        const lista = await listarMensagens(ATIVAS);
        if (!lista.ok) return undefined;
        const [{nome}] = nova.listaDestinatario;
        return registros(lista.data)
          .filter(({nmDestinatario}) => nmDestinatario === nome)
          .map(({id}) => id);
      },
    });
}
