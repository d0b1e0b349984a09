import type {LoadAnswer} from '../../../core/hooks/settle';
import {registros} from '../../../core/http/registros';
import {escapeHtml} from '../../../core/texts/escapeHtml';
import {muralAvisosService} from '../../../shared/notices/MuralAvisosService';

/** A banner of the university, or a notice for the home page. */
export interface ItemMural {
  dsBanner?: string | null;
  /** The picture's address. */
  dsImagemApp?: string | null;
  dsLink?: string | null;
  /** HTML text, shown where there is neither a picture nor a link. */
  dsMensagem?: string;
}

export type FonteMural = 'banners' | 'avisos';

/** The active banners whose picture can be shown, each with the address of its own. */
async function buscarBanners(): Promise<LoadAnswer<ItemMural[]>> {
  const {ok, data} = await muralAvisosService().buscarNovoMuralAvisosCurso();
  if (!ok) return {ok};
  const banners = await Promise.all(
    (data ?? []).map(async ({dsImagemApp: hash, dsLink}) => {
      const imagem = hash ? await muralAvisosService().buscarImagemPelaHash(hash) : undefined;
      return imagem?.ok && imagem.data ? [{dsImagemApp: imagem.data, dsLink}] : [];
    }),
  );
  return {ok, data: banners.flat()};
}

async function buscarAvisos(): Promise<LoadAnswer<ItemMural[]>> {
  const {ok, data} = await muralAvisosService().buscarMuralAvisosCurso();
  if (!ok) return {ok};
  const avisos = registros(data?.listData).map(({titulo, linkImagemApp, linkDirecionar}) => ({
    dsBanner: titulo,
    dsImagemApp: linkImagemApp,
    dsLink: linkDirecionar,
    dsMensagem: escapeHtml(titulo ?? ''),
  }));
  return {ok, data: avisos};
}

export const buscarItensMural = (fonte: FonteMural) =>
  fonte === 'banners' ? buscarBanners() : buscarAvisos();
