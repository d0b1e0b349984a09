import type {AvaApiClient} from '@/api/ava/AvaApi';
import type {AliadoPlanoDeEstudo} from '@/api/ava/projetoDeVida';
import type {Codigo} from '@/api/types';
import {ifLoaded} from '@/core/http/ifLoaded';
import {sendOnce} from '@/core/http/sendOnce';
import {isSameId} from '@/core/texts/isSameId';
import {mesmosDados} from './formularioDoAliado';

const temId = (id: Codigo | null | undefined) => (aliado?: AliadoPlanoDeEstudo) =>
  isSameId(aliado?.ID_PLANO_DE_ESTUDO_ALIADOS, id);

/** `salvos` are the allies that the server already had, undefined if unknown. */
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
    // If the saved allies are unknown, they count as none, because hardly anybody enters the same ally twice.
    recordsBefore: (!id && salvos) || [],
  });
};

/** A removal whose answer got lost may still have succeeded. */
export async function isRemovido(api: AvaApiClient, id: Codigo): Promise<boolean> {
  const {ok, data} = await api.getListAliadosProjetoDeVida();
  return ok && !data?.some(temId(id));
}
