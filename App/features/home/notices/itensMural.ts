/*
 * Fetches the notice board's items from one of two sources and brings both into the shape of
 * `ItemMural`. A failed request is passed on as a bare `ok`, without data.
 */
import {recordsOf} from '@/core/basics/recordsOf';
import type {LoadAnswer} from '@/core/basics/settle';
import {escapeHtml} from '@/core/texts/escapeHtml';
import {muralAvisosService} from '@/shared/notices/MuralAvisosService';

export interface ItemMural {
  dsBanner?: string | null;
  /** The picture's address. */
  dsImagemApp?: string | null;
  dsLink?: string | null;
  /** HTML that is only shown if there is neither a picture nor a link. */
  dsMensagem?: string;
}

export type FonteMural = 'banners' | 'avisos';

async function buscarBanners(): Promise<LoadAnswer<ItemMural[]>> {
  const {ok, data} = await muralAvisosService().buscarNovoMuralAvisosCurso();
  if (!ok) return {ok};
  const banners = await Promise.all(
    (data ?? []).map(async ({dsImagemApp: hash, dsLink}) => {
      // In this answer `dsImagemApp` is a hash, which a second request turns into the picture. An
      // item without a hash, or whose picture fails, becomes an empty list and vanishes in `flat`,
      // while the others keep their order.
      const imagem = hash ? await muralAvisosService().buscarImagemPelaHash(hash) : undefined;
      return imagem?.ok && imagem.data ? [{dsImagemApp: imagem.data, dsLink}] : [];
    }),
  );
  return {ok, data: banners.flat()};
}

async function buscarAvisos(): Promise<LoadAnswer<ItemMural[]>> {
  const {ok, data} = await muralAvisosService().buscarMuralAvisosCurso();
  if (!ok) return {ok};
  // The title also serves as the message, which is shown as HTML, so it is escaped: "A & B"
  // becomes "A &amp; B".
  const avisos = recordsOf(data?.listData).map(({titulo, linkImagemApp, linkDirecionar}) => ({
    dsBanner: titulo,
    dsImagemApp: linkImagemApp,
    dsLink: linkDirecionar,
    dsMensagem: escapeHtml(titulo ?? ''),
  }));
  return {ok, data: avisos};
}

export const buscarItensMural = (fonte: FonteMural) =>
  fonte === 'banners' ? buscarBanners() : buscarAvisos();
