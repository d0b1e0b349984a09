import type {AvaApiClient} from '../../../../api/ava/AvaApi';
import type {AliadoPlanoDeEstudo} from '../../../../api/ava/projetoDeVida';
import type {Codigo} from '../../../../api/types';
import {mesmoCodigo} from '../../../../core/texts/mesmoCodigo';
import {mesmosDados} from './formularioDoAliado';
import type {AliadoListado} from './listaDeAliados';

// What has no answer may have arrived all the same: the server's own list tells.

const temId = (id: Codigo | null | undefined) => (aliado?: AliadoPlanoDeEstudo) =>
  mesmoCodigo(aliado?.ID_PLANO_DE_ESTUDO_ALIADOS, id);

/** The ally as the server has taken it all the same. A new one is none of those from before. */
export async function buscarSalvo(
  api: AvaApiClient,
  enviado: AliadoPlanoDeEstudo,
  antes: readonly AliadoListado[],
): Promise<AliadoPlanoDeEstudo | undefined> {
  const {ok, data} = await api.getListAliadosProjetoDeVida();
  if (!ok) return undefined;
  const {ID_PLANO_DE_ESTUDO_ALIADOS: id} = enviado;
  return data?.find(aliado => {
    const flConhecido = antes.some(({salvo}) => temId(aliado.ID_PLANO_DE_ESTUDO_ALIADOS)(salvo));
    return (id ? temId(id)(aliado) : !flConhecido) && mesmosDados(aliado, enviado);
  });
}

export async function isRemovido(api: AvaApiClient, id: Codigo): Promise<boolean> {
  const {ok, data} = await api.getListAliadosProjetoDeVida();
  return ok && !data?.some(temId(id));
}
