import type {CertificadoParcialAnterior} from '@/api/main/lyceum/conclusaoTypes';
import {type Address, path, raw} from '@/core/http/path';
import {type Perfil, perfilEnum} from '@/core/profile/perfilEnum';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {anos, type Campo, eixos, type Opcao, type ParcialAtual, series, seriesAnteriores} from './opcoes';

const sistemas = raw(EnvironmentConfig.sistemasDrovenalia);
const sistemasEad = raw(EnvironmentConfig.baseSistemasEadDocumentosURL);
const documentos = path`${sistemas}/lyceump/aonline/documentos`;

/** The student who requests a document, with the data that the documents' pages need. */
export interface Solicitante {
  perfil: string;
  cdUsuario: string;
  cpf: string;
  cdUnidadeEnsino: string;
  /** The code of the student's first course, or "" if there is none. */
  cdCurso: string;
  ano: number;
  /** The partial certificates of the current course. Those of earlier courses are in `parciaisAnteriores`. */
  parciais: readonly ParcialAtual[];
  parciaisAnteriores: readonly CertificadoParcialAnterior[];
}

interface Documento {
  documentoId: number;
  documento: string;
  /**
   * The names of the form fields that the document's page expects, in the page's order. A document without them opens
   * in the browser.
   */
  campos?: Campo[];
  /**
   * A part of the saved file's name, such as "-". It stands between the option that the student has chosen and the
   * document's title.
   */
  separador?: string;
  /** The spaces in the title that become "_" in the file's name. By default only the first one. */
  brancos?: RegExp;
}

interface Linha extends Documento {
  /**
   * Who can get the document: only students on campus ("presencial") or only the others ("outros"). By default
   * everybody.
   */
  para?: 'presencial' | 'outros';
  pagina: (solicitante: Solicitante) => Address;
  opcoes?: (solicitante: Solicitante) => Opcao[];
  /** Whether the document is hidden if there are no options to choose from. */
  flExigeOpcoes?: boolean;
}

export interface Declaracao extends Documento {
  link: string;
  /** The options to choose from, such as years. Empty if the student needs to choose nothing. */
  opcoes: Opcao[];
}

const TODOS = / /g;
const POR_ANO: Campo[] = ['vAluno', 'vUnidade', 'ano', 'vToken'];
const PARCIAL: Campo[] = ['vAluno', 'serieAluno', 'cursoAluno', 'curriculoAluno'];

const ehPresencial = ({perfil}: Solicitante) => perfil === perfilEnum.alunoPresencial;

/**
 * The enrolment declaration for each kind of student: `pagina` is the web page that issues it, and `opcoes` are the
 * academic terms ("eixos") for which the student can request it.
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
const matriculaDe = ({perfil}: Solicitante) => matricula[perfil as Perfil] ?? matricula.aluno;

/** All documents that the legacy systems issue, in the order of the screen. */
const tabela: Linha[] = [
  {
    documentoId: 1,
    documento: 'Declaração de Matrícula',
    pagina: solicitante => path`${documentos}/${matriculaDe(solicitante).pagina}`,
    opcoes: solicitante => matriculaDe(solicitante).opcoes ?? [],
    campos: ['vAluno', 'vAno', 'vToken', 'vSemestre'],
    separador: '-',
  },
  {
    documentoId: 2,
    documento: 'Certificados',
    pagina: ({cpf, cdUsuario}) =>
      path`${sistemas}/certificados/validaLoginLyceum.php?cpf=${cpf}&vAluno=${cdUsuario}`,
  },
  {
    documentoId: 4,
    documento: 'Declaração de Quitação de Débitos',
    pagina: () => path`${documentos}/declaracaoquitacao/imprimeDeclaracaoQuitacao.php`,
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
    pagina: () => path`${sistemasEad}/declaracao_matricula/declaracao.php`,
    campos: ['vAluno', 'cpf', 'vUnidade', 'vToken'],
    brancos: TODOS,
  },
  {
    para: 'outros',
    documentoId: 3,
    documento: 'Declaração de Rendimentos Pagos',
    pagina: () => path`${documentos}/GeraDeclaracaoRendimentos.php`,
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

/** The documents that this student can request. */
export const catalogoDe = (solicitante: Solicitante): Declaracao[] =>
  tabela
    .filter(({para}) => !para || (para === 'presencial') === ehPresencial(solicitante))
    .map(linha => ({
      ...linha,
      link: String(linha.pagina(solicitante)),
      opcoes: linha.opcoes?.(solicitante) ?? [],
    }))
    .filter(({flExigeOpcoes, opcoes}) => !flExigeOpcoes || opcoes.length > 0);
