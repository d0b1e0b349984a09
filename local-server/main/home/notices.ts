/*
 * Serves the banners and notice boards of the home page and of the subject pages. The lists are
 * shared by all students and hold short links, which the handlers complete with the request's
 * origin. full does this for single links, while the HTML of subject notices is rewritten by a
 * text replacement.
 */
import type {Banner} from '../../../App/api/main/ambiente/inicioTypes.ts';
import {outsideOf} from '../../../App/core/settings/localSettings.ts';
import type {Answers} from '../../call.ts';
import {sharedState} from '../../state.ts';

/** "outside:" stands for the address of another company's website, which this server plays, too. */
export const banners = sharedState<Banner[]>('banners', () => [
  {dsImagemApp: 'semana-academica.png', dsLink: 'outside:/site/semana-academica'},
  {dsImagemApp: 'renovacao-matricula.png', dsLink: '/portal/#!/matricula'},
  {dsImagemApp: 'biblioteca-digital.png', dsLink: null},
]);

/** Shown if `servicos` has no entry `BANNER`. */
export const muralPaginaInicial = sharedState('muralPaginaInicial', () => [
  {
    idMensagem: 1,
    titulo: 'Bem-vindos, calouros!',
    linkImagem: '/files/mural/calouros-web.png',
    linkImagemApp: '/files/mural/calouros.png',
    linkDirecionar: 'outside:/site/calouros',
  },
]);

/** By the subject's short name. "*" stands for all subjects that aren't listed. */
export const muralDisciplina = sharedState<Record<string, string[]>>('muralDisciplina', () => ({
  '*': ['<p><img src="/files/mural/avisos-da-disciplina.png" /></p>'],
}));

/**
 * There are four cases. No link or an empty one gives null, a path gets the origin in front,
 * "outside:/site/calouros" gets the result of outsideOf in place of its prefix, and any other link
 * is returned unchanged.
 */
function full(origin: string, link: string | null = null): string | null {
  if (!link) return null;
  if (link.startsWith('/')) return origin + link;
  return link.replace(/^outside:/, outsideOf(origin));
}

export default {
  // The stored banners are copied, not changed, so the next request can complete the links with
  // another origin.
  getNovoMuralAvisosPaginaInicial: ({shared, origin}) =>
    shared(banners).map(banner => ({...banner, dsLink: full(origin, banner.dsLink)})),
  getMuralAvisosPaginaInicial: ({shared, origin}) => ({
    listData: shared(muralPaginaInicial).map(aviso => ({
      ...aviso,
      linkImagem: full(origin, aviso.linkImagem),
      linkImagemApp: full(origin, aviso.linkImagemApp),
      linkDirecionar: full(origin, aviso.linkDirecionar),
    })),
    currentPage: 1,
    lastPage: 1,
  }),
  getMuralAvisosBannerPaginaDisciplina: ({shared, origin, params, query}) => {
    const avisos = shared(muralDisciplina);
    // offset acts as the number of notices to return, counted from the first: 1 gives one notice,
    // and without the parameter the list is empty. A subject's own entry replaces "*" entirely,
    // even if it is an empty list. Only images whose src starts with a slash get the origin.
    return {
      listData: (avisos[params.cdShortname] ?? avisos['*'])
        .slice(0, Number(query.get('offset')))
        .map((dsMensagem, index) => ({
          id: index + 1,
          dsMensagem: dsMensagem.replace(/src="\//g, `src="${origin}/`),
        })),
      currentPage: 1,
      lastPage: 1,
    };
  },
} satisfies Answers<'MainApi'>;
