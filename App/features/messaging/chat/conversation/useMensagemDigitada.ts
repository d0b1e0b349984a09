import {useEffect, useEffectEvent, useMemo} from 'react';

import type {MensagemConversa} from '@/api/main/atendimentoTypes';
import type {Texto} from '@/api/types';
import {draftOf} from '@/core/session/draftOf';
import {isSameId} from '@/core/texts/isSameId';
import {esvaziarRascunho} from './rascunhos';

interface MensagemDigitada {
  dsTexto: string;
  /**
   * The id of the newest message at the moment when the text was sent. Only set if the result is unknown. If the text
   * has arrived, its message has a higher id.
   */
  aposMensagem?: number;
}

interface Conversa {
  id: number;
  /** The code of the signed-in student. */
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
