import type {MainApiClient} from '../../api/main/MainApi';
import {operations} from '../../core/hooks/operations';
import type {LoadAnswer} from '../../core/hooks/settle';
import {toldAsDone} from '../../core/hooks/toldAsDone';
import {isSame} from '../../core/http/isSame';
import type {ApiResponse} from '../../core/http/types';
import {naSessao} from '../../core/session/naSessao';

/**
 * A record of the student that a form saves as a whole. Whoever reads it waits for a save under way, and finds what was
 * saved: the old data, sent back with the next save, would undo it.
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
    /** `antes` is the record as it was read. */
    gravar: (novo: R, antes: R, enviar: () => Promise<ApiResponse>): Promise<boolean> =>
      operations.inTurn(nome, async () => {
        const isCurrent = naSessao();
        const {ok} = await enviar();
        if (ok && isCurrent()) contar(novo, antes);
        return ok;
      }),
  };
}
