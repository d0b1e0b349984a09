import type {Conversa, NovaConversaMediador} from '../../../../api/main/atendimentoTypes';
import {useMainApi} from '../../../../api/main/MainApi';
import {useEnvioComLista} from '../../../../core/hooks/useEnvioComLista';
import {acharChegado} from '../../../../core/http/acharChegado';
import {registros} from '../../../../core/http/registros';

/**
 * The list in which a new conversation is searched for. It is long because an older conversation moves to the top
 * with each message: in a short list such a conversation could appear for the first time and be taken for the new
 * one.
 */
const ATIVAS = {mediador: false, startIndex: 0, pageOffset: 200, aba: 'ATIVA', novasPrimeiro: true};

const envioDe = (nova: NovaConversaMediador) => ({
  chave: `conversa ${JSON.stringify(nova)}`,
  parecidos: (lista: Conversa[] | undefined) =>
    registros(lista)
      .filter(({nmDestinatario}) => nmDestinatario === nova.listaDestinatario[0].nome)
      .map(({id}) => id),
});

/**
 * Starts a conversation exactly once. If the server's answer gets lost, the list of conversations is searched for a
 * new one with this mediator.
 */
export function useInicioDeConversa() {
  const {postMensagem, listarMensagens} = useMainApi();
  const listar = () => listarMensagens(ATIVAS);
  const enviarUmaVez = useEnvioComLista(listar);

  return {
    iniciar: (nova: NovaConversaMediador) =>
      enviarUmaVez({...envioDe(nova), enviar: () => postMensagem(nova)}),
    /** Tells whether a conversation has arrived that was sent earlier with an unknown result. */
    isIniciada: async (nova: NovaConversaMediador) =>
      (await acharChegado(envioDe(nova), listar)) !== undefined,
  };
}
