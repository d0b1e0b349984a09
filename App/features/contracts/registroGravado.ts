/*
 * Wraps the reading and saving of a record so that a read shows what was saved even if the server
 * lags behind. Saves under the same name run one after another and remember the fields they
 * changed; a read waits for them and lays those fields over the server's answer.
 */
import type {MainApiClient} from '@/api/main/MainApi';
import {isSame} from '@/core/basics/isSame';
import type {LoadAnswer} from '@/core/basics/settle';
import {operations} from '@/core/hooks/operations';
import {toldAsDone} from '@/core/hooks/toldAsDone';
import type {ApiResponse} from '@/core/http/types';
import {captureSession} from '@/core/session/captureSession';

/** Each save writes the whole record, so a form that had read old data would write that back. */
export function registroGravado<R extends object>(
  nome: string,
  buscar: (api: MainApiClient) => Promise<LoadAnswer<R>>,
) {
  const gravados = toldAsDone<R | undefined>();

  // Remembers only what differs from `antes`: if just email was changed, fone keeps coming from
  // the server.
  function contar(novo: R, antes: R) {
    for (const [campo, valor] of Object.entries(novo))
      if (!isSame(valor, antes[campo as keyof R]))
        gravados.tell(campo, lido =>
          isSame(lido?.[campo as keyof R], valor) ? lido : ({...lido, [campo]: valor} as R),
        );
  }

  return {
    async ler(api: MainApiClient): Promise<LoadAnswer<R>> {
      await operations.ended(nome);
      const resposta = await buscar(api);
      return resposta.ok ? {...resposta, data: gravados.over(resposta.data)} : resposta;
    },
    gravar: (novo: R, antes: R, enviar: () => Promise<ApiResponse>): Promise<boolean> =>
      operations.inTurn(nome, async () => {
        // Captured before sending, so that a save answered after a sign-out isn't remembered for
        // the next student.
        const isCurrent = captureSession();
        const {ok} = await enviar();
        if (ok && isCurrent()) contar(novo, antes);
        return ok;
      }),
  };
}
