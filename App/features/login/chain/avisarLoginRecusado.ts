import {reset} from '@/core/navigation/navigate';
import {dialog} from '@/core/platform/dialog';
import {captureSession} from '@/core/session/captureSession';
import {session} from '@/core/session/session';

const RECUSADO = 'Seu login não é mais aceito. Se você alterou a senha, entre com a nova.';

/** Otherwise a student whose password was changed elsewhere would only see screens that fail to load. */
export function avisarLoginRecusado(): void {
  const isCurrent = captureSession();
  // The session goes on, so that requests still being sent can finish and tell the student their outcome.
  const entrarNovamente = () => {
    if (isCurrent()) reset('LoginScreen');
  };
  session.onRefusal(() =>
    dialog.alert('Entre novamente', RECUSADO, [{text: 'OK', onPress: entrarNovamente}]),
  );
}
