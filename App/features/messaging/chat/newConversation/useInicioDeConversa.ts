import type {NovaConversaMediador} from '../../../../api/main/atendimentoTypes';
import {useMainApi} from '../../../../api/main/MainApi';
import {useEnvioComLista} from '../../../../core/hooks/useEnvioComLista';
import {registros} from '../../../../core/http/registros';

/** An older conversation moves up with each message: among so many it was there before, too. */
const ATIVAS = {mediador: false, startIndex: 0, pageOffset: 200, aba: 'ATIVA', novasPrimeiro: true};

/** Starts a conversation once: where its answer got lost, a new one with this mediator tells. */
export function useInicioDeConversa() {
  const {postMensagem, listarMensagens} = useMainApi();
  const enviarUmaVez = useEnvioComLista(() => listarMensagens(ATIVAS));

  return (nova: NovaConversaMediador) =>
    enviarUmaVez({
      chave: `conversa ${JSON.stringify(nova)}`,
      enviar: () => postMensagem(nova),
      parecidos: lista =>
        registros(lista)
          .filter(({nmDestinatario}) => nmDestinatario === nova.listaDestinatario[0].nome)
          .map(({id}) => id),
    });
}
