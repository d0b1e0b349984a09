/*
 * Stores a debtor, choosing by its id between changing and adding. A change names its record, so
 * it is sent directly; an addition goes through sendOnce with a way to find the debtor in the
 * server's list.
 */
import type {DevedorSolidario, ErrosGravacao} from '@/api/main/lyceum/documentosTypes';
import type {MainApiClient} from '@/api/main/MainApi';
import {ifLoaded} from '@/core/http/ifLoaded';
import {type Outcome, sendOnce} from '@/core/http/sendOnce';
import {isRepetido, montarDevedor} from './devedor';
import {lerDevedores} from './lerDevedores';

export async function enviarDevedor(
  api: MainApiClient,
  devedor: DevedorSolidario,
): Promise<Outcome<ErrosGravacao, DevedorSolidario>> {
  const registro = montarDevedor(devedor);
  if (registro.idAlunoDevSolidario) {
    const answer = await api.putDevedorSolidario(registro);
    return {end: answer.ok ? 'enviado' : 'falhou', answer};
  }
  // The key contains the whole record, so a corrected field makes it a different submission.
  return sendOnce({
    key: `devedor ${JSON.stringify(registro)}`,
    send: () => api.postDevedorSolidario(registro),
    findRecords: () =>
      ifLoaded(lerDevedores(api), devedores => devedores?.filter(outro => isRepetido(registro, [outro]))),
    idOf: ({idAlunoDevSolidario}) => idAlunoDevSolidario,
    // None, because the form refuses a CPF that the server's list already contains.
    recordsBefore: [],
  });
}
