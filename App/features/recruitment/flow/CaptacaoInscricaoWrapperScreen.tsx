import {ScreenStack} from '@/navigation/ScreenStack';
import {CaptacaoInscricaoContextProvider} from './CaptacaoInscricaoContext';
import {etapas} from './etapas';

/**
 * The application for a course (`inscrição`) with its own navigator. The route parameter `screen` names the step that
 * opens first. `Captacao` in the names of this folder means the enrolment of new students.
 */
export default function CaptacaoInscricaoWrapperScreen() {
  return (
    <CaptacaoInscricaoContextProvider>
      <ScreenStack routes={etapas} />
    </CaptacaoInscricaoContextProvider>
  );
}
