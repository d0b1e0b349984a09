import type {AvaApiClient} from '../../../../api/ava/AvaApi';
import type {AliadoPlanoDeEstudo} from '../../../../api/ava/projetoDeVida';
import type {Codigo} from '../../../../api/types';
import {mesmoCodigo} from '../../../../core/texts/mesmoCodigo';
import {mesmosDados} from './formularioDoAliado';
import type {AliadoListado} from './listaDeAliados';

// What seems refused may have arrived, and only its answer got lost: the server's own list tells.

const temId = (id: Codigo | null | undefined) => (aliado?: AliadoPlanoDeEstudo) =>
  mesmoCodigo(aliado?.ID_PLANO_DE_ESTUDO_ALIADOS, id);

/** The ally as the server has taken it all the same. A new one is none of those that are listed already. */
export async function buscarSalvo(
  api: AvaApiClient,
  enviado: AliadoPlanoDeEstudo,
  lista: readonly AliadoListado[],
): Promise<AliadoPlanoDeEstudo | undefined> {
  const {ok, data} = await api.getListAliadosProjetoDeVida();
  if (!ok) return undefined;
  const {ID_PLANO_DE_ESTUDO_ALIADOS: id} = enviado;
  return data?.find(aliado => {
    const flConhecido = lista.some(({salvo}) => temId(aliado.ID_PLANO_DE_ESTUDO_ALIADOS)(salvo));
    return (id ? temId(id)(aliado) : !flConhecido) && mesmosDados(aliado, enviado);
  });
}

export async function isRemovido(api: AvaApiClient, id: Codigo): Promise<boolean> {
  const {ok, data} = await api.getListAliadosProjetoDeVida();
  return ok && !data?.some(temId(id));
}
