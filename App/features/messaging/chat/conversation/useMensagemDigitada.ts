import {useEffect, useEffectEvent, useMemo} from 'react';

import type {MensagemConversa} from '../../../../api/main/atendimentoTypes';
import type {Texto} from '../../../../api/types';
import {rascunhoDe} from '../../../../core/session/rascunhoDe';
import {mesmoCodigo} from '../../../../core/texts/mesmoCodigo';
import {esvaziarRascunho} from './rascunhos';

interface MensagemDigitada {
  dsTexto: string;
  /** It went out, and nobody has heard of its end: if it arrived, it is newer than this message. */
  aposMensagem?: number;
}

interface Conversa {
  id: number;
  /** Who writes. */
  cdUsuario?: Texto;
  mensagens: readonly MensagemConversa[];
  /** Another one with each answer of the server. */
  nrResposta: number;
  /** Its end will tell: the same words may have arrived just before. */
  flEnviando: boolean;
}

/** What is typed in a conversation, as the phone keeps it, until it was sent. */
export function useMensagemDigitada({id, cdUsuario, mensagens, nrResposta, flEnviando}: Conversa) {
  const rascunho = useMemo(
    () => rascunhoDe<MensagemDigitada>('mensagemDigitada', cdUsuario, id),
    [cdUsuario, id],
  );
  const onEnviada = () => {
    rascunho.esquecer();
    esvaziarRascunho(id);
  };

  const conferir = useEffectEvent(async () => {
    if (flEnviando) return;
    const {dsTexto, aposMensagem = Infinity} = (await rascunho.ler()) ?? {};
    const isEsta = (mensagem: MensagemConversa) =>
      mensagem.id > aposMensagem && mensagem.text === dsTexto && mesmoCodigo(mensagem.cdUser, cdUsuario);
    if (mensagens.some(isEsta)) onEnviada();
  });
  useEffect(() => void conferir(), [nrResposta]);

  return {
    rascunho,
    onSaida: (dsTexto: string) =>
      rascunho.gravar({dsTexto, aposMensagem: Math.max(0, ...mensagens.map(mensagem => mensagem.id))}),
    onFalha: (dsTexto: string) => rascunho.gravar({dsTexto}),
    onEnviada,
  };
}
