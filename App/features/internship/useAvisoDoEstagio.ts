import {NavigationContext} from '@react-navigation/native';
import {useContext, useState} from 'react';

import {isRecord} from '@/core/basics/recordsOf';
import {dialog} from '@/core/platform/dialog';
import {captureSession} from '@/core/session/captureSession';
import {useSharedMensagemModalProvider} from '@/shared/messages/useSharedMensagemModalProvider';

/**
 * The message in the server's answer, for example why the server has refused a request. Empty if the answer has no
 * message.
 */
const motivoDe = (resposta: unknown): string => {
  const message = isRecord(resposta) && (resposta as {message?: unknown}).message;
  return typeof message === 'string' ? message : '';
};

/**
 * Tells the student the result of something that was sent. The message appears over the sheet that is open at the
 * moment, even if it isn't the sheet from which the request was sent. A student who has left the internship screen
 * gets a dialog.
 */
export function useAvisoDoEstagio() {
  const {setMensagem} = useSharedMensagemModalProvider();
  const navigation = useContext(NavigationContext);
  const [isMesmaSessao] = useState(captureSession);
  return (dsTitulo: string, dsInicio: string, resposta?: unknown) => {
    const dsMensagem = dsInicio + motivoDe(resposta);
    if (!isMesmaSessao()) return;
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
