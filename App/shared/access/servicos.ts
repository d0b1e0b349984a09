import {mainApi} from '@/api/main/MainApi';
import {keyValue} from '@/core/platform/storage/keyValue';
import type {ControleServico} from '@/core/session/types';

const tpPlataforma = 'APP';

/**
 * Fetches the list of service switches, with which the university turns parts of the app on and off. Stores the list
 * for the app's next start. Returns undefined if the request fails.
 */
export async function buscarServicosParaStorage(): Promise<ControleServico[] | undefined> {
  const {ok, data} = await mainApi().getControleServicoByPlataforma({tpPlataforma});
  if (!ok || !data) return undefined;
  keyValue.set('controleServicos', JSON.stringify(data)).catch(() => undefined);
  return data;
}

/**
 * Fetches a single service switch. This also works before the student has signed in. `data.entity` of the answer
 * tells whether the switch is on.
 */
export const buscarFlagsPorCodigo = (nmServico: string) =>
  mainApi().getControleServicoByName({nmServico, tpPlataforma});
