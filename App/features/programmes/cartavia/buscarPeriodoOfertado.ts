/*
 * Finds the period for which students can choose material, the current one or else the next, and
 * remembers its module on the phone. Later readers get that module without a request.
 */
import type {MainApiClient} from '@/api/main/MainApi';
import type {LoadAnswer} from '@/core/basics/settle';
import {saysNone} from '@/core/http/saysNone';
import {keyValue} from '@/core/platform/storage/keyValue';
import {parseStored} from '@/core/session/parseStored';
import {lerPeriodo, type Modulo, type PeriodoOfertado} from './modulos';

const CHAVE = 'dadosCartavia';

/** The module for which students could choose material, now or next, when the phone last asked. */
export async function lerModuloGuardado(): Promise<Modulo | undefined> {
  // A failed read is treated like an empty store.
  const guardado = parseStored<Modulo>(await keyValue.get(CHAVE).catch(() => null));
  // Both parts are required, so an incomplete stored value counts as none.
  return guardado?.ano && guardado.semestre ? guardado : undefined;
}

/**
 * A failed write is ignored, so it can't spoil a period that was found.
 */
const guardar = ({ano, semestre}: Modulo) =>
  keyValue.set(CHAVE, JSON.stringify({ano, semestre})).catch(() => undefined);

export async function buscarPeriodoOfertado(
  api: MainApiClient,
): Promise<LoadAnswer<PeriodoOfertado | undefined>> {
  // The order matters: the next period is asked for only if there is no current one.
  for (const [buscar, flVigente] of [
    [api.getPeriodoVigente, true],
    [api.getProximoPeriodo, false],
  ] as const) {
    const answer = await buscar();
    // An error that means "none" leads on to the next request. Another error ends the search,
    // since otherwise a broken current period would pass for a missing one.
    if (!answer.ok && !saysNone(answer)) return {ok: false};
    const periodo = answer.ok ? lerPeriodo(answer.data, flVigente) : undefined;
    if (!periodo) continue;
    await guardar(periodo);
    return {ok: true, data: periodo};
  }
  // Having no period at all is a successful answer, not a failure.
  return {ok: true, data: undefined};
}
