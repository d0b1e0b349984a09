import {createContext, type ReactElement, useContext} from 'react';

export interface MensagemModal {
  flExibir?: boolean;
  /** Opens inside the topmost open bottom sheet, and goes away with it. */
  flBottomSheet?: boolean;
  dsTitulo?: string;
  dsMensagem?: string;
  dsBotaoPrimario?: string | null;
  onPress?: () => void;
  flExibirBotaoSecundario?: boolean;
  dsBotaoSecundario?: string | null;
  onBotaoSecundarioPress?: () => void;
  /** The buttons leave the message open. */
  flIgnorarFecharAutomaticamente?: boolean;
  /** Runs when the student drags the message down or taps outside it. */
  onClose?: () => void;
}

interface SharedMensagemModalContextValue {
  mensagem: MensagemModal;
  /** A message to show starts from a blank record; anything else changes the current one. */
  setMensagem: (mensagem: MensagemModal) => void;
  /** Shows a message that asks nothing: its one button closes it. */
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
