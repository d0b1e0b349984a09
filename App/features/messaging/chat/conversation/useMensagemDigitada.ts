import {useEffect, useEffectEvent, useMemo} from 'react';

import type {MensagemConversa} from '../../../../api/main/atendimentoTypes';
import type {Texto} from '../../../../api/types';
import {draftOf} from '../../../../core/session/draftOf';
import {isSameId} from '../../../../core/texts/isSameId';
import {esvaziarRascunho} from './rascunhos';

interface MensagemDigitada {
  dsTexto: string;
  /**
   * Only set if the text was sent and the result is unknown. This is the id of the newest message at that time. If
   * the sent message has arrived, it has a higher id.
   */
  aposMensagem?: number;
}

interface Conversa {
  id: number;
  /** The signed-in student. */
  cdUsuario?: Texto;
  mensagens: readonly MensagemConversa[];
  /** Changes with each answer of the server. */
  nrResposta: number;
  /**
   * Whether a message is being sent. Meanwhile the draft isn't compared with the messages of the conversation,
   * because the result of the sending decides whether the draft is removed.
   */
  flEnviando: boolean;
}

/**
 * Keeps on the phone what the student types in a conversation, until it was sent. If the app was closed during the
 * sending, the draft is removed as soon as the message shows up in the conversation.
 */
export function useMensagemDigitada({id, cdUsuario, mensagens, nrResposta, flEnviando}: Conversa) {
  const rascunho = useMemo(
    () => draftOf<MensagemDigitada>('mensagemDigitada', cdUsuario, id),
    [cdUsuario, id],
  );
  const onEnviada = () => {
    rascunho.forget();
    esvaziarRascunho(id);
  };

  const conferir = useEffectEvent(async () => {
    if (flEnviando) return;
    const {dsTexto, aposMensagem = Infinity} = (await rascunho.read()) ?? {};
    const isEsta = (mensagem: MensagemConversa) =>
      mensagem.id > aposMensagem && mensagem.text === dsTexto && isSameId(mensagem.cdUser, cdUsuario);
    if (mensagens.some(isEsta)) onEnviada();
  });
  useEffect(() => void conferir(), [nrResposta]);

  return {
    rascunho,
    onSaida: (dsTexto: string) =>
      rascunho.save({dsTexto, aposMensagem: Math.max(0, ...mensagens.map(mensagem => mensagem.id))}),
    onFalha: (dsTexto: string) => rascunho.save({dsTexto}),
    onEnviada,
  };
}
