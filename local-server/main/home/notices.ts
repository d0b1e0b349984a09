import type {Banner} from '../../../App/api/main/ambiente/inicioTypes.ts';
import {outsideOf} from '../../../App/core/settings/localSettings.ts';
import type {Answers} from '../../call.ts';
import {sharedState} from '../../state.ts';

/**
 * The banners of the home page. A link that begins with "/" leads to this server, which the app takes for the
 * university's website. A link that begins with "outside:" also leads to this server, but under another host name, so
 * that the app takes it for another company's website.
 */
export const banners = sharedState<Banner[]>('banners', () => [
  {dsImagemApp: 'semana-academica.png', dsLink: 'outside:/site/semana-academica'},
  {dsImagemApp: 'renovacao-matricula.png', dsLink: '/portal/#!/matricula'},
  {dsImagemApp: 'biblioteca-digital.png', dsLink: null},
]);

/** The notices that the home page shows if the switch `BANNER` is off. */
export const muralPaginaInicial = sharedState('muralPaginaInicial', () => [
  {
    idMensagem: 1,
    titulo: 'Bem-vindos, calouros!',
    linkImagem: '/files/mural/calouros-web.png',
    linkImagemApp: '/files/mural/calouros.png',
    linkDirecionar: 'outside:/site/calouros',
  },
]);

/** The notices of the subjects, by the subject's short name. "*" stands for all subjects that aren't listed. */
export const muralDisciplina = sharedState<Record<string, string[]>>('muralDisciplina', () => ({
  '*': ['<p><img src="/files/mural/avisos-da-disciplina.png" /></p>'],
}));

function full(origin: string, link: string | null = null): string | null {
  if (!link) return null;
  if (link.startsWith('/')) return origin + link;
  return link.replace(/^outside:/, outsideOf(origin));
}

export default {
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
