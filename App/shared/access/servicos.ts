import {MainApi} from '../../api/main/MainApi';
import {once} from '../../api/once';
import {keyValue} from '../../core/platform/storage/keyValue';
import type {ControleServico} from '../../core/session/types';

const tpPlataforma = 'APP';
const api = once(() => MainApi.create());

/** Fetches the list of switches and remembers it for the next start; nothing when that fails. */
export async function buscarServicosParaStorage(): Promise<ControleServico[] | undefined> {
  const {ok, data} = await api().getControleServicoByPlataforma({tpPlataforma});
  if (!ok || !data) return undefined;
  keyValue.set('controleServicos', JSON.stringify(data)).catch(() => undefined);
  return data;
}

/** Asks for one switch, also before a sign-in: `entity` of the answer's data is its state. */
export const buscarFlagsPorCodigo = (nmServico: string) =>
  api().getControleServicoByName({nmServico, tpPlataforma});
