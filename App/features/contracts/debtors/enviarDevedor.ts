import type {DevedorSolidario, ErrosGravacao} from '../../../api/main/lyceum/documentosTypes';
import type {MainApiClient} from '../../../api/main/MainApi';
import {type Desfecho, envioUnico} from '../../../core/http/envioUnico';
import {ifLoaded} from '../../../core/http/ifLoaded';
import {naSessao} from '../../../core/session/naSessao';
import {isRepetido, montarDevedor} from './devedor';
import {devedoresContados, lerDevedores} from './lerDevedores';

/** Saves a debtor: a stored one over itself, a new one once. */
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
    // Whoever was named before is refused by the form itself.
    antes: [],
  });
  if (desfecho.fim === 'enviado' && isCurrent())
    devedoresContados.tell(`novo ${registro.dsCpf}`, lista =>
      lista.some(isEle) ? lista : [...lista, registro],
    );
  return desfecho;
}
