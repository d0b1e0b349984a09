import type {DevedorSolidario} from '../../../api/main/lyceum/documentosTypes';
import type {MainApiClient} from '../../../api/main/MainApi';
import type {LoadAnswer} from '../../../core/hooks/settle';
import {toldAsDone} from '../../../core/hooks/toldAsDone';
import {isRegistro} from '../../../core/http/registros';
import {saysNone} from '../../../core/http/saysNone';

/** What the student was told of this list. */
export const devedoresContados = toldAsDone<DevedorSolidario[]>();

/** The debtors that the server has. A record in the place of their list means that there are none. */
export async function lerDevedores(
  api: Pick<MainApiClient, 'getDevedoresSolidarios'>,
): Promise<LoadAnswer<DevedorSolidario[]>> {
  const resposta = await api.getDevedoresSolidarios();
  const flNenhum =
    saysNone(resposta) || (resposta.problem === 'UNEXPECTED_ANSWER' && isRegistro(resposta.data));
  if (!resposta.ok && !flNenhum) return {ok: false};
  return {ok: true, data: devedoresContados.over((resposta.ok && resposta.data) || [])};
}
