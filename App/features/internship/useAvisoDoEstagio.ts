/*
 * Gives a function that reports the outcome of a request, in the message modal or, if the screen
 * is known to be out of focus, in a dialog. The server's reason, if there is one, follows the
 * caller's text.
 */
import {NavigationContext} from '@react-navigation/native';
import {useContext, useState} from 'react';

import {isRecord} from '@/core/basics/recordsOf';
import {dialog} from '@/core/platform/dialog';
import {captureSession} from '@/core/session/captureSession';
import {useSharedMensagemModalProvider} from '@/shared/messages/useSharedMensagemModalProvider';

/**
 * Takes an answer of any shape; without a text in `message` the reason is just empty.
 */
const motivoDe = (resposta: unknown): string => {
  const message = isRecord(resposta) && (resposta as {message?: unknown}).message;
  return typeof message === 'string' ? message : '';
};

/** The message appears over the sheet that is open, even if another one has sent the request. */
export function useAvisoDoEstagio() {
  const {setMensagem} = useSharedMensagemModalProvider();
  const navigation = useContext(NavigationContext);
  // `useState` keeps the check made at the first render, so a message from an earlier session is
  // dropped.
  const [isMesmaSessao] = useState(captureSession);
  return (dsTitulo: string, dsInicio: string, resposta?: unknown) => {
    const dsMensagem = dsInicio + motivoDe(resposta);
    if (!isMesmaSessao()) return;
    // Without a navigation context the value is undefined, not false, and the modal is used.
    if (navigation?.isFocused() === false) return dialog.alert(dsTitulo, dsMensagem);
    setMensagem({
      flExibir: true,
      flBottomSheet: true,
      dsTitulo,
      dsMensagem,
      dsBotaoPrimario: 'Ok',
      flExibirBotaoSecundario: false,
    });
  };
}
