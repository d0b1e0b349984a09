/*
 * Decides which documents a student is offered and where each one is issued. The table holds one
 * row per document, with functions that compute the page and options from a Solicitante;
 * catalogoDe filters the rows by profile, runs these functions and drops certificates that have
 * nothing to choose. The resulting Declaracao goes to the cards, and its campos, separador and
 * brancos steer camposDe and nomeDoArquivo when the document is issued. Nothing here loads data or
 * reads the clock, so the same student data gives the same list.
 */
import type {CertificadoParcialAnterior} from '@/api/main/lyceum/conclusaoTypes';
import {type Address, path, raw} from '@/core/http/path';
import {type Perfil, perfilEnum} from '@/core/profile/perfilEnum';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {anos, type Campo, eixos, type Opcao, type ParcialAtual, series, seriesAnteriores} from './opcoes';

const sistemas = raw(EnvironmentConfig.sistemasDrovenalia);
const sistemasEad = raw(EnvironmentConfig.baseSistemasEadDocumentosURL);
/**
 * Most pages hang from this base. The Certificados page starts from sistemas directly, and
 * document -6 from the second base.
 */
const documentos = path`${sistemas}/lyceump/aonline/documentos`;

/**
 * Everything the rows may depend on. The year is passed in, which lets a test fix it.
 */
export interface Solicitante {
  perfil: string;
  cdUsuario: string;
  cpf: string;
  cdUnidadeEnsino: string;
  cdCurso: string;
  ano: number;
  parciais: readonly ParcialAtual[];
  parciaisAnteriores: readonly CertificadoParcialAnterior[];
}

interface Documento {
  /**
   * Identifies the document in the screen's keys, choices and busy state, so it must be unique
   * within one student's list. Id 3 occurs twice in the table, but its rows have opposite values
   * of `para` and never meet.
   */
  documentoId: number;
  documento: string;
  /** In the order that the document's page expects. Without them the document opens in the browser. */
  campos?: Campo[];
  /** Stands in the file's name between the chosen option and the title. */
  separador?: string;
  /** The spaces in the title that become "_" in the file's name, by default only the first one. */
  brancos?: RegExp;
}

interface Linha extends Documento {
  /** "presencial" means the profile `alunoPresencial`, "outros" all other profiles. */
  para?: 'presencial' | 'outros';
  /**
   * Runs for each student, after the filter by profile.
   */
  pagina: (solicitante: Solicitante) => Address;
  opcoes?: (solicitante: Solicitante) => Opcao[];
  /**
   * Hides the document when it has no options. Without this flag an empty list means that the
   * document needs no choice.
   */
  flExigeOpcoes?: boolean;
}

/**
 * A row worked out for one student: the link is final text and opcoes is never missing, only
 * empty.
 */
export interface Declaracao extends Documento {
  link: string;
  opcoes: Opcao[];
}

/**
 * The g flag makes replace change all spaces. Sharing the object carries no state between calls,
 * since replace starts a global pattern from the beginning.
 */
const TODOS = / /g;
const POR_ANO: Campo[] = ['vAluno', 'vUnidade', 'ano', 'vToken'];
/**
 * Both kinds of partial certificate send these. For the current course, the option sets just
 * serieAluno and the rest comes from the student's data; for an earlier one, the option sets
 * course and curriculum as well.
 */
const PARCIAL: Campo[] = ['vAluno', 'serieAluno', 'cursoAluno', 'curriculoAluno'];

/**
 * Compares the whole name: 'aluno mestrado - presencial' and 'aluno doutorado - presencial' count
 * as "outros".
 */
const ehPresencial = ({perfil}: Solicitante) => perfil === perfilEnum.alunoPresencial;

/**
 * Page and options of the enrolment declaration. The Record type makes the compiler ask for an
 * entry when a profile is added. eixos(5) yields the codes 51 to 54, eixos(7) 71 to 74, and
 * eixos(9) 91 to 94.
 */
const matricula: Record<Perfil, {pagina: string; opcoes?: Opcao[]}> = {
  aluno: {pagina: 'geraDeclaracaoEAD.php', opcoes: eixos(5)},
  'aluno - ead': {pagina: 'geraDeclaracaoEAD.php'},
  'aluno - hibrido': {pagina: 'geraDeclaracaoEAD.php'},
  'aluno - pos hibrido': {pagina: 'geraDeclaracaoEAD.php'},
  'aluno - curso prof': {pagina: 'geraDeclaracaoEAD_PRO.php', opcoes: eixos(7)},
  'aluno - curso tec': {pagina: 'geraDeclaracaoEAD_TEC.php', opcoes: eixos(9)},
  'aluno - presencial': {pagina: 'geraDeclaracao.php'},
  'aluno mestrado - presencial': {pagina: 'geraDeclaracao.php'},
  'aluno-pos-ead': {pagina: 'geraDeclaracao.php'},
  'aluno doutorado - presencial': {pagina: 'geraDeclaracaoDoutorado.php'},
};
/**
 * The profile arrives as free text, so the cast proves nothing. An unknown or empty one falls back
 * to the row of 'aluno', with its four options.
 */
const matriculaDe = ({perfil}: Solicitante) => matricula[perfil as Perfil] ?? matricula.aluno;

/** In the order of the screen. */
const tabela: Linha[] = [
  {
    documentoId: 1,
    documento: 'Declaração de Matrícula',
    pagina: solicitante => path`${documentos}/${matriculaDe(solicitante).pagina}`,
    // Uses the same lookup as the page, so both follow the same profile, the fallback included.
    opcoes: solicitante => matriculaDe(solicitante).opcoes ?? [],
    campos: ['vAluno', 'vAno', 'vToken', 'vSemestre'],
    separador: '-',
  },
  {
    documentoId: 2,
    documento: 'Certificados',
    // No campos here, so this link opens in the browser and must itself carry the student's data.
    pagina: ({cpf, cdUsuario}) =>
      path`${sistemas}/certificados/validaLoginLyceum.php?cpf=${cpf}&vAluno=${cdUsuario}`,
  },
  {
    documentoId: 4,
    documento: 'Declaração de Quitação de Débitos',
    pagina: () => path`${documentos}/declaracaoquitacao/imprimeDeclaracaoQuitacao.php`,
    // For 2026 this offers 2025 and 2024, not the current year.
    opcoes: ({ano}) => anos(ano, 1, 2),
    campos: POR_ANO,
    separador: '_',
    brancos: TODOS,
  },
  {
    para: 'presencial',
    documentoId: 3,
    documento: 'Declaração de Rendimentos Pagos (Imposto de Renda)',
    pagina: () => path`${documentos}/GeraDeclaracaoRendimentos.php`,
    opcoes: ({ano}) => anos(ano, 1, 2, 3),
    campos: POR_ANO,
    separador: '_',
    brancos: TODOS,
  },
  {
    para: 'presencial',
    documentoId: 5,
    documento: 'Declaração de Estágio',
    // These values travel twice, in the address and again as form fields.
    pagina: ({cdUnidadeEnsino, cdUsuario}) =>
      path`${documentos}/geraDeclaracaoEstagio.php?vUnidade=${cdUnidadeEnsino}&vAluno=${cdUsuario}`,
    campos: ['vAluno', 'vUnidade'],
  },
  {
    para: 'presencial',
    documentoId: 6,
    documento: 'Declaração de Matrícula para o Passe do Estudante',
    pagina: ({cdCurso, cdUsuario}) =>
      path`${documentos}/geraDeclaracaoPasseEstudante.php?cursoAluno=${cdCurso}&vAluno=${cdUsuario}`,
    campos: ['vAluno', 'cursoAluno'],
    brancos: TODOS,
  },
  {
    para: 'outros',
    documentoId: -6,
    documento: 'Declaração de Matrícula para o Passe do Estudante',
    // Has the same title as document 6 and therefore the same file name. The values of `para` keep
    // the two out of one list.
    pagina: () => path`${sistemasEad}/declaracao_matricula/declaracao.php`,
    campos: ['vAluno', 'cpf', 'vUnidade', 'vToken'],
    brancos: TODOS,
  },
  {
    para: 'outros',
    documentoId: 3,
    documento: 'Declaração de Rendimentos Pagos',
    pagina: () => path`${documentos}/GeraDeclaracaoRendimentos.php`,
    // Zero years back includes the current one: 2026, 2025 and 2024. The row for "presencial"
    // starts a year earlier.
    opcoes: ({ano}) => anos(ano, 0, 1, 2),
    campos: POR_ANO,
    separador: '_',
    brancos: TODOS,
  },
  {
    documentoId: 7,
    documento: 'Certificado Parcial',
    pagina: () => path`${documentos}/certificadoParcial.php`,
    opcoes: ({parciais}) => series(parciais),
    flExigeOpcoes: true,
    campos: PARCIAL,
    separador: '_',
  },
  {
    documentoId: 8,
    documento: 'Certificados Parciais Anteriores',
    pagina: ({cdUsuario}) => path`${documentos}/certificadoParcial.php?vAluno=${cdUsuario}`,
    opcoes: ({parciaisAnteriores}) => seriesAnteriores(parciaisAnteriores),
    flExigeOpcoes: true,
    campos: PARCIAL,
    separador: '_',
  },
];

/**
 * A row without `para` passes for everyone; otherwise both sides of the comparison must agree. For
 * the profile 'aluno - ead', ehPresencial is false, so "outros" gives false === false and stays,
 * while "presencial" is dropped. Options have to be computed before the second filter, which looks
 * at how many there are.
 */
export const catalogoDe = (solicitante: Solicitante): Declaracao[] =>
  tabela
    .filter(({para}) => !para || (para === 'presencial') === ehPresencial(solicitante))
    .map(linha => ({
      ...linha,
      link: String(linha.pagina(solicitante)),
      opcoes: linha.opcoes?.(solicitante) ?? [],
    }))
    .filter(({flExigeOpcoes, opcoes}) => !flExigeOpcoes || opcoes.length > 0);
