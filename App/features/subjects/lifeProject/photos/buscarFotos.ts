/*
 * Loads the list of course photos and then, in parallel, the address of each picture.
 */
import type {AvaApiClient} from '@/api/ava/AvaApi';
import type {FotoPlanoDeEstudo} from '@/api/ava/projetoDeVida';
import type {MainApiClient} from '@/api/main/MainApi';
import {recordsOf} from '@/core/basics/recordsOf';
import type {LoadAnswer} from '@/core/basics/settle';

export interface Foto extends FotoPlanoDeEstudo {
  /** Missing if the picture's address couldn't be loaded. */
  linkFoto?: string;
}

export async function buscarFotos(
  {getInfoFotosProjetoDeVida}: AvaApiClient,
  {getLinkFotoProjetoDeVida}: MainApiClient,
): Promise<LoadAnswer<Foto[]>> {
  const {ok, data} = await getInfoFotosProjetoDeVida();
  if (!ok) return {ok};
  // An answer that isn't an array is read by the keys "1" and "2", and either may be missing.
  const fotos = recordsOf(Array.isArray(data) ? data : [data?.['1'], data?.['2']]);
  const comLink = fotos.map(async (foto): Promise<Foto> => {
    // A failed address costs only this photo its picture; the photo stays in the list and the
    // answer stays ok.
    const link = foto.NM_ARQUIVO ? await getLinkFotoProjetoDeVida(foto.NM_ARQUIVO) : undefined;
    return {...foto, linkFoto: link?.ok ? link.data : undefined};
  });
  return {ok, data: await Promise.all(comLink)};
}
