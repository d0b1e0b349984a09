import {useRef} from 'react';

import type {NovaConversaMediador} from '../../../../api/main/atendimentoTypes';
import {useMainApi} from '../../../../api/main/MainApi';

/** The newest conversations, among which one that has just begun must be. */
const ULTIMAS = {mediador: false, startIndex: 0, pageOffset: 10, aba: 'ATIVA', novasPrimeiro: true};

/**
 * Starts a conversation and tells whether the server has it. When its answer got lost the student's conversations
 * tell, so that no question is asked twice.
 */
export function useInicioDeConversa() {
  const {postMensagem, listarMensagens, getConversa} = useMainApi();
  /** The text of a conversation of which nobody knows whether it began. */
  const incerta = useRef<string>(undefined);

  /** Nothing while the server doesn't tell. */
  async function procurar({listaDestinatario: [{nome}], texto}: NovaConversaMediador) {
    const lista = await listarMensagens(ULTIMAS);
    if (!lista.ok) return undefined;
    // Reading marks a conversation as read, and nobody has answered in a new one.
    const possiveis = (lista.data ?? []).filter(um => um.nmDestinatario === nome && !um.nLida);
    const lidas = await Promise.all(possiveis.map(({id}) => getConversa(id)));
    if (lidas.some(({ok, data}) => ok && data?.some(({text}) => text === texto))) return true;
    return lidas.every(({ok}) => ok) ? false : undefined;
  }

  return async (nova: NovaConversaMediador): Promise<boolean> => {
    if (incerta.current === nova.texto) {
      const flComecou = await procurar(nova);
      if (flComecou !== false) return flComecou ?? false;
    }
    const {ok} = await postMensagem(nova);
    incerta.current = ok ? undefined : nova.texto;
    return ok || (await procurar(nova)) === true;
  };
}
