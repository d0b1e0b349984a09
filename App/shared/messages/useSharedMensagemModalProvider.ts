import {createContext, type ReactElement, useContext} from 'react';

export interface MensagemModal {
  flExibir?: boolean;
  /** Opens the message within the topmost open bottom sheet. When that sheet closes, the message closes, too. */
  flBottomSheet?: boolean;
  dsTitulo?: string;
  dsMensagem?: string;
  dsBotaoPrimario?: string | null;
  onPress?: () => void;
  flExibirBotaoSecundario?: boolean;
  dsBotaoSecundario?: string | null;
  onBotaoSecundarioPress?: () => void;
  /** Keeps the message open when the student presses one of its buttons. */
  flIgnorarFecharAutomaticamente?: boolean;
  /** Called when the student drags the message down or taps outside it. */
  onClose?: () => void;
}

interface SharedMensagemModalContextValue {
  mensagem: MensagemModal;
  /**
   * With `flExibir: true` this shows a new message, and fields that aren't given stay empty. Otherwise it changes
   * only the given fields of the current message.
   */
  setMensagem: (mensagem: MensagemModal) => void;
  /** Shows a message with a single button, which only closes it. */
  notify: (dsTitulo: string, dsMensagem?: string) => void;
  renderModalMensagemParaBottomSheet: ReactElement;
  renderMensagemBottomSheet: ReactElement;
}

export const SharedMensagemModalContext = createContext<SharedMensagemModalContextValue | null>(null);

export function useSharedMensagemModalProvider() {
  const context = useContext(SharedMensagemModalContext);
  if (!context)
    throw new Error('useSharedMEnsagemModalProvider must be used within a SharedMensagemModalProvider');
  return context;
}
