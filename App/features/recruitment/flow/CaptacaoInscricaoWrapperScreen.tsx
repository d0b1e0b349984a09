import {Pilha} from '../../../navigation/Pilha';
import {CaptacaoInscricaoContextProvider} from './CaptacaoInscricaoContext';
import {etapas} from './etapas';

/**
 * The application for a course with its own navigator. The route parameter `screen` names the step that opens first.
 */
export default function CaptacaoInscricaoWrapperScreen() {
  return (
    <CaptacaoInscricaoContextProvider>
      <Pilha routes={etapas} />
    </CaptacaoInscricaoContextProvider>
  );
}
