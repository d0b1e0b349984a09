import {Pilha} from '../../../navigation/Pilha';
import {CaptacaoInscricaoContextProvider} from './CaptacaoInscricaoContext';
import {etapas} from './etapas';

/** The application for a course: a flow of its own, which opens on the step that the parameter `screen` names. */
export default function CaptacaoInscricaoWrapperScreen() {
  return (
    <CaptacaoInscricaoContextProvider>
      <Pilha routes={etapas} />
    </CaptacaoInscricaoContextProvider>
  );
}
