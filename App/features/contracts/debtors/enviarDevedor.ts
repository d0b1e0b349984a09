import type {DevedorSolidario, ErrosGravacao} from '@/api/main/lyceum/documentosTypes';
import type {MainApiClient} from '@/api/main/MainApi';
import {ifLoaded} from '@/core/http/ifLoaded';
import {type Outcome, sendOnce} from '@/core/http/sendOnce';
import {captureSession} from '@/core/session/captureSession';
import {isRepetido, montarDevedor} from './devedor';
import {devedoresContados, lerDevedores} from './lerDevedores';

/**
 * Saves a debtor. An existing debtor is overwritten. A new one is sent with `sendOnce`, so that a lost answer and a
 * second attempt never store the debtor twice.
 */
export async function enviarDevedor(
  api: MainApiClient,
  devedor: DevedorSolidario,
): Promise<Outcome<ErrosGravacao, DevedorSolidario>> {
  const registro = montarDevedor(devedor);
  if (registro.idAlunoDevSolidario) {
    const answer = await api.putDevedorSolidario(registro);
    return {end: answer.ok ? 'enviado' : 'falhou', answer};
  }
  const isCurrent = captureSession();
  const isEle = (outro: DevedorSolidario) => isRepetido(registro, [outro]);
  const desfecho = await sendOnce({
    key: `devedor ${JSON.stringify(registro)}`,
    send: () => api.postDevedorSolidario(registro),
    findRecords: () => ifLoaded(lerDevedores(api), devedores => devedores?.filter(isEle)),
    idOf: ({idAlunoDevSolidario}) => idAlunoDevSolidario,
    // The server had no debtor with this CPF before, because the form refuses a CPF that is already in the list. So a
    // debtor with this CPF that is found after a lost answer was stored by this request.
    recordsBefore: [],
  });
  if (desfecho.end === 'enviado' && isCurrent())
    devedoresContados.tell(`novo ${registro.dsCpf}`, lista =>
      lista.some(isEle) ? lista : [...lista, registro],
    );
  return desfecho;
}
