import type {MensagemConversa, NovaMensagem} from '../../../../api/main/atendimentoTypes';
import {useMainApi} from '../../../../api/main/MainApi';
import type {Texto} from '../../../../api/types';
import {envioUnico} from '../../../../core/http/envioUnico';
import {registros} from '../../../../core/http/registros';
import {mesmoCodigo} from '../../../../core/texts/mesmoCodigo';

interface Conversa {
  id: number;
  /** Who writes. */
  cdUsuario?: Texto;
  /** All messages so far; none where one that was sent may be missing. */
  mensagens?: readonly MensagemConversa[];
}

/** Sends a message once: where its answer got lost, the conversation itself tells. */
export function useEnvioDeMensagem({id, cdUsuario, mensagens}: Conversa) {
  const {postConversa, getConversa} = useMainApi();

  return (nova: NovaMensagem) => {
    const iguais = (lista: readonly MensagemConversa[]) =>
      lista
        .filter(
          ({cdUser, text, idCentralAnexo}) =>
            mesmoCodigo(cdUser, cdUsuario) &&
            text === nova.text &&
            String(idCentralAnexo ?? '') === String(nova.idCentralAnexo ?? ''),
        )
        .map(mensagem => mensagem.id);
    return envioUnico({
      chave: `mensagem ${id} ${JSON.stringify(nova)}`,
      enviar: () => postConversa(id, nova),
      async procurar() {
        const conversa = await getConversa(id);
        return conversa.ok ? iguais(registros(conversa.data)) : undefined;
      },
      antes: mensagens && iguais(mensagens),
    });
  };
}
