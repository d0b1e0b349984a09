import {reset} from '../../../core/navigation/navigate';
import {dialog} from '../../../core/platform/dialog';
import {naSessao} from '../../../core/session/naSessao';
import {session} from '../../../core/session/session';

const RECUSADO = 'Seu login não é mais aceito. Se você alterou a senha, entre com a nova.';

/** From now on the student reads it when the server no longer takes the stored password: no screen loads after that. */
export function avisarLoginRecusado(): void {
  const isCurrent = naSessao();
  // What is still being sent goes on, and tells its end: the session itself stays until the next login.
  const entrarNovamente = () => {
    if (isCurrent()) reset('LoginScreen');
  };
  session.onRefusal(() =>
    dialog.alert('Entre novamente', RECUSADO, [{text: 'OK', onPress: entrarNovamente}]),
  );
}
