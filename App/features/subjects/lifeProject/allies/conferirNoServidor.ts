import type {AvaApiClient} from '../../../../api/ava/AvaApi';
import type {AliadoPlanoDeEstudo} from '../../../../api/ava/projetoDeVida';
import type {Codigo} from '../../../../api/types';
import {envioUnico} from '../../../../core/http/envioUnico';
import {ifLoaded} from '../../../../core/http/ifLoaded';
import {mesmoCodigo} from '../../../../core/texts/mesmoCodigo';
import {mesmosDados} from './formularioDoAliado';

// If a request gets no answer, the server may have carried it out all the same. These functions look it up in the
// server's list of allies.

const temId = (id: Codigo | null | undefined) => (aliado?: AliadoPlanoDeEstudo) =>
  mesmoCodigo(aliado?.ID_PLANO_DE_ESTUDO_ALIADOS, id);

/**
 * Saves an ally. A new one is never saved twice, even if the answer gets lost. `salvos` are the allies saved before,
 * if they are known.
 */
export const salvarAliado = (
  api: AvaApiClient,
  aliado: AliadoPlanoDeEstudo,
  salvos: readonly AliadoPlanoDeEstudo[] | undefined,
) => {
  const {ID_PLANO_DE_ESTUDO_ALIADOS: id} = aliado;
  return envioUnico({
    chave: `aliado ${JSON.stringify(aliado)}`,
    enviar: () => api.postAliadosProjetoDeVida(aliado),
    procurar: () =>
      ifLoaded(api.getListAliadosProjetoDeVida(), aliados =>
        aliados?.filter(salvo => mesmosDados(salvo, aliado) && (!id || temId(id)(salvo))),
      ),
    codigo: salvo => salvo.ID_PLANO_DE_ESTUDO_ALIADOS,
    // If the allies saved before are unknown, assumes that this one wasn't among them, because nobody enters the same
    // ally twice.
    antes: (!id && salvos) || [],
  });
};

export async function isRemovido(api: AvaApiClient, id: Codigo): Promise<boolean> {
  const {ok, data} = await api.getListAliadosProjetoDeVida();
  return ok && !data?.some(temId(id));
}
