/*
 * Turns what the student typed into a login attempt and boils its result down to one boolean.
 * Whatever is thrown on the way ends here as an alert and `false`, so the caller needs no error
 * handling of its own.
 */
import {useOnTop} from '@/core/hooks/useOnTop';
import {dialog} from '@/core/platform/dialog';
import {useStorageService} from '@/core/session/useStorageService';
import {loginNameOf} from '@/core/texts/loginNameOf';
import {useLoginService} from '../chain/useLoginService';

const FALHA = 'Não foi possível realizar o login, por favor, tente novamente.';

/** Belongs to the screen below the sheet, so that the login goes on if the student closes the sheet. */
export function useEntrar() {
  const {realizarLogin} = useLoginService();
  const storage = useStorageService();
  const isOnTop = useOnTop();

  return async (digitado: string, senha: string): Promise<boolean> => {
    const username = loginNameOf(digitado);
    try {
      const flEntrou = await realizarLogin(username, senha);
      // Remembers the name that the login used, not the raw typing, and isn't awaited, so that
      // storing it doesn't delay the answer.
      if (flEntrou) void storage.set('usernameLoginRaOuCpf', username);
      return flEntrou;
    } catch (error) {
      const mensagem = error instanceof Error && error.message ? error.message : FALHA;
      // Without a message of its own, the error is told as `FALHA`. The result is `false` even
      // when no alert is shown.
      if (isOnTop()) dialog.alert('Erro ao fazer login', mensagem, [{text: 'OK'}]);
      return false;
    }
  };
}
