import type {MainApiClient} from '../../../api/main/MainApi';
import type {LoadAnswer} from '../../../core/hooks/settle';
import {isDecidido} from '../../../core/http/isDecidido';
import {keyValue} from '../../../core/platform/storage/keyValue';
import {parseStored} from '../../../core/session/parseStored';
import {isSemResposta} from './isSemResposta';
import {lerPeriodo, type Modulo, type PeriodoOfertado} from './modulos';

const CHAVE = 'dadosCartavia';

/** The module that was last found on offer. */
export async function lerModuloGuardado(): Promise<Modulo | undefined> {
  const guardado = parseStored<Modulo>(await keyValue.get(CHAVE).catch(() => null));
  return guardado?.ano && guardado.semestre ? guardado : undefined;
}

const guardar = ({ano, semestre}: Modulo) =>
  keyValue.set(CHAVE, JSON.stringify({ano, semestre})).catch(() => undefined);

/**
 * The current period, else the next one; nothing when there is neither. A current period of which nothing could be
 * learnt is a failure: the choice may well be open. Some servers break where they have no current one; then the next
 * one counts.
 */
export async function buscarPeriodoOfertado(
  api: MainApiClient,
): Promise<LoadAnswer<PeriodoOfertado | undefined>> {
  const vigente = await api.getPeriodoVigente();
  if (isSemResposta(vigente)) return {ok: false};
  const atual = vigente.ok && vigente.status === 200 ? lerPeriodo(vigente.data, true) : undefined;
  if (atual) {
    await guardar(atual);
    return {ok: true, data: atual};
  }
  const proximo = await api.getProximoPeriodo();
  const seguinte = proximo.ok ? lerPeriodo(proximo.data, false) : undefined;
  if (seguinte) await guardar(seguinte);
  else if (!isDecidido(vigente)) return {ok: false};
  return {ok: true, data: seguinte};
}
