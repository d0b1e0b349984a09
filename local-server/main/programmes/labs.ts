/*
 * Lists the atlases, which are shared state, and the student's virtual lab experiments, which
 * start empty. Links are completed with the request's origin only when an answer is built.
 */
import type {AtlasLaboratorio, ExperimentoLabVirtual} from '../../../App/api/main/ambiente/cursoTypes.ts';
import type {Answers} from '../../call.ts';
import {settings} from '../../settings.ts';
import {sharedState, state} from '../../state.ts';

/**
 * The title sits in a different field in each entry, `nmAtlas`, `dsTitulo` or `nome`, and only the
 * first has an image.
 */
export const atlas = sharedState<AtlasLaboratorio[]>('atlas', () => [
  {
    idAtlas: 1,
    nmAtlas: 'Atlas de Anatomia',
    permissao: {nmPermissao: 'PERMISSAO_ATLAS_ANATOMIA'},
    dsImagem: 'atlas-anatomia.png',
    dsLinkAtlas: `${settings.livroDigitalURL}/atlas-anatomia/`,
  },
  {
    idAtlas: 2,
    dsTitulo: 'Atlas de Histologia',
    permissao: {nmPermissao: 'PERMISSAO_ATLAS_HISTOLOGIA'},
    dsLinkAtlas: `${settings.livroDigitalURL}/atlas-histologia/`,
  },
  {
    idAtlas: 3,
    nome: 'Atlas de Zoologia',
    permissao: {nmPermissao: 'PERMISSAO_ATLAS_ZOOLOGIA'},
    dsLinkAtlas: `${settings.livroDigitalURL}/atlas-zoologia/`,
  },
]);

export const experimentos = state<ExperimentoLabVirtual[]>('experimentos', () => []);

export default {
  // Works on copies, as writing to the shared entries would add the origin again on each request.
  // An absent link stays absent.
  getLaboratoriosAtlas: ({shared, origin}) =>
    shared(atlas).map(one => ({...one, dsLinkAtlas: one.dsLinkAtlas && origin + one.dsLinkAtlas})),
  getLaboratoriosAtlasImagem: ({origin, params}) =>
    `${origin}${settings.baseNorvelStatic}/img/laboratorios/atlas/${params.dsImagem}`,
  getLaboratoriosLabVirtual: ({of}) => of(experimentos),
} satisfies Answers<'MainApi'>;
