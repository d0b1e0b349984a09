import type {AvaApiClient} from '@/api/ava/AvaApi';
import type {AliadoPlanoDeEstudo} from '@/api/ava/projetoDeVida';
import type {Codigo} from '@/api/types';
import {ifLoaded} from '@/core/http/ifLoaded';
import {sendOnce} from '@/core/http/sendOnce';
import {isSameId} from '@/core/texts/isSameId';
import {mesmosDados} from './formularioDoAliado';

// If a request gets no answer, the server may still have carried it out. The functions in this file look at the
// server's list of allies to find out whether it has.

const temId = (id: Codigo | null | undefined) => (aliado?: AliadoPlanoDeEstudo) =>
  isSameId(aliado?.ID_PLANO_DE_ESTUDO_ALIADOS, id);

/**
 * Saves a new or changed ally (a person who supports the student). A new ally isn't saved twice, even if the server's
 * answer gets lost. `salvos` are the allies that the server already had; undefined if they are unknown.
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
    // The allies that the server already had, so that an old one isn't taken for the new one. If they are unknown,
    // the list is empty, because hardly anybody enters the same ally twice.
    recordsBefore: (!id && salvos) || [],
  });
};

export async function isRemovido(api: AvaApiClient, id: Codigo): Promise<boolean> {
  const {ok, data} = await api.getListAliadosProjetoDeVida();
  return ok && !data?.some(temId(id));
}
