import {useEffect, useEffectEvent, useMemo} from 'react';

import type {MensagemConversa} from '@/api/main/atendimentoTypes';
import type {Texto} from '@/api/types';
import {draftOf} from '@/core/session/draftOf';
import {isSameId} from '@/core/texts/isSameId';
import {esvaziarRascunho} from './rascunhos';

interface MensagemDigitada {
  dsTexto: string;
  /** Set while the result is unknown: the newest message's id before. An arrived text has a higher id. */
  aposMensagem?: number;
}

interface Conversa {
  id: number;
  cdUsuario?: Texto;
  mensagens: readonly MensagemConversa[];
  /** Rises each time the conversation has been loaded. */
  nrResposta: number;
  /** Meanwhile the result of the sending decides whether the draft is removed. */
  flEnviando: boolean;
}

/** If the app was closed during the sending, the draft disappears when its message shows up. */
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
