/*
 * Serves the course catalogue and its prices. The nested unidades are the source: at load they are
 * flattened into nichos, which number the areas, and then into cursos, which the filters and
 * panels search. Prices and offers are shared state laid over computed defaults, so they can
 * change while the catalogue stays fixed. Course codes tie it together, and their prefix also
 * decides instalments, duration and testimonials.
 */
import type {
  CursoCaptacao,
  DepoimentoCurso,
  ModuloMatrizCurricular,
  PainelInformacoesCurso,
  PrecoCursoPolo,
} from '../../../App/api/gateway/captacaoTypes.ts';
import type {Answers, Call} from '../../call.ts';
import {hueOf} from '../../pictures.ts';
import {sharedState} from '../../state.ts';

/**
 * nichos maps the name of an area to its courses, as pairs of code and name.
 */
interface Unidade {
  idUnidadeEnsino: string;
  nmUnidadeEnsino: string;
  cdGrupoCurso: string;
  nichos: Record<string, [idCurso: string, nmCurso: string][]>;
}

/** The app has names of its own for all but the last one, and must show the server's name for that. */
const unidades: Unidade[] = [
  {
    idUnidadeEnsino: 'EAD-GRAD',
    nmUnidadeEnsino: 'Graduação EAD',
    cdGrupoCurso: 'EAD_GRAD',
    nichos: {
      'Gestão e Negócios': [
        ['EGRAD_ADM', 'Administração'],
        ['EGRAD_CIC', 'Ciências Contábeis'],
        ['EGRAD_MKT', 'Marketing'],
      ],
      Direito: [['EGRAD_SJN', 'Serviços Jurídicos, Notariais e de Registro']],
      Saúde: [
        ['EGRAD_NUT', 'Nutrição'],
        ['EGRAD_EFI', 'Educação Física'],
      ],
      Educação: [
        ['EGRAD_PED', 'Pedagogia'],
        ['EGRAD_LET', 'Letras - Português e Inglês'],
      ],
      Tecnologia: [
        ['EGRAD_ADS', 'Análise e Desenvolvimento de Sistemas'],
        ['EGRAD_ESW', 'Engenharia de Software'],
      ],
      Segurança: [['EGRAD_SEP', 'Segurança Pública']],
    },
  },
  {
    idUnidadeEnsino: 'EAD-PRO',
    nmUnidadeEnsino: 'Profissionalizante EAD',
    cdGrupoCurso: 'EAD_PRO',
    nichos: {
      'Criação e Imagem': [
        ['EPRO_FOT', 'Fotografia'],
        ['EPRO_DSG', 'Design de Interiores'],
      ],
      Gastronomia: [
        ['EPRO_CON', 'Confeitaria'],
        ['EPRO_PAO', 'Panificação'],
      ],
    },
  },
  {
    idUnidadeEnsino: 'EAD',
    nmUnidadeEnsino: 'Pós-graduação EAD',
    cdGrupoCurso: 'EAD_POS',
    nichos: {
      'Gestão Avançada': [
        ['EPOS_MBA', 'MBA em Gestão Estratégica de Pessoas'],
        ['EPOS_FIN', 'Finanças Corporativas'],
      ],
      'Educação Inclusiva': [['EPOS_PSI', 'Psicopedagogia Clínica e Institucional']],
    },
  },
  {
    idUnidadeEnsino: 'EAD-TEC',
    nmUnidadeEnsino: 'Técnico EAD',
    cdGrupoCurso: 'EAD_TEC',
    nichos: {
      'Administração e Serviços': [
        ['ETEC_ADM', 'Técnico em Administração'],
        ['ETEC_LOG', 'Técnico em Logística'],
        ['ETEC_RHU', 'Técnico em Recursos Humanos'],
      ],
      Informática: [['ETEC_INF', 'Técnico em Informática']],
    },
  },
  {
    idUnidadeEnsino: 'EAD-LIV',
    nmUnidadeEnsino: 'Cursos livres',
    cdGrupoCurso: 'EAD_LIV',
    nichos: {Idiomas: [['ELIV_LIB', 'Libras para o dia a dia']]},
  },
];

interface Nicho {
  idNicho: number;
  nmNicho: string;
}

/**
 * One flat list over all units, because the position in it becomes the area's number.
 */
const nichos = unidades.flatMap(({idUnidadeEnsino, nichos: areas}) =>
  Object.keys(areas).map(nmNicho => ({idUnidadeEnsino, nmNicho})),
);
/**
 * Numbers run on across units: EAD-GRAD has 1 to 6 and EAD-PRO has 7 and 8. The index must come
 * from the full list; filtering first would start each unit at 1 again. Inserting an area shifts
 * the numbers after it. An unknown unit gives an empty list.
 */
const nichosDe = (unidade: string): Nicho[] =>
  nichos.flatMap(({idUnidadeEnsino, nmNicho}, index) =>
    idUnidadeEnsino === unidade ? [{idNicho: index + 1, nmNicho}] : [],
  );

/**
 * The area's number is required here because filtrarPorNichos compares it.
 */
export interface CursoOferecido extends CursoCaptacao {
  idNicho: number;
}

/**
 * Runs at load and calls nichosDe, so it must stay below nichos. Areas come from the same unit, so
 * areas[nmNicho] is always there.
 */
export const cursos: CursoOferecido[] = unidades.flatMap(({idUnidadeEnsino, cdGrupoCurso, nichos: areas}) =>
  nichosDe(idUnidadeEnsino).flatMap(({idNicho, nmNicho}) =>
    areas[nmNicho].map(([idCurso, nmCurso]) => ({
      idCurso,
      nmCurso,
      idUnidadeEnsino,
      cdGrupoCurso,
      dsModalidade: cdGrupoCurso,
      nmNicho,
      idNicho,
    })),
  ),
);

/** Replaces the usual price. null means that the course has none. */
export const precos = sharedState<Record<string, Partial<PrecoCursoPolo> | null>>('precos', () => ({
  EGRAD_SEP: null,
  EPRO_FOT: {vlPrimeira: 0},
}));
/**
 * Keyed by course code, and merged with the price by getCursoDoPolo. A course without an entry has
 * no offer; one with an entry may have a percentage or a text.
 */
export const ofertas = sharedState<Record<string, {percentualBolsa?: number; dsPreco?: string}>>(
  'ofertas',
  () => ({
    EGRAD_ADM: {percentualBolsa: 15},
    EGRAD_NUT: {percentualBolsa: 12.12},
    EPOS_MBA: {dsPreco: 'Campanha de inverno: matrícula sem taxa'},
  }),
);

/**
 * Gives the usual price with the course's own values on top, or undefined if the course has none.
 * The code comes from the path, or else from the query.
 */
const preco = ({shared, params, query}: Call): PrecoCursoPolo | undefined => {
  const idCurso = params.idCurso ?? query.get('idCurso');
  const especial = shared(precos)[idCurso];
  // Only null means no price. undefined means that there is no entry, and the usual price applies.
  if (especial === null) return undefined;
  // The last digit of hueOf picks a step of 10: a hue of 37 gives 149.9 + 7 * 10 = 219.9, and
  // vlDemaisBruto is then 439.8, which fits the 50% below.
  const vlDemais = 149.9 + (hueOf(idCurso) % 10) * 10;
  // especial is spread last, so the 0 of EPRO_FOT replaces 59. An entry that sets vlDemais does
  // not change vlDemaisBruto, which is worked out before.
  return {
    vlPrimeira: 59,
    vlDemais,
    vlDemaisBruto: vlDemais * 2,
    cdMoeda: 'R$',
    nrParcela: idCurso.startsWith('EGRAD') ? 48 : 18,
    percentualBolsa: 50,
    ...especial,
  };
};

/**
 * Builds the panel from the course alone. The picture links start with the origin of the call, so
 * they lead back to the address the app used.
 */
function painel({idCurso, nmCurso, cdGrupoCurso}: CursoOferecido, {origin}: Call): PainelInformacoesCurso {
  const figura = (nome: string) => `${origin}/inscricoes/figuras/${encodeURIComponent(nome)}`;
  return {
    idPainelInformacaoCurso: hueOf(idCurso),
    cdCurso: idCurso,
    nmCurso,
    cdGrupoCurso,
    dsModalidade: cdGrupoCurso,
    lkImagemDestaque: figura(`${idCurso}.png`),
    lkIconDestaque01: figura('diploma.svg'),
    lkIconDestaque02: figura('relogio.svg'),
    lkIconDestaque03: figura('selo.png'),
    lkVideoCurso01: 'https://www.youtube.com/watch?v=dQ6r2oJk0aE&t=10',
    lkVideoCurso02: 'https://youtu.be/dQ6r2oJk0aE',
    dsSobreCurso: `<p>O curso de <b>${nmCurso}</b> une teoria e prática desde o primeiro módulo.</p>`,
    dsMercadoTrabalho: '<p>Empresas, órgãos públicos e negócios próprios procuram quem se forma aqui.</p>',
    dsComoEstudarDrovenalia:
      '<p>Você estuda onde e quando quiser e encontra a turma no polo para as avaliações.</p>',
    dsDuracao: idCurso.startsWith('EGRAD') ? '4 anos' : '18 meses',
    flAtivo: true,
  };
}

/** The app sends either "EGRAD_" or "contains(EGRAD_)". */
const filtro = (query: URLSearchParams, nome: string) =>
  /^(?:\w+\()?(.*?)\)?$/.exec(query.get(nome) ?? '')?.[1] ?? '';
/**
 * NFD splits "ç" into "c" and a mark, and the marks are then removed: "Educação Física" becomes
 * "educacao fisica".
 */
const semAcento = (texto: string) => texto.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();
/** The app writes the code with underscores or with hyphens. */
const unidade = (codigo: string) => codigo.replaceAll('_', '-');

export default {
  getTipoCurso: () => ({
    content: unidades.map(({idUnidadeEnsino, nmUnidadeEnsino}) => ({idUnidadeEnsino, nmUnidadeEnsino})),
  }),
  getNichosEUnidadeDeEnsino: () =>
    unidades.map(({idUnidadeEnsino, nmUnidadeEnsino}) => ({
      unidadeEnsino: {idUnidadeEnsino, nmUnidadeEnsino},
      nichos: nichosDe(idUnidadeEnsino),
    })),
  // EAD_GRAD in the path becomes EAD-GRAD, the form of the unit codes.
  getNichosConformeUnidadeEnsino: ({params}) => nichosDe(unidade(params.unidade)),
  // A course must pass all four filters, and a filter that was not sent lets everything through.
  // Several areas or units widen the choice, as one match is enough.
  filtrarPorNichos: ({query}) => {
    const areas = query.getAll('nicho.idNicho');
    // Units are compared whole, not by part: EAD is a unit itself and also the start of the other
    // codes.
    const tipos = query.getAll('nicho.unidadeEnsino.idUnidadeEnsino').map(unidade);
    // The name is compared without accents and case, so contains(gestao) finds "MBA em Gestão
    // Estratégica de Pessoas". The group is compared as sent.
    const [nome, grupo] = [semAcento(filtro(query, 'nmCurso')), filtro(query, 'cdGrupoCurso')];
    return cursos.filter(
      curso =>
        (!areas.length || areas.includes(String(curso.idNicho))) &&
        (!tipos.length || tipos.includes(String(curso.idUnidadeEnsino))) &&
        semAcento(curso.nmCurso).includes(nome) &&
        curso.cdGrupoCurso?.includes(grupo),
    );
  },
  // Needs the complete code; a prefix such as EGRAD_ gives an empty list here.
  getPainelInformacoesCurso: call =>
    cursos.filter(({idCurso}) => idCurso === filtro(call.query, 'cdCurso')).map(curso => painel(curso, call)),
  // Accepts part of a code: EGRAD_ finds the eleven undergraduate courses. The cut to size comes
  // after the filter; without either parameter, 20 of the 23 courses are returned.
  getPainelInformacoesCursoPage: call => ({
    content: cursos
      .filter(({idCurso}) => idCurso.includes(filtro(call.query, 'cdCurso')))
      .slice(0, Number(call.query.get('size') ?? 20))
      .map(curso => painel(curso, call)),
  }),
  getPainelInformacoesCursoCoordenador: () => [{nmCoordenador: 'Profa. Dra. Helena Prado Vasconcelos'}],
  // Undergraduate courses have two testimonials, the second without a dsPolo; other courses have
  // none.
  getPainelInformacoesCursoDepoimentos: ({query}): DepoimentoCurso[] =>
    filtro(query, 'cdCurso').startsWith('EGRAD')
      ? [
          {
            dsDepoimento: 'Estudo à noite, depois do trabalho, e os tutores respondem no mesmo dia.',
            nmAluno: 'Joana Ribeiro',
            dsPolo: 'MARINGÁ - PR',
          },
          {dsDepoimento: 'O material é claro e dá para ler no ônibus.', nmAluno: 'Caio Menezes'},
        ]
      : [],
  // The modules come as 10, 2, 1, so the app has to sort them, and by number: as texts, 10 would
  // come before 2. ELIV_LIB shows the case of an empty curriculum.
  getCaptacaoMatrizCurricular: ({query}): ModuloMatrizCurricular[] =>
    query.get('idCurso') === 'ELIV_LIB'
      ? []
      : [10, 2, 1].map(nrSerieIdeal => ({
          nrSerieIdeal,
          disciplinas: ['Fundamentos', 'Prática orientada', 'Projeto'].map(nome => ({
            nmDisciplina: `${nome} ${nrSerieIdeal}`,
          })),
        })),
  getCursos: () => cursos,
  // Joins the offer with two fields of the price. For a course without a price, such as EGRAD_SEP,
  // both fields are undefined; without an offer, the spread adds nothing.
  getCursoDoPolo: call => {
    const {vlDemais, nrParcela} = preco(call) ?? {};
    return {...call.shared(ofertas)[call.query.get('idCurso') ?? ''], vlDemais, nrParcela};
  },
  // A list of one price, or an empty list for a course that has none.
  getPrecoCursoPolo: call => [preco(call)].filter(valor => valor !== undefined),
} satisfies Answers<'GatewayApi'>;
