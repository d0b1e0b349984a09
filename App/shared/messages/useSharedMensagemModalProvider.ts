import {createContext, type ReactElement, useContext} from 'react';

export interface MensagemModal {
  flExibir?: boolean;
  /** Opens the message within the topmost open bottom sheet, with which it also closes. */
  flBottomSheet?: boolean;
  dsTitulo?: string;
  dsMensagem?: string;
  dsBotaoPrimario?: string | null;
  onPress?: () => void;
  flExibirBotaoSecundario?: boolean;
  dsBotaoSecundario?: string | null;
  onBotaoSecundarioPress?: () => void;
  /** Keeps the message open after a press on one of its buttons. */
  flIgnorarFecharAutomaticamente?: boolean;
  /** Called when the student closes the message without pressing one of its buttons. */
  onClose?: () => void;
}

interface SharedMensagemModalContextValue {
  mensagem: MensagemModal;
  /** With `flExibir: true` fields that aren't given stay empty; otherwise they keep their values. */
  setMensagem: (mensagem: MensagemModal) => void;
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
