import type {AvaApiClient} from '../../../../api/ava/AvaApi';
import type {AliadoPlanoDeEstudo} from '../../../../api/ava/projetoDeVida';
import type {Codigo} from '../../../../api/types';
import {ifLoaded} from '../../../../core/http/ifLoaded';
import {sendOnce} from '../../../../core/http/sendOnce';
import {isSameId} from '../../../../core/texts/isSameId';
import {mesmosDados} from './formularioDoAliado';

// If a request gets no answer, the server may have carried it out all the same. The functions in this file find that
// out from the server's list of allies.

const temId = (id: Codigo | null | undefined) => (aliado?: AliadoPlanoDeEstudo) =>
  isSameId(aliado?.ID_PLANO_DE_ESTUDO_ALIADOS, id);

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
  return sendOnce({
    key: `aliado ${JSON.stringify(aliado)}`,
    send: () => api.postAliadosProjetoDeVida(aliado),
    findRecords: () =>
      ifLoaded(api.getListAliadosProjetoDeVida(), aliados =>
        aliados?.filter(salvo => mesmosDados(salvo, aliado) && (!id || temId(id)(salvo))),
      ),
    idOf: salvo => salvo.ID_PLANO_DE_ESTUDO_ALIADOS,
    // If the allies saved before are unknown, assumes that this one wasn't among them, because nobody enters the same
    // ally twice.
    recordsBefore: (!id && salvos) || [],
  });
};

export async function isRemovido(api: AvaApiClient, id: Codigo): Promise<boolean> {
  const {ok, data} = await api.getListAliadosProjetoDeVida();
  return ok && !data?.some(temId(id));
}
