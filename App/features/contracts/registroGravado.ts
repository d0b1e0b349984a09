import type {MainApiClient} from '@/api/main/MainApi';
import {isSame} from '@/core/basics/isSame';
import type {LoadAnswer} from '@/core/basics/settle';
import {operations} from '@/core/hooks/operations';
import {toldAsDone} from '@/core/hooks/toldAsDone';
import type {ApiResponse} from '@/core/http/types';
import {captureSession} from '@/core/session/captureSession';

/**
 * Reads and saves a record of the student that a form always saves as a whole. Reading waits until a running save has
 * ended, and the result contains the saved changes. Otherwise a form could show old data, and the next save would
 * write the old data back.
 */
export function registroGravado<R extends object>(
  nome: string,
  buscar: (api: MainApiClient) => Promise<LoadAnswer<R>>,
) {
  const gravados = toldAsDone<R | undefined>();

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
    /** Saves `novo`. `antes` is the record as it was read before; the difference shows which fields have changed. */
    gravar: (novo: R, antes: R, enviar: () => Promise<ApiResponse>): Promise<boolean> =>
      operations.inTurn(nome, async () => {
        const isCurrent = captureSession();
        const {ok} = await enviar();
        if (ok && isCurrent()) contar(novo, antes);
        return ok;
      }),
  };
}
