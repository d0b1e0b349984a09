import {NavigationContext} from '@react-navigation/native';
import {useContext, useState} from 'react';

import {isRegistro} from '../../core/http/registros';
import {dialog} from '../../core/platform/dialog';
import {naSessao} from '../../core/session/naSessao';
import {useSharedMensagemModalProvider} from '../../shared/messages/useSharedMensagemModalProvider';

/** The reason that the back end gives, in its words; nothing where it gives none. */
const motivoDe = (resposta: unknown): string => {
  const message = isRegistro(resposta) && (resposta as {message?: unknown}).message;
  return typeof message === 'string' ? message : '';
};

/**
 * Tells how something ended, over whatever sheet is open. Whoever has closed the sheet in which he began it hears of it
 * too; whoever has left his internships, in a dialog.
 */
export function useAvisoDoEstagio() {
  const {setMensagem} = useSharedMensagemModalProvider();
  const navigation = useContext(NavigationContext);
  const [isMesmaSessao] = useState(naSessao);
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
