/*
 * Holds the student's subjects and answers the calls that list them or look one up. `disciplina`
 * fills in a complete record from a code and a name, and the initial list is built with it, so an
 * entry states only what differs. Dates and terms are counted back from the student's `world`
 * clock, which keeps the current subjects current whatever the date. The handlers return state as
 * it is, except the lookup by short name, which adds class and course data.
 */
import {answer, type Answers} from '../../call.ts';
import type {Aluno} from '../../pessoa.ts';
import {state} from '../../state.ts';

/**
 * One subject as sent to the app. `cdShortname` identifies one offering and is what other handlers
 * compare with; `cdDisciplina` is the shorter subject code.
 */
export interface Disciplina {
  idDisciplina: number;
  cdShortname: string;
  nmDisciplina: string;
  dsDisciplina: string;
  cdDisciplina: string;
  flAtivo: boolean;
  flCurricular: boolean;
  tpMatricula: string;
  tpDetalhe: string;
  /**
   * Null, like `semestre` and `dhLiberar`, for a subject that belongs to no term.
   */
  ano: number | null;
  semestre: number | null;
  /** In milliseconds since 1970. */
  dhLiberar: number | null;
  flDigital: boolean;
  /**
   * The path is null for a subject without a template, but the object around it is always there.
   */
  idDisciplinaTemplate: {dsCaminhoTemplate: string | null};
}

/**
 * Handlers for classes, materials and teachers compare with this code and answer with empty lists.
 */
export const SEM_CONTEUDO = 'AMBVIR_51_2026';

const DAY = 86_400_000;
/**
 * Terms are numbered in one row, two to a year, so that subtraction crosses years by itself. March
 * 2026 is 2026 * 2 + 0 = 4052; one term back is 4051, which halves to 2025 with remainder 1, so
 * the second term of 2025.
 */
const termsAgo = (now: number, terms: number) => {
  const date = new Date(now);
  const term = date.getFullYear() * 2 + (date.getMonth() < 6 ? 0 : 1) - terms;
  return {ano: Math.floor(term / 2), semestre: (term % 2) + 1};
};

/** `termos` counts back from the current term. */
export function disciplina(
  {world}: Pick<Aluno, 'world'>,
  cdShortname: string,
  nmDisciplina: string,
  more: Partial<Disciplina> & {termos?: number} = {},
): Disciplina {
  // `termos` is taken out here because it steers the defaults and is no field of the record.
  const {termos = 0, ...rest} = more;
  // `rest` is spread last, so each default can be replaced, even by null. A term counts as 182
  // days: a current subject opened 20 days ago, one from the previous term 202 days ago.
  // `cdDisciplina` is the part before the first underscore, CALC1 for CALC1_51_2026.
  return {
    idDisciplina: world.nextId(),
    cdShortname,
    nmDisciplina,
    dsDisciplina: nmDisciplina.toUpperCase(),
    cdDisciplina: cdShortname.split('_')[0],
    flAtivo: true,
    flCurricular: true,
    tpMatricula: termos ? 'HISTÓRICO' : 'MATRICULADO',
    tpDetalhe: termos ? 'histórico' : 'curricular',
    ...termsAgo(world.now(), termos),
    dhLiberar: world.now() - (20 + termos * 182) * DAY,
    flDigital: false,
    idDisciplinaTemplate: {dsCaminhoTemplate: 'template-1'},
    ...rest,
  };
}

/**
 * The module number appears only in the template path; the names and codes of these subjects
 * follow no common pattern.
 */
const projetoDeVida = (aluno: Aluno, modulo: number, cdShortname: string, nmDisciplina: string) =>
  disciplina(aluno, cdShortname, nmDisciplina, {
    flCurricular: false,
    idDisciplinaTemplate: {dsCaminhoTemplate: `template-vyra-projeto-de-vida-${modulo}`},
  });

/**
 * The tracks at the end set `cdDisciplina` themselves, because the part before the underscore
 * would be TP for all three. TPRED and TPMAT are also the keys of their deadlines and answers.
 */
export const disciplinas = state<Disciplina[]>('disciplinas', aluno => [
  disciplina(aluno, 'CALC1_51_2026', 'CÁLCULO I'),
  disciplina(aluno, 'ALGPR_51_2026', 'ALGORITMOS E PROGRAMAÇÃO', {flDigital: true}),
  disciplina(aluno, 'BDADO_51_2026', 'BANCO DE DADOS', {tpDetalhe: 'adaptação'}),
  disciplina(aluno, 'ENREQ_51_2026', 'ENGENHARIA DE REQUISITOS', {tpDetalhe: 'dependência'}),
  disciplina(aluno, 'FSCE_53_2025', 'FORMAÇÃO SOCIOCULTURAL E ÉTICA', {termos: 1}),
  disciplina(aluno, 'LOGIC_52_2025', 'LÓGICA MATEMÁTICA', {termos: 1}),
  disciplina(aluno, 'INTCP_51_2025', 'INTRODUÇÃO À COMPUTAÇÃO', {termos: 2}),
  disciplina(aluno, 'NIVMAT_MDL_51', 'NIVELAMENTO DE MATEMÁTICA', {
    flCurricular: false,
    idDisciplinaTemplate: {dsCaminhoTemplate: 'template-nivelamento-matematica'},
  }),
  disciplina(aluno, 'NIVINF_MDL_51', 'NIVELAMENTO DE INFORMÁTICA', {flCurricular: false}),
  disciplina(aluno, 'PALEST_51_2026', 'PALESTRAS DO CURSO', {flCurricular: false}),
  projetoDeVida(aluno, 51, 'PVIDA_51_2026', 'PROJETO DE VIDA'),
  projetoDeVida(aluno, 52, 'IDOPO_52_2026', 'IDENTIFICAÇÃO DE OPORTUNIDADES'),
  projetoDeVida(aluno, 53, 'PREPO_53_2026', 'PREPARAÇÃO PARA OPORTUNIDADES'),
  projetoDeVida(aluno, 54, 'OPRES_54_2026', 'OPORTUNIDADES E RESULTADOS'),
  disciplina(aluno, 'OFIRED_51_2026', 'OFICINA DE REDAÇÃO', {
    flCurricular: false,
    idDisciplinaTemplate: {dsCaminhoTemplate: 'template-presencial-2'},
  }),
  disciplina(aluno, 'EXTENS_51_2026', 'PROJETO DE EXTENSÃO', {
    flCurricular: false,
    idDisciplinaTemplate: {dsCaminhoTemplate: null},
  }),
  disciplina(aluno, SEM_CONTEUDO, 'AMBIENTAÇÃO VIRTUAL', {
    flCurricular: false,
    ano: null,
    semestre: null,
    dhLiberar: null,
  }),
  // Proficiency tracks, which are short online courses.
  disciplina(aluno, 'TP_EXCEL', 'EXCEL PARA O DIA A DIA', {flCurricular: false, cdDisciplina: 'TPEXC'}),
  disciplina(aluno, 'TP_REDACAO', 'REDAÇÃO ACADÊMICA', {flCurricular: false, cdDisciplina: 'TPRED'}),
  disciplina(aluno, 'TP_MATEMATICA', 'MATEMÁTICA BÁSICA', {flCurricular: false, cdDisciplina: 'TPMAT'}),
]);

/** The app recognises some of them by their names, and shows a banner on the home page. */
export const disciplinasNaoCurriculares = state<Disciplina[]>('disciplinasNaoCurriculares', () => []);

/** Those with `matricula` are being taken now. */
export const disciplinasPendentes = state<
  {disciplina: string; nome: string; serie_ideal: string; matricula?: string}[]
>('disciplinasPendentes', () => [
  {disciplina: 'ESTRD', nome: 'ESTRUTURA DE DADOS', serie_ideal: '3'},
  {disciplina: 'REDES', nome: 'REDES DE COMPUTADORES', serie_ideal: '4'},
  {disciplina: 'CALC1', nome: 'CÁLCULO I', serie_ideal: '1', matricula: '2026'},
]);

/**
 * Starts empty, as does the next list; each entry pairs a full subject with the type of its exam.
 */
export const disciplinasSub = state<{disciplina: Disciplina; tpProva: string}[]>('disciplinasSub', () => []);
export const disciplinasQualificacao = state<{disciplina: Disciplina; tpProva: string}[]>(
  'disciplinasQualificacao',
  () => [],
);
/** ["1"] if the student may use the libraries. */
export const bibliotecaAtiva = state<string[]>('bibliotecaAtiva', () => ['1']);

export default {
  listarDisciplinas: ({of}) => of(disciplinas),
  listarDisciplinaNaoCurricular: ({of}) => of(disciplinasNaoCurriculares),
  getDisciplinasPendentes: ({of}) => of(disciplinasPendentes),
  getDisciplinasSubProvasOnline: ({of}) => of(disciplinasSub),
  getDisciplinaDpEspecial: ({of}) => of(disciplinasQualificacao),
  getBibliotecaValidarUsuarioAtivo: ({of}) => of(bibliotecaAtiva),
  // Looks in both lists, the main one first, so that one wins if a short name is in both. A code
  // in neither is answered with 404.
  getDisciplinasByShortname: ({of, aluno, params}) => {
    const todas = [...of(disciplinas), ...of(disciplinasNaoCurriculares)];
    const found = todas.find(({cdShortname}) => cdShortname === params.cdShortname);
    if (!found) throw answer(404, {message: `${params.cdShortname} is no subject of this student`});
    // A student without a course falls back to an empty object, so that taking the fields out does
    // not throw.
    const {cdCurso, nmCurso} = aluno.curso ?? {};
    // A copy is extended, so the stored subject does not gain these fields.
    return {...found, cdTurma: `${cdCurso}-A`, idCurso: {id: cdCurso, idCurso: cdCurso, cdCurso, nmCurso}};
  },
} satisfies Answers<'MainApi'>;
