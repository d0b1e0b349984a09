/*
 * Lists the addresses that the app calls, as data instead of code. The types of the app's clients
 * give the names and the shapes of the answers, and the text tables give verb, kind and path for
 * their methods. `endpoints` turns the tables into one flat list, client after client and row
 * after row. The imports are types only, so loading this list runs none of the app's code. The
 * compiler ties tables to clients by name, but it does not read the rows, so their form has to be
 * kept by hand.
 */
import type {AvaApiClient} from '../App/api/ava/AvaApi.ts';
import type {KestraboniFinanceiroApiClient} from '../App/api/kestraboni/KestraboniFinanceiroApi.ts';
import type {LyceumFinanceiroApiClient} from '../App/api/lyceum/LyceumFinanceiroApi.ts';
import type {AcordoOnlineApiClient} from '../App/api/ead/AcordoOnlineApi.ts';
import type {CandidatoCentralApiClient} from '../App/api/candidato/CandidatoCentralApi.ts';
import type {GatewayApiClient} from '../App/api/gateway/GatewayApi.ts';
import type {GatewayTokenApiClient} from '../App/api/gateway/GatewayTokenApi.ts';
import type {MainApiClient} from '../App/api/main/MainApi.ts';
import type {VestibularDiagnosticoApiClient} from '../App/api/vestibular/VestibularDiagnosticoApi.ts';

/**
 * Says how a body is sent and what an answer means, which the verb alone cannot tell: both
 * `aceiteNomeAta` and `postMensagem` are POST, but the first puts its values into the path and has
 * no body. GET and DELETE rows with ordinary answers are "json" too, though they send no body. The
 * kinds "file" and "display" are used with GET alone, and "empty", "multipart" and "form" with
 * POST or PUT.
 */
export type Kind =
  /** A POST or PUT has a JSON body. */
  | 'json'
  /** A POST or PUT without a body. */
  | 'empty'
  /** The answer is the address, as text, from which the file can be downloaded. */
  | 'file'
  /** The answer is the address, as text, at which the content can be shown. */
  | 'display'
  | 'multipart'
  | 'form';

/**
 * Connects a client's name with its type, for the compiler alone. `Answers<'MainApi'>` looks here
 * for the methods and derives from each promised response what a handler of the same name must
 * return, so a changed type in the app shows up as a compile error in the handler. To add a
 * client, add it here first: `tables` is a record over these names and does not compile until it
 * has a table for the new one.
 */
export interface Clients {
  /**
   * By far the longest table. Its paths begin with the name of a controller, such as
   * "/forum-api-controller". Some rows lead to the same address: `getForumAnexoLink` and
   * `getForumRespostaAnexoLink` are equal but for the name, as are `getDadosCadastraisCartavia`
   * and `getDadosGeraisECadastrais`. For such a pair a request alone does not tell which method
   * sent it. The dispatcher then prefers a route that has a handler, so write one handler for the
   * pair, or two that give the same answer.
   */
  MainApi: MainApiClient;
  /**
   * Its rows are all "json", including `uploadArquivoSae` and `baixarArquivoSae`: files travel
   * inside JSON here and not as "multipart" or "file". Some method names also exist in other
   * clients, for example `getTipoAluno` in `MainApi` and `getLinhaDigitavel` in
   * `KestraboniFinanceiroApi`, with different paths. `getContrato` and `postContrato` share one
   * path and differ by verb.
   */
  AvaApi: AvaApiClient;
  /**
   * Three services behind one client, told apart by the first part of the path. Some rows differ
   * by their query alone: `getCursos` and `getCursoDoPolo` share a path, but one has `idPais` and
   * the other `idCurso` and `idPolo`. Matching therefore needs the query as well as the path. In
   * rows such as `filtrarPorNichos` the placeholder `{query}` or `{filter}` stands for a piece of
   * the query itself and not for the value of one named parameter.
   */
  GatewayApi: GatewayApiClient;
  /**
   * Has a single method, and it is the one row of kind "form". A handler reads such a body with
   * `form` or `fields` of the `Call` and not with `body`, which would refuse it with 400 because
   * it is no JSON.
   */
  GatewayTokenApi: GatewayTokenApiClient;
  /**
   * The student's account appears in these addresses under four placeholder names: `{cdUsuario}`,
   * `{student}`, `{codAluno}` and `{studentCode}`. A handler must use the name from its own row.
   * Tokens of the "kestraboni" back end belong to no account, so the signed-in student cannot be
   * taken from them. `listarOfertasPagamento` has three parts that may be missing independently of
   * each other, each with its own brackets.
   */
  KestraboniFinanceiroApi: KestraboniFinanceiroApiClient;
  /**
   * The two PUT rows are "empty": the id in the path says everything, so a handler must not ask
   * for a body. `listarCidades` is a POST although it reads a list, and its search values are in
   * the JSON body. Other rows name the person or the student in the path, as `{cdPessoa}`,
   * `{cdAluno}` or `{aluno}`.
   */
  LyceumFinanceiroApi: LyceumFinanceiroApiClient;
  /**
   * Its handlers are spread over two objects, one for the debts and the slip and one for the
   * proposal. Each can satisfy `Answers<'AcordoOnlineApi'>` on its own because the methods there
   * are optional. `gerarBoleto` is listed as "json" but is answered with a page, and without a
   * token.
   */
  AcordoOnlineApi: AcordoOnlineApiClient;
  /**
   * Reads only. The paths end with a slash before the query, which belongs to the address.
   * `getCandidatoVirouAluno` calls the application `cdCandidato` where the others say `candidato`,
   * so a shared reader has to try both names. `getFormasPagamento` names no application at all and
   * goes by course. `concurso` is sent by all rows but one, yet the handlers for this client do
   * not read it.
   */
  CandidatoCentralApi: CandidatoCentralApiClient;
  /**
   * An exam is found by `{candidato}` and `{concurso}` together, in this order in the path. Two
   * rows lack them: `criarQuestionario` has a bare path and sends its data as JSON, and
   * `getAlternativas` goes by the question alone, so its handler cannot learn from the address
   * whose exam is meant.
   */
  VestibularDiagnosticoApi: VestibularDiagnosticoApiClient;
}

/**
 * Derived from `Clients`, so the two cannot drift apart. It limits both the names that `Answers`
 * accepts and the keys of the tables.
 */
export type Client = keyof Clients;

/**
 * One row of a table, with the client added. Example: the row "getContrato GET json
 * /administrativo/contrato" of `AvaApi` becomes client "AvaApi", method "getContrato", verb "GET",
 * kind "json" and path "/administrativo/contrato". The fields stay as written; placeholders and
 * brackets in the path are left for whoever matches it against a request.
 */
export interface Endpoint {
  /**
   * Needed to identify an endpoint, since a method name may occur in two clients. Searching the
   * list for `getTipoAluno` alone finds one endpoint of `MainApi` and another of `AvaApi`.
   */
  client: Client;
  /**
   * Must be spelt exactly like the method of the client's type, because the handlers in `Answers`
   * use that name as their key. The type here is plain text, so the compiler does not notice a
   * difference between the two.
   */
  method: string;
  /**
   * HEAD is not listed because the dispatcher matches it as GET. Several rows may share a path and
   * differ only here: `saveForumRespostaUpdate` and `deleteForumResposta` both lead to
   * "/forum-api-controller/api/aluno/resposta/{id}", one with PUT and the other with DELETE.
   */
  verb: 'GET' | 'POST' | 'PUT' | 'DELETE';
  /**
   * Tells apart rows that look alike otherwise. `getArquivoDownloadLink` ("file") and
   * `getConteudoUrl` ("display") are both GET and both end in a hash and an extension, but one
   * address is for downloading and the other for showing.
   */
  kind: Kind;
  /**
   * Starts with a slash and may contain a query, whose fixed values belong to the address, as in
   * "?page=1&offset=100". The name of a parameter and its placeholder need not agree:
   * "offset={offSet}" sends `offset`. One part of the path can hold two values, as "{hash}.{tipo}"
   * does. With "[/{semana}]" at the end, both ".../aula/X" and ".../aula/X/3" fit, so a handler
   * must expect that week to be missing.
   */
  path: string;
}

/** Method, verb, kind and path. "{name}" stands for a value, "[…]" for a part that may be missing. */
const tables: Record<Client, string> = {
  MainApi: `
getUltimaEscolhaCartavia GET json /controle-acesso-api-controller/api/impressao-material/ultima-escolha
postEscolhaCartavia POST json /controle-acesso-api-controller/api/impressao-material
getControleInternetPatrocinada GET json /controle-acesso-api-controller/api/ctrl-internet-patrocinada/
getIdFotoPeloCentralAnexo GET json /controle-acesso-api-controller/api/usuario-foto/{cdUsuario}
getAlterarImagemFotoPerfil GET json /controle-acesso-api-controller/api/usuario-foto/alterar-imagem/{idCentralAnexo}?skipAuthorization=false
getRegraAcesso GET json /controle-acesso-api-controller/api/usuario-regra
verificaStatusRegra GET json /controle-acesso-api-controller/api/usuario-regra/existe-regra/{nmRegra}
deleteRegra DELETE json /controle-acesso-api-controller/api/usuario-regra/existe-regra/{nmRegra}
getDadosLoginUsuario GET json /controle-acesso-api-controller/api/usuario/usuarios/{login}
getInfoMaterial GET json /avaliacao-api-controller/api/questionario/info-material/{idQuestionario}
getEnunciadoQuestao GET json /avaliacao-api-controller/api/questionario/info-questao/questionario-aluno/{idQuestionarioAluno}/questionario-aluno-item/{idQuestionarioAlunoItem}
getAlternativasQuestao GET json /avaliacao-api-controller/api/questionario/info-alternativa/questionario-aluno/{idQuestionarioAluno}/questionario-aluno-item/{idQuestionarioAlunoItem}
getInfoAgendamento GET json /avaliacao-api-controller/api/questionario-aluno/info-agendamento/{idQuestionarioAluno}
iniciarAvaliacaoDigital POST json /avaliacao-api-controller/api/questionario-aluno/iniciar
postQuestionarioAlunoAvaliacao POST json /avaliacao-api-controller/api/questionario-aluno/responder/
postFinalizarAvaliacao POST json /avaliacao-api-controller/api/questionario-aluno/finalizar/
getValidaQuestionarioAluno GET json /avaliacao-api-controller/api/questionario-aluno/valida-questionario-aluno/{idQuestionarioAluno}
getInfoItemQuestionarioAluno GET json /avaliacao-api-controller/api/questionario-aluno-item/info-item/{idQuestionarioAluno}
getFormulas GET json /avaliacao-api-controller/api/questionario-item-formula/busca-formulas/{idQuestionario}
getPsicometrico GET json /avaliacao-api-controller/api/avaliacao-psicometrica/buscar-estruturante/{cdCurso}
getProfissiograficas GET json /avaliacao-api-controller/api/avaliacao-psicometrica/buscar-profissiografica/{cdCurso}
listarMensagens GET json /atendimento-api-controller/api/atendimento?mediador={mediador}&startIndex={startIndex}&pageOffset={pageOffset}&aba={aba}&novasPrimeiro={novasPrimeiro}[&notReadOnly=true]
postMensagem POST json /atendimento-api-controller/api/atendimento
finalizaAtendimento POST json /atendimento-api-controller/api/atendimento/finaliza
comboCategoria GET json /atendimento-api-controller/api/categoria/ativo/true
getConversa GET json /atendimento-api-controller/api/conversa/{idConversa}[?lastRead={lastRead}]
postConversa POST json /atendimento-api-controller/api/conversa/{idConversa}
postLogTrilhaProficiencia POST json /trilha-proficiencia-api-controller/api/trilha-proficiencia-log
postDadosPrazoTrilhaProficiencia POST json /trilha-proficiencia-api-controller/api/trilha-proficiencia-curso-prazo-aluno/
getDadosTrilhaProficiencia GET json /trilha-proficiencia-api-controller/api/aluno/trilha-proficiencia-curso/{cdDisciplina}
getDadosPrazoTrilhaProficiencia GET json /trilha-proficiencia-api-controller/api/aluno/trilha-proficiencia-curso-prazo-aluno/curso/{cdDisciplina}
getDadosAprovacaoTrilhaProficiencia GET json /trilha-proficiencia-api-controller/api/aluno/trilha-proficiencia-curso-prazo-aluno-aprovacao/curso/{cdDisciplina}
getRespostaAlunoTrilhaProficiencia GET json /trilha-proficiencia-api-controller/api/aluno/trilha-proficiencia-resposta-aluno/curso/{cdDisciplina}/prazo/{idPrazo}/questao/{idQuestao}/subtopico/{idSubtopico}
postRespostaAlunoTrilhaProficiencia POST json /trilha-proficiencia-api-controller/api/aluno/trilha-proficiencia-resposta-aluno
getQtdUsuarios GET json /iam-api-controller/api/usuario/quantidade-usuarios
getParametroQuestionarioCpa GET json /cpa-api-controller/api/voucher/usuario/regra/{cdRegra}
findCpaVouchersDisciplina GET json /cpa-api-controller/api/voucher/disciplina/{cdShortname}/{cdUsuario}[?tipo={tipo}]
checkConfAfiliadoQm POST json /lyceum-api-controller/api/afiliado-qm/check-conf
createUserAfiliadoQm POST json /lyceum-api-controller/api/afiliado-qm/create-user
loginUserAfiliadoQm POST json /lyceum-api-controller/api/afiliado-qm/login-user
getDevedoresSolidarios GET json /lyceum-api-controller/api/aluno-documento/dados-devedor-solidario
postDevedorSolidario POST json /lyceum-api-controller/api/aluno-documento/dados-devedor-solidario
putDevedorSolidario PUT json /lyceum-api-controller/api/aluno-documento/dados-devedor-solidario
deleteDevedorSolidario DELETE json /lyceum-api-controller/api/aluno-documento/dados-devedor-solidario/{idAlunoDevSolidario}
getDevedorSolidario GET json /lyceum-api-controller/api/aluno-documento/dados-devedor-solidario/{idAlunoDevSolidario}
getDadosResponsavelAssinatura GET json /lyceum-api-controller/api/aluno-documento/dados-responsavel
postDadosResponsavelAssinatura POST json /lyceum-api-controller/api/aluno-documento/dados-responsavel
getDataExpiracaoAssinaturaContrato GET json /lyceum-api-controller/api/aluno-documento/data-expiracao
getHistoricoDocumentosAssinatura GET json /lyceum-api-controller/api/aluno-documento/historico/paginado?offset={offset}&page={page}&documento={documento}
getDocumentosAssinatura GET json /lyceum-api-controller/api/aluno-documento/paginado?offset={offset}&page={page}
getDocumentacaoAcademica GET json /lyceum-api-controller/api/aluno-documento/pendente
getStatusDocumentacaoAssinatura GET json /lyceum-api-controller/api/aluno-documento/status-documentacao
getDadosCadastraisCartavia GET json /lyceum-api-controller/api/aluno/dados_cadastrais
getDadosGeraisECadastrais GET json /lyceum-api-controller/api/aluno/dados_cadastrais
getIdadeAluno GET json /lyceum-api-controller/api/aluno/idade
buscarPoloAluno GET json /lyceum-api-controller/api/aluno/polo
buscarUsuarioExistePortalParceiro GET json /lyceum-api-controller/api/aluno/regra-portal-parceiro
getStatusAluno GET json /lyceum-api-controller/api/aluno/status-atual-aluno
getTipoFormacaoEnsinoMedio GET json /lyceum-api-controller/api/aluno/tipo-formacao-ensino-medio
buscarCarrevoToken GET json /lyceum-api-controller/api/carrevo/token
getPeriodoCartavia GET json /lyceum-api-controller/api/cartavia/periodo
buscaInstituicaoAlunoELinkGuia GET json /lyceum-api-controller/api/guia-academico-presencial/instituicao
getNacionalidades GET json /lyceum-api-controller/api/nacionalidade/
buscarCupomPalvinco GET json /lyceum-api-controller/api/palvinco/cupom-unico-aluno-palvinco/{cdUsuario}
buscarCuponsDescontos GET json /lyceum-api-controller/api/palvinco/cupons-descontos
buscarCuponsMatriculados GET json /lyceum-api-controller/api/palvinco/cupons-matriculados
buscarCuponsUtilizados GET json /lyceum-api-controller/api/palvinco/cupons-utilizados
buscarDetalheIndicacao GET json /lyceum-api-controller/api/palvinco/detalhes-aplicacao-cupons-palvinco/{id}
gerarCupomPalvinco GET json /lyceum-api-controller/api/palvinco/gerar-cupom-unico-aluno-palvinco
getTipoAluno GET json /lyceum-api-controller/api/palvinco/tipo-aluno
buscarGrupo GET json /lyceum-api-controller/api/portal-parceiro/grupo
existeSeedDiploma GET json /lyceum-api-controller/api/portal-seed-servico/existe-seed-diploma
atualizaPortalEAD POST json /lyceum-api-controller/api/portal-seed-servico/ticket
getSae GET json /lyceum-api-controller/api/sae/detalhes-solicitacao/{idSolicitacao}
getCobrancasEmAberto GET json /lyceum-api-controller/api/selecao-boletos/cobrancas-vencer
getExtratoPagamentos GET json /lyceum-api-controller/api/selecao-boletos/pagamentos
getDadosCadastrais GET json /lyceum-api-controller/api/servicos/dados-cadastrais/
getDadosMailbox GET json /lyceum-api-controller/api/servicos/dados-mailbox
getListaCorRaca GET json /lyceum-api-controller/api/servicos/lista-cor-raca
getListaEnsinoMedio GET json /lyceum-api-controller/api/servicos/lista-ensino-medio
getListaEscolasValidacao GET json /lyceum-api-controller/api/servicos/lista-escolas
getListaNecessidadesEspeciais GET json /lyceum-api-controller/api/servicos/lista-necessidades-especiais
getCidadesPorEstado GET json /lyceum-api-controller/api/servicos/recupera-dados-cidade/{uf}
getRecuperaDadosEstado GET json /lyceum-api-controller/api/servicos/recupera-dados-estado
getDadosPaisEstrangeiro GET json /lyceum-api-controller/api/servicos/recupera-dados-pais-estrangeiro
fazerArrasto POST json /lyceum-api-controller/api/norvel-gera-arrasto/
getMinhaBiblioteca GET json /ambiente-api-controller/api/acesso-biblioteca-zbra/busca-acesso
getAcompanhamentoExtensao GET json /ambiente-api-controller/api/acompanhamento-extensao
listarDisciplinas GET json /ambiente-api-controller/api/aluno/disciplina
getBibliotecaValidarUsuarioAtivo GET json /ambiente-api-controller/api/aluno/disciplina/active
listarDisciplinaNaoCurricular GET json /ambiente-api-controller/api/aluno/disciplina/listar-templates/curricular/false
findAmbientacaoByCdCurso GET json /ambiente-api-controller/api/ambientacao/curso/{cdCurso}
listarArquivosDoCurso GET json /ambiente-api-controller/api/arquivo/curso/{cdCurso}
listarMateriaisDaDisciplina GET json /ambiente-api-controller/api/arquivo/disciplina/{cdShortname}
getLaboratoriosAtlas GET json /ambiente-api-controller/api/atlas
gravarAulaObservacaoUsuario POST json /ambiente-api-controller/api/aula-usuario/{idAula}/observacao
getNovoMuralAvisosPaginaInicial GET json /ambiente-api-controller/api/banner/search/active
getControleServicoByName GET json /ambiente-api-controller/api/controle-servico/ativa/{nmServico}/{tpPlataforma}
getControleServicoByPlataforma GET json /ambiente-api-controller/api/controle-servico/plataforma/{tpPlataforma}
buscaDadosCurso GET json /ambiente-api-controller/api/curso/cdcurso/{cdCurso}
comboAno GET json /ambiente-api-controller/api/disciplina-matricula/combo-ano
comboDisciplina GET json /ambiente-api-controller/api/disciplina-matricula/combo-disciplina?ano={ano}&semestre={semestre}&returnShortname=true
comboMediador GET json /ambiente-api-controller/api/disciplina-matricula/combo-mediador?cdShortname={cdShortname}&nmRegra=PARAM_PERFIL_FALE_MEDIADOR
comboModulo GET json /ambiente-api-controller/api/disciplina-matricula/combo-modulo?ano={ano}
getCoordenador GET json /ambiente-api-controller/api/disciplina-matricula/usuarios/{cdShortname}/COORDENADOR%20-%20PRESENCIAL
getDocente GET json /ambiente-api-controller/api/disciplina-matricula/usuarios/{cdShortname}/DOCENTE%20-%20PRESENCIAL
getDisciplinasSubProvasOnline GET json /ambiente-api-controller/api/disciplina-provas-online/find-all
getDisciplinasByShortname GET json /ambiente-api-controller/api/disciplina/shortname/{cdShortname}
postEvidencia POST json /ambiente-api-controller/api/estagio-documentos-evidencia
getEvidencias GET json /ambiente-api-controller/api/estagio-documentos-evidencia/contrato/{nrContrato}
getListaEstagio GET json /ambiente-api-controller/api/estagio-lista-aluno/estagios
getListaQuestionariosAvaliativos GET json /ambiente-api-controller/api/estagio-quest-avaliacao
getQuestionarioAvaliativo GET json /ambiente-api-controller/api/estagio-quest-avaliacao-resposta/contrato/{nrContrato}/avaliacao/{idEstagioQuestAvaliacao}
getCartaviaAcompanhamento GET json /ambiente-api-controller/api/impressao-material/historico-solicitacoes?anoSemestre={anoSemestre}
getAutorizaInternetPatrocinada GET json /ambiente-api-controller/api/internet-patrocinada/validar-acesso
getLaboratoriosLabVirtual GET json /ambiente-api-controller/api/lab-virtual-ead/usuario
removerLogsAssinaturaContrato DELETE json /ambiente-api-controller/api/log-assinatura-contrato/
getPeriodoVigente GET json /ambiente-api-controller/api/cartavia-periodo/periodo-vigente
getProximoPeriodo GET json /ambiente-api-controller/api/cartavia-periodo/proximo-periodo
getMuralAvisosPaginaInicial GET json /ambiente-api-controller/api/mural-aviso/pagina-inicial?page=1&offset=100
postAgendamentoAulasPraticas POST json /ambiente-api-controller/api/oferta-agendamento-item-aluno
deleteAgendamentoAulaPratica DELETE json /ambiente-api-controller/api/oferta-agendamento-item-aluno/{id}
putAgendamentoAulasPraticas PUT json /ambiente-api-controller/api/oferta-agendamento-item-aluno/{id}
getAgendamentosRealizados GET json /ambiente-api-controller/api/oferta-agendamento-item-aluno/ano/{ano}/semestre/{semestre}/curso/{cdCurso}/disciplina/{cdDisciplina}
getHorariosAgendamentoAulasPraticas GET json /ambiente-api-controller/api/oferta-agendamento-item/ano/{ano}/semestre/{semestre}/curso/{cdCurso}/disciplina/{cdDisciplina}/oferta-agendamento/{idOfertaAgendamento}/sala/{idSala}
getAgendamentosAulasPraticasDisponiveis GET json /ambiente-api-controller/api/oferta-agendamento/ano/{ano}/semestre/{semestre}/curso/{cdCurso}/disciplina/{cdDisciplina}
postQuizNps POST json /ambiente-api-controller/api/quiz-nps/
postReportarErro POST json /ambiente-api-controller/api/reporte-erro
getAcompanhamentoLivroFisico GET json /ambiente-api-controller/api/siga-despacho/aluno
getListaDeAceites GET json /ambiente-api-controller/api/usuario-log-aceite/lista-aceites
validaAceite GET json /ambiente-api-controller/api/usuario-log-aceite/{nmAceite}
aceiteNomeAta POST empty /ambiente-api-controller/api/usuario-log-aceite/{nmAceite}/{flAceite}
logUsuarioDisciplina POST empty /ambiente-api-controller/api/usuario-log-acesso-disciplina/{cdShortname}
getAcompanhamentoEspecifico GET json /objeto-ensino-api-controller/api/acompanhamento/acompanhamento-especifico/{cdShortname}
getAcompanhamentoGeral GET json /objeto-ensino-api-controller/api/acompanhamento/acompanhamento-geral/{cdShortname}
buscarInteracoesEspacoCalouro GET json /objeto-ensino-api-controller/api/ambientacao-espaco-calouro/
salvarAvaliacaoEspacoCalouro POST json /objeto-ensino-api-controller/api/ambientacao-espaco-calouro/avaliacao
salvarSatisfacaoEspacoCalouro POST json /objeto-ensino-api-controller/api/ambientacao-espaco-calouro/satisfacao
buscarOpcoesSatisfacaoEspacoCalouro GET json /objeto-ensino-api-controller/api/ambientacao-espaco-calouro/satisfacao/opcoes
salvarComentarioSatisfacaoEspacoCalouro PUT json /objeto-ensino-api-controller/api/ambientacao-espaco-calouro/satisfacao/{id}/observacao
salvarVisualizacaoEspacoCalouro POST json /objeto-ensino-api-controller/api/ambientacao-espaco-calouro/visualizacao
getAulasConceituais GET json /objeto-ensino-api-controller/api/arquivo/aula-conceitual/{cdShortName}[/{semana}]
postAulasConceituaisVisualizado POST json /objeto-ensino-api-controller/api/arquivo/aula-conceitual/visualizado
getAulasLibras GET json /objeto-ensino-api-controller/api/arquivo/aula-libra/{cdShortname}
getAulasEstudoCaso GET json /objeto-ensino-api-controller/api/arquivo/estudo-caso/{cdShortname}
getAulasEstudoCasoLibras GET json /objeto-ensino-api-controller/api/arquivo/estudo-caso-libras/{cdShortname}
getVideosExtras GET json /objeto-ensino-api-controller/api/arquivo/video-extra/{cdShortname}
getAulasEPalestras GET json /objeto-ensino-api-controller/api/aula/{disciplina}[/{semana}]
gravarLogAulaOndeParou POST json /objeto-ensino-api-controller/api/aula/{idAula}/log/tempo
buscarLogAulaOndeParou GET json /objeto-ensino-api-controller/api/aula/{idAula}/log/tempo/{cdTipo}
postAulaSobDemandaVisualizado POST json /objeto-ensino-api-controller/api/aula/aula-demanda/visualizado
getAulasExtras GET json /objeto-ensino-api-controller/api/aula/extra/shortname/{cdShortname}/tipo/customizado
logAulaSobDemanda GET json /objeto-ensino-api-controller/api/aula/log-aula-demanda/{idAgenda}/{idAudioAgenda}/{idAudio}?sender={sender}
getMaterialDeEstudo GET json /objeto-ensino-api-controller/api/material-estudo/{cdShortname}[/{semana}]
getPlanoEnsino GET json /objeto-ensino-api-controller/api/plano-ensino/{cdShortname}
countCalendarioEncerrados GET json /objeto-ensino-api-controller/api/plano-estudo/count-before/{shortname}
countCalendarioProximos GET json /objeto-ensino-api-controller/api/plano-estudo/count-next/{shortname}
countCalendarioHoje GET json /objeto-ensino-api-controller/api/plano-estudo/count-today/{shortname}
getNotificacoesEventos GET json /objeto-ensino-api-controller/api/plano-estudo/disciplinas-usuario/
listarCalendarioEncerrados GET json /objeto-ensino-api-controller/api/plano-estudo/list-before/{shortname}/{pageSize}/{page}
listarCalendarioProximos GET json /objeto-ensino-api-controller/api/plano-estudo/list-next/{shortname}/{pageSize}/{page}
listarCalendarioHoje GET json /objeto-ensino-api-controller/api/plano-estudo/list-today/{shortname}/{pageSize}/{page}
getPlanoEstudoDisciplinasMatriculadas GET json /objeto-ensino-api-controller/api/plano-estudo/list-today-next-eventos-disciplinas-matriculadas
logAcessoQuestao GET json /objeto-ensino-api-controller/api/questao/log-acesso-questao/{idQuestionario}/{idQuestao}
responderQuestao POST json /objeto-ensino-api-controller/api/questao/resposta
deletarRespostaQuestaoAnexo DELETE json /objeto-ensino-api-controller/api/questao/resposta/{idResposta}
listarQuestoes GET json /objeto-ensino-api-controller/api/questao/shortname/{cdShortname}/questionario/{idQuestionario}
getQuestionario GET json /objeto-ensino-api-controller/api/questionario/{idQuestionario}
getNotificacoesAtividades GET json /objeto-ensino-api-controller/api/questionario/afazer/notificacoes/
listarQuestionarios GET json /objeto-ensino-api-controller/api/questionario/disciplina/{cdShortname}[/{semana}]
getPraxaAlunoHibrido GET json /objeto-ensino-api-controller/api/questionario/disciplina/{cdShortname}/PRAXA
finalizarQuestionario POST empty /objeto-ensino-api-controller/api/questionario/finaliza/{idQuestionario}
getQtdNovaTentativa GET json /objeto-ensino-api-controller/api/questionario/nova-tentativa/{idQuestionario}
postNovaTentativa POST empty /objeto-ensino-api-controller/api/questionario/nova-tentativa/{idQuestionario}
listarStatusQuestionarios POST json /objeto-ensino-api-controller/api/questionario/status/
baixarMaterialDeEstudosDisciplina GET file /central-anexo-api-controller/api-conteudo/download/apostila/{nomeArquivoHash}
getArquivoDownloadLink GET file /central-anexo-api-controller/api-conteudo/download/arquivo-geral/{hash}.{tipo}
getDownloadMensagemAnexoLink GET file /central-anexo-api-controller/api-conteudo/download/arquivo-geral/{cdHash}.{cdExtensao}
downloadPlanoEnsino GET file /central-anexo-api-controller/api-conteudo/download/plano-de-ensino/{nomeArquivoHash}
getLinkFotoProjetoDeVida GET file /central-anexo-api-controller/api-conteudo/download/plano-de-estudo-fotos/{NM_ARQUIVO}
getLinkArquivoRetorno GET file /central-anexo-api-controller/api-conteudo/download/questionario-correcao/{hash}
getForumAnexoLink GET file /central-anexo-api-controller/api-conteudo/download/{path}/{hash}
getForumRespostaAnexoLink GET file /central-anexo-api-controller/api-conteudo/download/{path}/{hash}
getArquivo GET display /central-anexo-api-controller/api-conteudo/display/{dsPath}/{hash}?redirect=false
postArquivoGeral POST multipart /central-anexo-api-controller/api-conteudo/upload/arquivo-geral
saveProjetoDeVidaFoto POST multipart /central-anexo-api-controller/api-conteudo/upload/plano-de-estudo-fotos
responderQuestaoAnexo POST multipart /central-anexo-api-controller/api-conteudo/upload/questionario-resposta
saveForumRespostaAnexo POST multipart /central-anexo-api-controller/api-conteudo/upload/resposta-topico
getInformacoesAnexoFotoUsuario GET json /central-anexo-api-controller/api/anexo/findBy/{idCentralAnexo}
getMensagemAnexo GET json /central-anexo-api-controller/api/anexo/findBy/hash/{hash}/path/arquivo-geral
getMensagemAnexoByIdAndNm GET json /central-anexo-api-controller/api/anexo/findBy/id/{idCentralAnexo}/nmOriginalArquivo/{nmOriginalArquivo}/path/arquivo-geral
findCentralAnexo GET json /central-anexo-api-controller/api/anexo/findBy/hash/{cdHash}/path/{dsPath}
getLaboratoriosAtlasImagem GET display /central-anexo-api-controller/api-conteudo/display/arquivo-atlas/{dsImagem}?redirect=false
getConteudoUrl GET display /central-anexo-api-controller/api-conteudo/display/{dsPath}/{cdHash}.{cdExtensao}?redirect=false
getForumList GET json /forum-api-controller/api/aluno/forum/disciplina/{cdShortname}/{legenda}?page={page}&offset={offSet}&categorias={categorias}
getForumDiscussoes GET json /forum-api-controller/api/aluno/resposta/topico/{idTopico}/shortname/{cdShortname}?page={page}&offset={offSet}
getForumDiscussoesMarcadas GET json /forum-api-controller/api/aluno/resposta/topico/{idTopico}/marcada?page={page}&offset={offSet}
getForumMinhasParticipacoes GET json /forum-api-controller/api/aluno/resposta/topico/{idTopico}/participacao
saveForumResposta POST json /forum-api-controller/api/aluno/resposta
saveForumRespostaUpdate PUT json /forum-api-controller/api/aluno/resposta/{id}
deleteForumResposta DELETE json /forum-api-controller/api/aluno/resposta/{id}
getMuralAvisosBannerPaginaDisciplina GET json /forum-api-controller/api/aluno/topico/disciplina/{cdShortname}?page=1&offset=5&categorias=MURAL_AVISO
vincularAnexo POST json /forum-api-controller/api/resposta-anexo
deleteAnexoResposta DELETE json /forum-api-controller/api/resposta-anexo/{id}
saveRespostaCurtida POST json /forum-api-controller/api/resposta-curtida/
deleteRespostaCurtida DELETE json /forum-api-controller/api/resposta-curtida/{id}
saveRespostaMarcado POST json /forum-api-controller/api/resposta-marcado/
deleteRespostaMarcado DELETE json /forum-api-controller/api/resposta-marcado/{id}
getAgendamentosAvaliacaoAtivas GET json /agendamento-api-controller/api/avaliacao-ativa/busca-lista-ativa
getHistoricoAgendamento GET json /agendamento-api-controller/api/avaliacao-cancelada/busca-lista-cancelada
getAgendamentosAvaliacaoEncerradas GET json /agendamento-api-controller/api/avaliacao-encerrada/busca-lista-encerrada
getAgendamentoPolos GET json /agendamento-api-controller/api/avaliacao-polo/busca-polo/{idQuestionario}
getFaq GET json /agendamento-api-controller/api/faq/ativo
gerarServicoProvaSub POST json /agendamento-api-controller/api/prova-substitutiva/gerar-servico
cancelarAgendamento POST json /agendamento-api-controller/api/questionario-aluno/cancelar
postAgendamento POST json /agendamento-api-controller/api/questionario-aluno/inserir
getHorariosDisponiveisAgendamentoPolo GET json /agendamento-api-controller/api/questionario-aluno/oferta-horario/questionario/{idQuestionario}/polo/{idPolo}
getAgendamentosAvaliacaoEnadeAtivas GET json /agendamento-api-controller/api/simulado-enade/busca-lista-ativa
getAgendamentosAvaliacaoEncerradasEnade GET json /agendamento-api-controller/api/simulado-enade/busca-lista-encerrada
updateHorarioFinalSimuladoEnade POST json /agendamento-api-controller/api/simulado-enade/horario-final
agendarSimuladoEnade POST empty /agendamento-api-controller/api/simulado-enade/questionario/{idQuestionario}
getFlagExibirMensagemCondicionadaQuestionario GET json /lyceum-api-controller/api/aluno-disciplina/verificar-exibe-mensagem-condicionada/{idQuestionario}
getBolsaFies GET json /lyceum-api-controller/api/aluno/bolsa-fies
getCarteirinha GET json /lyceum-api-controller/api/aluno/carteirinha?mobile=true&rotate=270
getDadosConclusao GET json /lyceum-api-controller/api/aluno/dados-conclusao
getMaterialEstudoAulaEstruturada GET json /lyceum-api-controller/api/aula-estruturada/arquivos/{idPeConteudo}
getCountAulasEstruturadas GET json /lyceum-api-controller/api/aula-estruturada/count/{cdShortname}/{numeroBimestre}
getHabilidadesCompetenciasAulaEstruturada GET json /lyceum-api-controller/api/aula-estruturada/habilidades-competencias/{idPeConteudo}
getListAulasEstruturadas GET json /lyceum-api-controller/api/aula-estruturada/list/{cdShortname}/{numeroBimestre}?pagina={pagina}
getLivrosReferenciasEstudoAulaEstruturada GET json /lyceum-api-controller/api/aula-estruturada/livros-referencias/{idPeConteudo}
getOrientacaoAulaEstruturada GET json /lyceum-api-controller/api/aula-estruturada/orientacao/{idPeConteudo}
buscaCurriculoCurso GET json /lyceum-api-controller/api/certificado-parcial/busca-curriculum/{cdCurso}
getCertificadosParciais GET json /lyceum-api-controller/api/certificado-parcial/certificado
getDadosCertificadoParcialAnterior GET json /lyceum-api-controller/api/certificado-parcial/certificado/anterior/{cdCurso}
getCertificadosPiscometrico GET json /lyceum-api-controller/api/certificado-parcial/certificados
getDadosCertificadoParcial GET json /lyceum-api-controller/api/certificado-parcial/existe
findByAlunoAndCdCurso GET json /lyceum-api-controller/api/diploma-digital/status/{cdCurso}
getAndamentoDoCurso GET json /lyceum-api-controller/api/disciplina/andamento-do-curso
getListaAtividadeComplementar GET json /lyceum-api-controller/api/disciplina/atividade-complementar
getNotasEad GET json /lyceum-api-controller/api/disciplina/boletim
getNotasDetalhes GET json /lyceum-api-controller/api/disciplina/boletim_detalhe_boletim/{disciplina}/{ano}/{semestre}
getNotasPresencial GET json /lyceum-api-controller/api/disciplina/boletim_detalhe_boletim_presencial/{cdCurso}
getNotasTeluma GET json /lyceum-api-controller/api/disciplina/boletim_detalhe_boletim_teluma/{disciplina}
getConteudoHistoricoAcademico GET json /lyceum-api-controller/api/disciplina/boletim_detalhe_historico/{disciplina}/{ano}/{semestre}
getDisciplinasPendentes GET json /lyceum-api-controller/api/disciplina/disciplinas_pendentes
getHistoricoAcademicoDisciplinasConcluidas GET json /lyceum-api-controller/api/disciplina/historico_academico
getTransmissao GET json /lyceum-api-controller/api/disciplina/links/ao-vivo/{idAula}
getTemplateLinksAulasSobDemanda GET json /lyceum-api-controller/api/disciplina/links/sob-demanda/{tipo}/{idAula}
getFrequenciaEad POST json /lyceum-api-controller/api/frequencia/ead
frequenciaPresencial GET json /lyceum-api-controller/api/frequencia/presencial/informacoes-curso/{cdCurso}
getFrequenciaPresencial GET json /lyceum-api-controller/api/frequencia/presencial/lista-frequencia/{ano}/{semestre}/{turma}/{disciplina}
getStatusConclusao GET json /lyceum-api-controller/api/info-conclusao/status/
getMatrizCurricular GET json /lyceum-api-controller/api/matriz-curricular
getPlanoEnsinoBibliografiaComum GET json /lyceum-api-controller/api/plano-ensino/bibliografiaComum/{ano}/{cdCurso}/{cdDisciplina}
getPlanoEnsinoBibliografiaEspecifico GET json /lyceum-api-controller/api/plano-ensino/bibliografiaEspecifico/{ano}/{cdCurso}/{cdDisciplina}/{semestre}/{cdTurma}
getPlanoEnsinoParteComum GET json /lyceum-api-controller/api/plano-ensino/comum/{cdCurso}/{cdDisciplina}/{ano}
getPlanoEnsinoCoordenacaoCurso GET json /lyceum-api-controller/api/plano-ensino/coordenacaoByCursoAndTipo/{cdCurso}/COORDENADOR
getPlanoEnsinoDiretorCurso GET json /lyceum-api-controller/api/plano-ensino/diretorCurso/{cdCurso}
getPlanoEnsinoParteEspecifica GET json /lyceum-api-controller/api/plano-ensino/especifico/{cdCurso}/{cdDisciplina}/{ano}/{semestre}/{cdTurma}
getPlanoEnsinoHabilidades GET json /lyceum-api-controller/api/plano-ensino/habilidades/{cdCurso}/{cdDisciplina}/{ano}
getPlanoEnsinoProfessorAtivo GET json /lyceum-api-controller/api/plano-ensino/professorAtivo/{cdTurma}/{cdDisciplina}/{ano}/{semestre}
getStatusProvaEnade GET json /lyceum-api-controller/api/provao-enade/status
getDisciplinaDpEspecial GET json /lyceum-api-controller/api/servico-dp-especial
deleteContrato DELETE json /controle-acesso-api-controller/api/usuario-regra/existe-regra/ACEITE_CONTRATO
getRescueKey GET json /auth-api-controller/api/action-rescue/key
getListaTiposAgendamentosAmbientacaoPresencial GET json /lyceum-api-controller/api/portal-sala/list-tipos-agendamentos
getAmbientacaoPresencialTurmasAbertas GET json /lyceum-api-controller/api/portal-turma
getAmbientacaoPresencialHistoricoAgendamentos GET json /lyceum-api-controller/api/portal-turma-inscricao
getAmbientacaoPresencialVagasAbertas GET json /lyceum-api-controller/api/portal-turma/vagas/{id}
postAmbientacaoPresencialAgendar POST json /lyceum-api-controller/api/portal-turma-inscricao
deleteAmbientacaoPresencialAgendar DELETE json /lyceum-api-controller/api/portal-turma-inscricao/{id}
`,
  AvaApi: `
listaAreaSae GET json /sae/lista-area
listaAssuntoSae GET json /sae/lista-assunto/{idArea}
listaAssuntoFiltroSae GET json /sae/lista-assunto-pesquisa
listaStatusSae GET json /sae/lista-status
listaSaeAluno GET json /sae/lista-solicitacoes-aluno
listSaeAlunoFiltrado POST json /sae/pesquisa-solicitacao
salvaSae POST json /sae/salva-solicitacao
uploadArquivoSae POST json /sae/uploadArquivo
baixarArquivoSae POST json /sae/download-arquivo-sae
getIsAvaliado GET json /sae/isAvaliado/{idSolicitacao}
salvaAvaliacaoSae POST json /sae/salva-avaliacao
getServicos GET json /servicos/andamento_servico
avaliarServico POST json /servicos/satisfacao_servicos
getContratoNew GET json /administrativo/contrato-new
postContratoBry POST json /servicos/post-contrato-bry
postContratoBryNew POST json /servicos/post-contrato-bry-new
consultaContratoAssinado POST json /servicos/contrato_assinado
postDadosCadastrais POST json /servicos/dados_cadastrais
getIsAcaoInadimplentes GET json /administrativo/is_acao_inadimplentes
getCobrancaNfe GET json /servicos/busca_nfe/{cobranca}
getLinhaDigitavel GET json /servicos/recupera_linha_digitavel_boleto/{boleto}
getCertificadosAtvCompl GET json /servicos/lista_certificado
getTemplateLinksAulasConceituais GET json /disciplina/links/conceituais/{idAula}/{nmArquivo}
postAlterarSenhaFlag POST json /alunos/atualizar_senha
getInfoFotosProjetoDeVida GET json /plano-de-estudo-fotos-aluno
postFotoProjetoDeVida POST json /plano-de-estudo-fotos
deleteFotoProjetoDeVida DELETE json /plano-de-estudo-fotos/{idPlanoDeEstudoFotos}
getListAliadosProjetoDeVida GET json /plano-de-estudo-aliados-aluno
postAliadosProjetoDeVida POST json /plano-de-estudo-aliados
deleteAliadosProjetoDeVida DELETE json /plano-de-estudo-aliados-aluno/{idAliado}
getTipoAluno GET json /tipo_aluno
getContrato GET json /administrativo/contrato
postContrato POST json /administrativo/contrato
getAllPagamentos GET json /servicos/all_pagamentos
`,
  GatewayApi: `
getCampanhasAtivas GET json /central-captacao-standalone-api/parametros-campanha-central/list?flAtivo=true&flAtivoApp=true
getTipoCurso GET json /central-captacao-standalone-api/unidade-ensino
getNichosEUnidadeDeEnsino GET json /central-captacao-standalone-api/unidade-ensino/list/clean/nichos
getNichosConformeUnidadeEnsino GET json /central-captacao-standalone-api/nicho/unidade-ensino/{unidade}
filtrarPorNichos GET json /central-captacao-standalone-api/v2/curso/list/clean/custom?{query}
getPainelInformacoesCurso GET json /central-captacao-standalone-api/painel-informacoes-curso/list?flAtivo=true&{filter}
getPainelInformacoesCursoPage GET json /central-captacao-standalone-api/painel-informacoes-curso?flAtivo=true&{filter}
getPainelInformacoesCursoCoordenador GET json /central-captacao-standalone-api/painel-informacoes-curso-coordenador/list?flAtivo=true&{filter}
getPainelInformacoesCursoDepoimentos GET json /central-captacao-standalone-api/painel-informacoes-curso-depoimentos/list?flAtivo=true&{filter}
getPainelInformacoesCursoBonus GET json /central-captacao-standalone-api/painel-informacoes-curso-bonus/list?flAtivo=true{filter}
getCaptacaoMatrizCurricular GET json /central-captacao-standalone-api/matriz-curricular?idCurso={idCurso}
getCursos GET json /central-captacao-standalone-api/curso?idPais={idPais}
getCursoDoPolo GET json /central-captacao-standalone-api/curso?idCurso={idCurso}&idPolo={idPolo}
getDadosPolo GET json /central-captacao-standalone-api/polo/{idPolo}
getPrecoCursoPolo GET json /central-captacao-standalone-api/preco-curso-polo/{idCurso}/{idPolo}
getPais GET json /central-captacao-standalone-api/pais
getEstadosPorPaisCurso GET json /central-captacao-standalone-api/estado?idPais={idPais}&idCurso={idCurso}&size=30
getCidades GET json /central-captacao-standalone-api/cidade?idEstado={idEstado}
getCidadePolo GET json /central-captacao-standalone-api/polo?idPais={idPais}&idCurso={idCurso}&idEstado={idEstado}
getCEP GET json /central-captacao-standalone-api/cep/{cep}
postGerarToken POST json /central-captacao-standalone-api/candidato/gerarToken
salvarInteressado PUT json /central-captacao-standalone-api/candidato/{cdToken}/interessado
contato PUT json /central-captacao-standalone-api/candidato/{cdToken}/contato
inscrito PUT json /central-captacao-standalone-api/candidato/{cdToken}/inscrito
realizarInscricao PUT json /central-captacao-standalone-api/candidato/{cdToken}/qualificado
buscarCupom GET json /central-captacao-standalone-api/cupom/{cdCupom}
putFormaPagamentoCandidato PUT empty /central-captacao-standalone-api/candidato/{cdToken}/forma-pagamento/{idFormaPgto}
postListaConcursoLyceum POST json /central-captacao-standalone-api/central-captacao/lista-concurso-lyceum
deleteInscricao DELETE json /central-captacao-standalone-api/central-captacao/candidato/{cdCandidato}
postProfessorAuth POST json /approfessor-bff-frequency-student-api/auth
getDisciplinasMatriculadas GET json /approfessor-bff-frequency-student-api/discipline/momentsOpen/{cdUsuario}
getProfessorAulaDada GET json /approfessor-bff-frequency-student-api/aula/aulaDada?ano={ano}&disciplina={disciplina}&turma={turma}&semestre={semestre}&dataAula={dataAula}&aluno={aluno}
postRegistraFrequenciaAluno POST json /approfessor-bff-frequency-student-api/aula/frequency/student
getFrequenciaDoAluno GET json /approfessor-bff-frequency-student-api/internship/student/get-frequency?cdRa={cdRa}&nrContrato={nrContrato}[&dtFrequencia={dtFrequencia}]
postFrequenciaEstagio POST json /approfessor-bff-frequency-student-api/internship/student/send-frequency
getEvolucaoEstagio GET json /approfessor-bff-frequency-student-api/internship/student/details-internship?cdRa={cdRa}&nrContrato={nrContrato}
postFinalizarEstagio POST json /approfessor-bff-frequency-student-api/internship/student/close-frequency
createPushNotificationPlayer POST json /push-notification-api/player
createPushNotificationLogPlayer POST json /push-notification-api/player/log
`,
  GatewayTokenApi: `
createToken POST form /auth-server/oauth/token
`,
  KestraboniFinanceiroApi: `
getDadosPix POST json /financeiro/api/rest/payment/pix/{boleto}
getLinhaDigitavel GET json /financeiro/api/rest/billing/billet/line/norvel/{boleto}
getPdfBoletoKestraboni GET json /financeiro/api/rest/billing/billet/norvel/norvel/{cdUsuario}/{boleto}
getTipoFinanceiroUsar GET json /financeiro/api/rest/billing/method/renegotiation/{cdUsuario}/{curso}
buscarCobrancasFuturas GET json /financeiro/api/rest/billing/norvel/future-billings/{student}
getSessaoAdyen POST json /financeiro/api/rest/payment/with/card/{codAluno}
postVerificarAcessoValidoPagamentoLormi POST json /financeiro/api/rest/payment/digital/valid
postVerificarStatusAutorizacaoNuPay POST json /financeiro/api/rest/payment/digital/authorize/status
postSolicitarAutorizacaoNupayKestraboni POST json /financeiro/api/rest/payment/digital/authorize
postPaymentConditions POST json /financeiro/api/rest/payment/digital/paymentConditions
postRealizarPagamentoNuPay POST json /financeiro/api/rest/payment/digital
postVerificarStatusAutorizacaoDoPagamentoNuPay POST json /financeiro/api/rest/payment/digital/status
postExcluirNuPay POST json /financeiro/api/rest/payment/digital/deleteToken
consultarFlagPixAutomatico GET json /financeiro/api/rest/pix-automatic/cofre/valid?student={student}
buscarDadosCofresPixAutomatico GET json /financeiro/api/rest/pix-automatic/cofre?student={student}
buscarBancosPixAutomatico GET json /financeiro/api/rest/pix-automatic/bank
cadastrarBancoPixAutomatico POST json /financeiro/api/rest/pix-automatic/cofre
atualizarBancoPixAutomatico POST json /financeiro/api/rest/pix-automatic/cofre/charge
removerBancoPixAutomatico DELETE json /financeiro/api/rest/pix-automatic/cofre/{id}
postSessaoCartaoRecorrente POST json /financeiro/api/rest/card/vault/session
postSalvarCartaoRecorrente POST json /financeiro/api/rest/card/vault
getCartoesRecorrentes GET json /financeiro/api/rest/card/vault/list/{student}
postEditarCartoesRecorrentes POST json /financeiro/api/rest/card/vault/charge
deleteCartoesRecorrentes DELETE json /financeiro/api/rest/card/vault/delete/{cardCode}/{student}
checarAntecipacao GET json /financeiro/api/rest/payment-offers/check-antecipation?studentCode={studentCode}
listarOfertasPagamento GET json /financeiro/api/rest/payment-offers/list?studentCode={studentCode}&type=ANTE&companyId=21[&modalityId={modalityId}][&courseId={courseId}][&parcelsToAdvance={parcelsToAdvance}]
gerarFinanceiroAntecipacao POST json /financeiro/api/rest/payment-offers/generate-payment
`,
  LyceumFinanceiroApi: `
getLinhaDigitavelBoleto GET json /api/financeiro/cod_boleto/{cdBoleto}/codPessoa/{cdPessoa}/obtem_dados_impressao_boleto
postCalcularValoresTotaisPagamento POST json /api/financeiro/calculaValoresTotaisPagamento
postListaAutorizacoesDebito POST json /api/financeiro/lista_autorizacoes_debito
getListaConfiguracoesCartao GET json /api/financeiro/cod_aluno/{cdAluno}/obtem_config_cartao_de_credito
listaDadosAlunoFinanceiro GET json /api/financeiro/responsavel/{code}/obter_dados_resp_finan
getListaCartoesSalvos GET json /api/financeiro/codPessoa/{cdPessoa}/lista_cartoes_salvos
postPagarComCartaoCredito POST json /api/financeiro/pagarComCartaoCredito
getStatusPedido GET json /api/financeiro/aluno/{aluno}/numPedido/{numPedido}/listarStatusPedido
putCancelarCreditoAutorizado PUT empty /api/financeiro/id_autorizacao_deb_cartao/{id}/desativa_autorizacao
putDesativarCartaoSalvo PUT empty /api/financeiro/id_cartao/{id}/desativa_cartao_salvo
listarCidades POST json /api/pessoas/lista_municipios
listarBairros GET json /api/pessoas/cod_municipio/{cdMunicipio}/lista_bairros
listarEnderecoPais GET json /api/pessoas/listarPaises
listarEnderecoUf GET json /api/pessoas/listarUfs
obterEnderecoComCep GET json /api/pessoas/cep/{cep}/obterEndereco
`,
  AcordoOnlineApi: `
dadosCobrancaAluno GET json /acao-inadimplentes-atend-norvel/aluno
gerarProposta POST json /acao-inadimplentes-atend-norvel
gerarBoleto GET json /gerar-boleto/{codInscrito}
`,
  CandidatoCentralApi: `
getDadosVestibular GET json /v1/ead/central/candidato/vestibular/?candidato={candidato}&concurso={concurso}
getDadosAproveitamento GET json /v1/ead/central/candidato/aproveitamento/?candidato={candidato}&concurso={concurso}
getFormasPagamento GET json /v1/ead/central/candidato/concursolyceum/formaspgto/?curso={curso}&concurso={concurso}&regiao={regiao}
getDadosSegurancaPublica GET json /v1/ead/central/candidato/segurancapublica/?candidato={candidato}&concurso={concurso}
getCandidatoVirouAluno GET json /v1/ead/central/candidato/aluno/?cdCandidato={cdCandidato}
getDadosMensalidade GET json /v1/ead/central/candidato/boletopago/?candidato={candidato}&concurso={concurso}
getDadosCampanhaTroteDoBem GET json /v1/ead/central/candidato/trote-do-bem/?concurso={concurso}&candidato={candidato}
`,
  VestibularDiagnosticoApi: `
criarQuestionario POST json /vestibular-diagnostico
removerProvaAnterior DELETE json /vestibular-diagnostico/{candidato}/{concurso}
getListaQuestoes GET json /vestibular-diagnostico/questoes/{candidato}/{concurso}
getAlternativas GET json /vestibular-diagnostico/alternativas/{idQuestao}
postResposta POST json /vestibular-diagnostico/resposta/{candidato}/{concurso}
getResultado GET json /vestibular-diagnostico/resultado/{candidato}/{concurso}
`,
};

/**
 * Trimming removes the line breaks after the opening and before the closing quote of a table;
 * without it each table would yield an extra endpoint with an empty name at both ends. Only the
 * table as a whole is trimmed, so a row must start at the margin and no blank line may stand
 * between rows. The order of the tables and their rows is kept, which counts where several rows
 * fit one address.
 */
export const endpoints: Endpoint[] = Object.entries(tables).flatMap(([client, table]) =>
  table
    .trim()
    .split('\n')
    .map(line => {
      // Splits at each single space, so a row must have exactly three. A second space in a row
      // would put an empty text where the kind or the path belongs, and whatever follows a space
      // inside a path would be dropped. That is why spaces in addresses are written as "%20", as
      // in "COORDENADOR%20-%20PRESENCIAL" of `getCoordenador`.
      const [method, verb, kind, path] = line.split(' ');
      // The assertion is needed because `Object.entries` and `split` give plain text. It checks
      // nothing at run time: a verb or kind outside the listed ones would pass through unchanged,
      // so compare a new row with its neighbours.
      return {client, method, verb, kind, path} as Endpoint;
    }),
);
