/*
 * Shows the form of a new conversation and passes its warnings, each with a title and a message,
 * to the provider's `notify`.
 */
import {useSharedMensagemModalProvider} from '@/shared/messages/useSharedMensagemModalProvider';
import {FormularioNovaConversa} from './FormularioNovaConversa';
import type {AvisoNovaConversa} from './useNovaConversaState';

const TENTE = 'Por favor, tente novamente.';
/**
 * The compiler demands an entry for each warning code. The pair is spread into the arguments of
 * `notify`, so the title must stay first.
 */
const avisos: Record<AvisoNovaConversa, [titulo: string, mensagem: string]> = {
  semMensagem: ['Campos obrigatórios.', 'Por favor, informe uma mensagem ao mediador.'],
  falhaAoIniciar: ['Ocorreu um erro ao iniciar a conversa.', TENTE],
  falhaNoUpload: ['Ocorreu um erro ao realizar o upload do arquivo.', TENTE],
};

export function MensageriaNovaConversaComponent() {
  const {notify} = useSharedMensagemModalProvider();
  return <FormularioNovaConversa avisar={aviso => notify(...avisos[aviso])} />;
}
