import type {DevedorSolidario, ErrosGravacao} from '../../../api/main/lyceum/documentosTypes';
import type {MainApiClient} from '../../../api/main/MainApi';
import {type Desfecho, envioUnico} from '../../../core/http/envioUnico';
import {ifLoaded} from '../../../core/http/ifLoaded';
import {naSessao} from '../../../core/session/naSessao';
import {isRepetido, montarDevedor} from './devedor';
import {devedoresContados, lerDevedores} from './lerDevedores';

/**
 * Saves a debtor. An existing debtor is overwritten; a new one is sent in such a way that it is never stored twice.
 */
export async function enviarDevedor(
  api: MainApiClient,
  devedor: DevedorSolidario,
): Promise<Desfecho<ErrosGravacao, DevedorSolidario>> {
  const registro = montarDevedor(devedor);
  if (registro.idAlunoDevSolidario) {
    const answer = await api.putDevedorSolidario(registro);
    return {fim: answer.ok ? 'enviado' : 'falhou', answer};
  }
  const isCurrent = naSessao();
  const isEle = (outro: DevedorSolidario) => isRepetido(registro, [outro]);
  const desfecho = await envioUnico({
    chave: `devedor ${JSON.stringify(registro)}`,
    enviar: () => api.postDevedorSolidario(registro),
    procurar: () => ifLoaded(lerDevedores(api), devedores => devedores?.filter(isEle)),
    codigo: ({idAlunoDevSolidario}) => idAlunoDevSolidario,
    // The form refuses a CPF that is already in the list. So a debtor with this CPF that is found later must be the
    // one sent now.
    antes: [],
  });
  if (desfecho.fim === 'enviado' && isCurrent())
    devedoresContados.tell(`novo ${registro.dsCpf}`, lista =>
      lista.some(isEle) ? lista : [...lista, registro],
    );
  return desfecho;
}
