import {reset} from '@/core/navigation/navigate';
import {dialog} from '@/core/platform/dialog';
import {captureSession} from '@/core/session/captureSession';
import {session} from '@/core/session/session';

const RECUSADO = 'Seu login não é mais aceito. Se você alterou a senha, entre com a nova.';

/**
 * From now on, tells the student if the server no longer accepts the stored password, for instance because the
 * student has changed it on another device. Without this message the student would only see screens that fail to
 * load.
 */
export function avisarLoginRecusado(): void {
  const isCurrent = captureSession();
  // Opens the login screen without ending the session, so that requests that are still being sent can finish and tell
  // the student their outcome.
  const entrarNovamente = () => {
    if (isCurrent()) reset('LoginScreen');
  };
  session.onRefusal(() =>
    dialog.alert('Entre novamente', RECUSADO, [{text: 'OK', onPress: entrarNovamente}]),
  );
}
