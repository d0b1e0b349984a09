import type {Conversa, NovaConversaMediador} from '../../../../api/main/atendimentoTypes';
import {useMainApi} from '../../../../api/main/MainApi';
import {useEnvioComLista} from '../../../../core/hooks/useEnvioComLista';
import {acharChegado} from '../../../../core/http/acharChegado';
import {registros} from '../../../../core/http/registros';

/** An older conversation moves up with each message: among so many it was there before, too. */
const ATIVAS = {mediador: false, startIndex: 0, pageOffset: 200, aba: 'ATIVA', novasPrimeiro: true};

const envioDe = (nova: NovaConversaMediador) => ({
  chave: `conversa ${JSON.stringify(nova)}`,
  parecidos: (lista: Conversa[] | undefined) =>
    registros(lista)
      .filter(({nmDestinatario}) => nmDestinatario === nova.listaDestinatario[0].nome)
      .map(({id}) => id),
});

/** Starts a conversation once: where its answer got lost, a new one with this mediator tells. */
export function useInicioDeConversa() {
  const {postMensagem, listarMensagens} = useMainApi();
  const listar = () => listarMensagens(ATIVAS);
  const enviarUmaVez = useEnvioComLista(listar);

  return {
    iniciar: (nova: NovaConversaMediador) =>
      enviarUmaVez({...envioDe(nova), enviar: () => postMensagem(nova)}),
    /** One that went out before has arrived after all. */
    isIniciada: async (nova: NovaConversaMediador) =>
      (await acharChegado(envioDe(nova), listar)) !== undefined,
  };
}
