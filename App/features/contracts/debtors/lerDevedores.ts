import type {DevedorSolidario} from '@/api/main/lyceum/documentosTypes';
import type {MainApiClient} from '@/api/main/MainApi';
import {isRecord} from '@/core/basics/recordsOf';
import type {LoadAnswer} from '@/core/basics/settle';
import {saysNone} from '@/core/http/saysNone';

/** If the server answers with a single object in place of a list, the student has no debtors. */
export async function lerDevedores(
  api: Pick<MainApiClient, 'getDevedoresSolidarios'>,
): Promise<LoadAnswer<DevedorSolidario[]>> {
  const resposta = await api.getDevedoresSolidarios();
  const flNenhum =
    saysNone(resposta) || (resposta.problem === 'UNEXPECTED_ANSWER' && isRecord(resposta.data));
  if (!resposta.ok && !flNenhum) return {ok: false};
  return {ok: true, data: (resposta.ok && resposta.data) || []};
}
