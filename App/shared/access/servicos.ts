/*
 * Requests the service switches, either the whole list, which is also stored, or one by its name.
 */
import {mainApi} from '@/api/main/MainApi';
import {keyValue} from '@/core/platform/storage/keyValue';
import type {ControleServico} from '@/core/session/types';

const tpPlataforma = 'APP';

export async function buscarServicosParaStorage(): Promise<ControleServico[] | undefined> {
  const {ok, data} = await mainApi().getControleServicoByPlataforma({tpPlataforma});
  // A failure leaves the list stored earlier untouched.
  if (!ok || !data) return undefined;
  // Not awaited, so a failed write doesn't keep the caller from its list.
  keyValue.set('controleServicos', JSON.stringify(data)).catch(() => undefined);
  return data;
}

/** Also works before the student has signed in. */
export const buscarFlagsPorCodigo = (nmServico: string) =>
  mainApi().getControleServicoByName({nmServico, tpPlataforma});
