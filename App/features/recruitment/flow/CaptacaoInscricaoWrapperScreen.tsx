/*
 * Puts one provider around the stack of steps, so that a choice made in one step is known to the
 * next.
 */
import {ScreenStack} from '@/navigation/ScreenStack';
import {CaptacaoInscricaoContextProvider} from './CaptacaoInscricaoContext';
import {etapas} from './etapas';

export default function CaptacaoInscricaoWrapperScreen() {
  return (
    <CaptacaoInscricaoContextProvider>
      <ScreenStack routes={etapas} />
    </CaptacaoInscricaoContextProvider>
  );
}
