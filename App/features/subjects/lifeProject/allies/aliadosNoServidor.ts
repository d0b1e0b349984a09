import type {AvaApiClient} from '@/api/ava/AvaApi';
import type {AliadoPlanoDeEstudo} from '@/api/ava/projetoDeVida';
import type {Codigo} from '@/api/types';
import {dataOf} from '@/core/http/dataOf';
import {captureSession} from '@/core/session/captureSession';
import {isSameId} from '@/core/texts/isSameId';
import {mesmosDados} from './formularioDoAliado';

/** Gives undefined if the ally was not saved. */
export async function salvarAliado(
  api: AvaApiClient,
  aliado: AliadoPlanoDeEstudo,
): Promise<AliadoPlanoDeEstudo | undefined> {
  const isCurrent = captureSession();
  const procurar = async () =>
    dataOf(await api.getListAliadosProjetoDeVida())?.find(salvo => mesmosDados(salvo, aliado));
  const flNovo = !aliado.ID_PLANO_DE_ESTUDO_ALIADOS;
  // An earlier attempt whose answer got lost may have saved the new ally.
  const jaSalvo = flNovo ? await procurar() : undefined;
  if (jaSalvo || !isCurrent()) return jaSalvo;
  const {ok, data} = await api.postAliadosProjetoDeVida(aliado);
  if (!ok) return procurar();
  // After a change the server may still answer with the earlier values.
  return flNovo ? {...aliado, ...data?.result} : aliado;
}

/** Gives true also if the answer got lost, but the ally is gone. */
export async function removerAliado(api: AvaApiClient, id: Codigo): Promise<boolean> {
  if ((await api.deleteAliadosProjetoDeVida(id)).ok) return true;
  const {ok, data} = await api.getListAliadosProjetoDeVida();
  return ok && !data?.some(aliado => isSameId(aliado.ID_PLANO_DE_ESTUDO_ALIADOS, id));
}
