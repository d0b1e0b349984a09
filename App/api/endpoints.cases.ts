/**
 * Supplies what `endpoints.test.ts` can't work out from the endpoint table: which methods take one
 * record instead of separate values, and which need arguments or expectations of their own. The
 * test looks in `calls` first and in `takesRecord` only if there is no entry. `BODY` is both the
 * argument sent and the JSON expected at the server, with an accented letter so that a wrong
 * encoding shows.
 */
export const BODY = {nome: 'José', ativo: true};

/** "AvaApi." stands before a method whose name another client has, too. */
export const takesRecord = new Set([
  'buscaCurriculoCurso',
  'buscaDadosCurso',
  'comboDisciplina',
  'comboMediador',
  'comboModulo',
  'countCalendarioEncerrados',
  'countCalendarioHoje',
  'countCalendarioProximos',
  'deletarRespostaQuestaoAnexo',
  'deleteAmbientacaoPresencialAgendar',
  'deleteAnexoResposta',
  'deleteForumResposta',
  'deleteFotoProjetoDeVida',
  'deleteRespostaCurtida',
  'deleteRespostaMarcado',
  'finalizarQuestionario',
  'findCentralAnexo',
  'getAlterarImagemFotoPerfil',
  'getArquivoDownloadLink',
  'getAulasConceituais',
  'getAulasEPalestras',
  'getConteudoUrl',
  'getControleServicoByName',
  'getControleServicoByPlataforma',
  'getCountAulasEstruturadas',
  'getDadosCertificadoParcialAnterior',
  'getDownloadMensagemAnexoLink',
  'getForumAnexoLink',
  'getForumDiscussoes',
  'getForumDiscussoesMarcadas',
  'getForumList',
  'getForumMinhasParticipacoes',
  'getForumRespostaAnexoLink',
  'getFrequenciaPresencial',
  'AvaApi.getLinhaDigitavel',
  'getLinhaDigitavelBoleto',
  'getLinkArquivoRetorno',
  'getListAulasEstruturadas',
  'getMaterialDeEstudo',
  'getMensagemAnexo',
  'getMensagemAnexoByIdAndNm',
  'getPlanoEnsinoBibliografiaComum',
  'getPlanoEnsinoBibliografiaEspecifico',
  'getPlanoEnsinoCoordenacaoCurso',
  'getPlanoEnsinoDiretorCurso',
  'getPlanoEnsinoHabilidades',
  'getPlanoEnsinoParteComum',
  'getPlanoEnsinoParteEspecifica',
  'getPlanoEnsinoProfessorAtivo',
  'getQtdNovaTentativa',
  'getQuestionario',
  'listarArquivosDoCurso',
  'listarCalendarioEncerrados',
  'listarCalendarioHoje',
  'listarCalendarioProximos',
  'listarMensagens',
  'listarQuestionarios',
  'listarQuestoes',
  'logAcessoQuestao',
  'logAulaSobDemanda',
  'postNovaTentativa',
]);

/**
 * An entry replaces the derived arguments as a whole, so a method that posts needs its body in
 * `with`, too. `body` is what must arrive, which can differ: `salvarInteressado` takes `idCurso:
 * 1` and sends `curso: {idCurso: 1}`.
 */
interface Call {
  /**
   * The arguments in the order of the method's parameters; an empty list calls it with none.
   */
  with: unknown[];
  /** `BODY` by default. */
  body?: unknown;
  /** By default the path of the endpoint table. */
  path?: string;
  /**
   * Counts only for addresses that contain "approfessor"; there, leaving it out means that no
   * Authorization may arrive. Other addresses use the token of their back end.
   */
  token?: string;
}

/**
 * Without the base "/ms", which the test puts in front of each `path`.
 */
const captacao = '/central-captacao-standalone-api';
/**
 * The id's value is its own name, as with derived arguments, and the body must still contain it.
 */
const WITH_ID = {id: 'id', nome: 'José'};
/**
 * Each value differs, so that a mix-up of fields shows. `inscrito` gets `idCurso` besides these
 * and must leave it out of the body.
 */
const candidato = {cdCpf: '1', dsEmail: '2', nmCandidato: '3', nrTelefone: '4'};
/**
 * Spread at the same place in the argument and in the expected body, because bodies are compared
 * as JSON text, where the order of keys counts.
 */
const endereco = {cdCep: '5', dsEndereco: '6', dsNumero: '7', dsComplemento: null};

/**
 * Keyed by method name alone, without the client. Some entries exist because the parameters have
 * another order than the path: `getDadosCampanhaTroteDoBem` takes `candidato` first, but its
 * address starts with `concurso`. Others show a conversion: `filtrarPorNichos` trims "Gestão & TI
 * " and encodes it as "Gest%C3%A3o%20%26%20TI", repeats `nicho.idNicho` for 3 and 7, and appends
 * the last argument as it stands, already encoded. In `realizarInscricao` the expected body drops
 * `nmCidade` and has null for the fields that weren't given, and 0 for `flTransferenciaPlus`.
 */
export const calls: Record<string, Call> = {
  getConversa: {with: ['idConversa', {lastRead: 'lastRead'}]},
  getDocumentosAssinatura: {with: ['page', 'offset']},
  getHistoricoDocumentosAssinatura: {with: ['page', 'offset', 'documento']},
  getHorariosAgendamentoAulasPraticas: {
    with: ['idOfertaAgendamento', 'ano', 'semestre', 'cdCurso', 'cdDisciplina', 'idSala'],
  },
  getHorariosDisponiveisAgendamentoPolo: {with: ['idPolo', 'idQuestionario']},
  getArquivo: {with: ['hash', 'dsPath']},
  gravarLogAulaOndeParou: {with: [BODY, 'idAula']},
  putAgendamentoAulasPraticas: {with: [WITH_ID], body: WITH_ID},
  saveForumRespostaUpdate: {with: [WITH_ID], body: WITH_ID},
  checkConfAfiliadoQm: {with: [], body: {}},
  createUserAfiliadoQm: {with: [], body: {}},
  loginUserAfiliadoQm: {with: [], body: {}},
  consultaContratoAssinado: {
    with: [],
    body: {
      tipoArquivo: 'pdf',
      tipoAssinatura: 'Eletronica',
      opAssinatura: 'externa',
      tipoDocumento: 'TBR_ALUNO_CONTRATO',
    },
  },

  getPdfBoletoKestraboni: {with: ['boleto', 'cdUsuario']},
  getTipoFinanceiroUsar: {with: ['curso', 'cdUsuario']},
  getSessaoAdyen: {with: [{codAluno: 'codAluno', valor: 90}], body: {codAluno: 'codAluno', valor: 90}},

  createToken: {with: []},
  filtrarPorNichos: {
    with: [[3, 7], 'Gestão & TI ', ['EAD_GRAD'], '&cdGrupoCurso=contains%28EAD_POS%29'],
    path: `${captacao}/v2/curso/list/clean/custom?&nicho.idNicho=3&nicho.idNicho=7&nmCurso=contains%28Gest%C3%A3o%20%26%20TI%29&nicho.unidadeEnsino.idUnidadeEnsino=EAD_GRAD&flAtivo=true&cdGrupoCurso=contains%28EAD_POS%29`,
  },
  getPainelInformacoesCursoBonus: {
    with: ['DIR'],
    path: `${captacao}/painel-informacoes-curso-bonus/list?flAtivo=true&cdCurso=eq%28%29&cdCurso=or%28DIR%29&cdCurso=eq%28%29&cdCurso=eq%28DIR%29`,
  },
  getEstadosPorPaisCurso: {with: [null, 'idPais', 'idCurso']},
  getCidades: {with: [null, 'idEstado']},
  getCidadePolo: {with: [null, {idPais: 'idPais', idCurso: 'idCurso', idEstado: 'idEstado'}]},
  getCEP: {with: [null, 'cep']},
  salvarInteressado: {
    with: ['cdToken', {idCurso: 1, idEstado: 2, idPais: 3, idPolo: 4}],
    body: {curso: {idCurso: 1}, estado: {idEstado: 2}, pais: {idPais: 3}, polo: {idPolo: 4}},
  },
  contato: {with: [BODY, 'cdToken']},
  inscrito: {with: [{...candidato, idCurso: 9}, 'cdToken'], body: candidato},
  realizarInscricao: {
    with: [
      {cdTipoIngresso: 'ENEM', ...endereco, cidade: {idCidade: 9, nmCidade: 'Maringá'}, dsBairro: '8'},
      'cdToken',
    ],
    body: {
      cdTipoIngresso: 'ENEM',
      ...endereco,
      cidade: {idCidade: 9},
      nrAnoInscricaoEnem: null,
      flTransferenciaPlus: 0,
      dsBairro: '8',
      cdCupom: null,
      dtProva: null,
      hrProva: null,
      dtEntrega: null,
      hrEntrega: null,
      cursoPrimeiraHabilitacao: null,
    },
  },
  getProfessorAulaDada: {
    with: [
      {
        ano: 'ano',
        disciplina: 'disciplina',
        turma: 'turma',
        semestre: 'semestre',
        dataAula: 'dataAula',
        aluno: 'aluno',
      },
      'P1',
    ],
    token: 'Bearer P1',
  },
  getDisciplinasMatriculadas: {with: ['cdUsuario', 'P1'], token: 'Bearer P1'},
  postRegistraFrequenciaAluno: {with: [BODY, 'P1'], token: 'Bearer P1'},
  getFrequenciaDoAluno: {with: ['token', 'cdRa', 'nrContrato', 'dtFrequencia']},
  getEvolucaoEstagio: {with: ['token', 'cdRa', 'nrContrato']},
  postFrequenciaEstagio: {with: ['token', BODY]},
  postFinalizarEstagio: {with: ['token', BODY]},
  getDadosCampanhaTroteDoBem: {with: ['candidato', 'concurso']},
};
