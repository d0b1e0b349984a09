/*
 * Shows the form of a new conversation as a screen of its own, with each warning as a single text
 * for `appAlert`.
 */
import {useBaseComponent} from '@/shared/screens/useBaseComponent';
import {FormularioNovaConversa} from './FormularioNovaConversa';
import type {AvisoNovaConversa} from './useNovaConversaState';

/**
 * Keyed by the full set of codes, so a new warning without a text here fails to compile.
 */
const avisos: Record<AvisoNovaConversa, string> = {
  semMensagem: 'Por favor, informe uma mensagem ao mediador.',
  falhaAoIniciar: 'Erro ao enviar mensagem',
  falhaNoUpload: 'Ops! Tivemos um problema ao realizar o upload do arquivo.',
};

export default function NovaConversaScreen() {
  const {appAlert, dialogs: modais} = useBaseComponent();
  return (
    <>
      {modais}
      <FormularioNovaConversa avisar={aviso => appAlert(avisos[aviso])} />
    </>
  );
}
