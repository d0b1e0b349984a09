import {NavigationContext} from '@react-navigation/native';
import {useContext} from 'react';

import {isRegistro} from '../../core/http/registros';
import {useSharedMensagemModalProvider} from '../../shared/messages/useSharedMensagemModalProvider';

/** The reason that the back end gives, in its words; nothing where it gives none. */
const motivoDe = (resposta: unknown): string => {
  const message = isRegistro(resposta) && (resposta as {message?: unknown}).message;
  return typeof message === 'string' ? message : '';
};

/**
 * Tells how something ended, over whatever sheet is open. Whoever has closed the sheet in which he began it hears of it
 * too, as long as he is still at his internships.
 */
export function useAvisoDoEstagio() {
  const {setMensagem} = useSharedMensagemModalProvider();
  const navigation = useContext(NavigationContext);
  return (dsTitulo: string, dsMensagem: string, resposta?: unknown) => {
    if (navigation?.isFocused() === false) return;
    setMensagem({
      flExibir: true,
      flBottomSheet: true,
      dsTitulo,
      dsMensagem: dsMensagem + motivoDe(resposta),
      dsBotaoPrimario: 'Ok',
      flExibirBotaoSecundario: false,
    });
  };
}
