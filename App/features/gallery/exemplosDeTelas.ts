/*
 * Holds sample params by route name and title, for opening screens with fitting data. Small
 * builders fill in what examples share, while async functions fetch params from the API when they
 * are called. The map's type ties each entry to its route, so an example that doesn't fit the
 * route's params fails to compile.
 */
import {avaApi} from '@/api/ava/AvaApi';
import {acordoOnlineApi} from '@/api/ead/AcordoOnlineApi';
import type {Topico} from '@/api/main/forumTypes';
import {mainApi} from '@/api/main/MainApi';
import {dataOf} from '@/core/http/dataOf';
import type {RouteName, RouteParams} from '@/core/navigation/routeTypes';

/**
 * The rule sits in a regra object of its own: regra('CPA', 'Avaliação') gives {regra: {cdRegra:
 * 'CPA', nmRegra: 'Avaliação'}}.
 */
const regra = (cdRegra: string, nmRegra: string) => ({regra: {cdRegra, nmRegra}});

/**
 * The examples differ in nothing but the id, so the state named in a title has to come from what
 * is answered for that id.
 */
const questionario = (idQuestionario: number) => ({
  questionario: {idQuestionario, tipo: 'Atividade'},
  cdShortname: 'CALC1_51_2026',
});

/**
 * mais is spread last, so it can replace the defaults as well as add fields. flResposta belongs to
 * the forum, not the topic: topico(721, 'Calendário das provas', {}, false) needs the empty object
 * to reach it.
 */
const topico = (id: number, dsTema: string, mais: Partial<Topico> = {}, flResposta = true) => ({
  forum: {id: 71, flResposta},
  topico: {id, dsTema, flAnexo: true, ...mais},
  cdShortname: 'CALC1_51_2026',
});

/**
 * Falls back to the first open charge when none has type 7. With no open charge at all, cobranca
 * is undefined.
 */
async function cobrancaAberta() {
  const abertas = dataOf(await mainApi().getCobrancasEmAberto()) ?? [];
  // 7 stands for a credit card.
  return {cobranca: abertas.find(({tipoPagamento}) => tipoPagamento === 7) ?? abertas[0]};
}

/**
 * Missing data becomes an empty list, so the screen gets an array either way.
 */
const acordosAPagar = async () => ({
  acordosPagar: dataOf(await avaApi().getIsAcaoInadimplentes()) ?? [],
});

/**
 * Falls back to an empty object, the same value that doisCartoes passes as dadosCobrancas.
 */
const dividaAberta = async () => ({
  dadosCobrancas: dataOf(await acordoOnlineApi().dadosCobrancaAluno()) ?? {},
});

/**
 * Serves the screens of both cards, so they agree on the split: 389.90 and 45.00, together 434.90.
 * The amounts are text here, unlike the number in antecipacao.
 */
const doisCartoes = {
  dadosCobrancas: {},
  atendimento: {marelva: 7002, marelva2: 7003},
  valorCartao1: '389.90',
  valorCartao2: '45.00',
};

/**
 * Shared by several examples; "Assinado" copies it and replaces only the status, and the history
 * screen takes just its documento.
 */
const contrato = {documento: 'TBR_ALUNO_CONTRATO', status: 'Não Entregue'};

/**
 * The examples pass 'C' for a credit card and 'D' for a debit card; the rest stays the same.
 */
const antecipacao = (formaPagamento: string) => ({atendimento: 7002, valor: 350.91, formaPagamento});

/**
 * Takes the first exam that can be scheduled, else the first active one; an empty answer leaves
 * agendamento undefined.
 */
async function provaParaAgendar() {
  const ativos = dataOf(await mainApi().getAgendamentosAvaliacaoAtivas()) ?? [];
  return {agendamento: ativos.find(({flPodeAgendar}) => flPodeAgendar) ?? ativos[0]};
}

/**
 * Params stand ready or come from a function, so a reader of the map has to call and await the
 * functions first.
 */
type Exemplo<N extends RouteName> = RouteParams<N> | (() => Promise<RouteParams<N>>);

/**
 * Only the offer's id and name vary between the class with vacancies and the full one.
 */
const aulaPratica = (idOfertaAgendamento: number, nmOferta: string) => ({
  idOfertaAgendamento,
  nmOferta,
  nmPolo: 'DROVENALIA CENTRO',
  nmSala: 'LABORATÓRIO 2',
  idSala: 32,
  nrAno: 2026,
  nrSemestre: 1,
  cdCurso: 'HGRAD_ENF',
  cdDisciplina: 'CALC1',
});

/** The gallery's page "routes" lists each example under its title. */
export const exemplosDeTelas: {[N in RouteName]?: Record<string, Exemplo<N>>} = {
  AcordoOnlineWrapperScreen: {
    'O que há a negociar': {screen: 'AcordoOnlinePreScreen'},
    Acordo: {screen: 'AcordoOnlineScreen'},
    'Pagamento de um acordo': {
      screen: 'AcordoOnlinePagamentoScreen',
      params: {data: {aluno: '723456-6', codInscrito: 'AC5501', numBoleto: 8101, valor: '180.00'}},
    },
  },
  AssinaturaConcluidaScreen: {'': {documento: contrato}},
  AvaliacaoDigitalScreen: {
    'Prova aberta': {item: {idQuestionarioAluno: 7101}},
    'Prova ainda fechada': {item: {idQuestionarioAluno: 7102}},
    'Prova finalizada': {item: {idQuestionarioAluno: 7103}},
    'Prova de outro aluno': {item: {idQuestionarioAluno: 1}},
  },
  AvaliacaoSaeScreen: {'': {sae: {idSolicitacao: 917}}},
  CertificadoConclusaoHistoricoEscolar: {
    'Todos os documentos': {
      validacoes: {
        showButtonHistorico: true,
        showBtnDeclaracao: true,
        disabledButtonCertificadoConclusaoHistorico: true,
      },
      dadosConclusao: {anoConclusao: 2020, dataConclusao: '18/12/2020'},
    },
    'Só o certificado, sem datas': {},
  },
  DetalheDocumentoScreen: {
    'A assinar': {documento: contrato},
    Assinado: {documento: {...contrato, status: 'Assinado pelo aluno'}},
  },
  DetalhesSaeScreen: {
    'Atendimento com anexos': {sae: {idSolicitacao: 931}},
    'Atendimento a avaliar': {sae: {idSolicitacao: 917}},
  },
  DisciplinaScreen: {
    'Cálculo I': {disciplina: {cdShortname: 'CALC1_51_2026', nmDisciplina: 'CÁLCULO I'}},
    'Banco de dados': {disciplina: {cdShortname: 'BDADO_51_2026', nmDisciplina: 'BANCO DE DADOS'}},
    'Oficina de redação (presencial)': {
      disciplina: {
        cdShortname: 'OFIRED_51_2026',
        nmDisciplina: 'OFICINA DE REDAÇÃO',
        dsCaminhoTemplate: 'template-presencial-2',
      },
    },
    'Excel para o dia a dia (trilha)': {disciplina: {cdShortname: 'TP_EXCEL', cdDisciplina: 'TPEXC'}},
  },
  DocumentosAssinaturaHistoricoScreen: {'': {documento: contrato.documento}},
  FinanceiroAcordosGeradosScreen: {'': acordosAPagar},
  FinanceiroDescontoPorAntecipacaoInformarCartaoScreen: {
    'Cartão de crédito': antecipacao('C'),
    'Cartão de débito': antecipacao('D'),
  },
  FinanceiroDescontoPorAntecipacaoScreen: {
    'Cinco mensalidades': {dadosCheckAntecipacao: {availableToAdvanceQty: 5}},
  },
  FinanceiroPagamentoCartaoScreen: {'Cobrança em aberto': cobrancaAberta},
  FinanceiroRenegociacaoPagamentoDoisCartoesCartao1Screen: {'': doisCartoes},
  FinanceiroRenegociacaoPagamentoDoisCartoesCartao2Screen: {'': doisCartoes},
  FinanceiroRenegociacaoPagamentoDoisCartoesScreen: {'Devedor, aba Negociação': dividaAberta},
  FormularioAgendamentoAulasPraticasScreen: {
    'Aula com vagas': {item: aulaPratica(801, 'MEDIÇÃO DE ÁREAS E VOLUMES')},
    'Aula lotada': {item: aulaPratica(802, 'GRÁFICOS NO COMPUTADOR')},
  },
  ForumScreen: {
    'Tópico com respostas': topico(711, 'Onde os limites aparecem no dia a dia?'),
    'Tópico sem respostas': topico(712, 'Derivadas: por onde começar?'),
    'Prazo encerrado': topico(713, 'Para que serve uma integral?', {
      dtInicial: '2025-03-01',
      prazoTopicoList: [{id: 1, nrPorcentagem: 50, dtDataFinal: '2025-03-10T23:59:00'}],
    }),
    'Fórum que não aceita respostas': topico(721, 'Calendário das provas', {}, false),
  },
  QuestionarioScreen: {
    'Questionário aberto': questionario(503),
    'Questionário que não começou': questionario(505),
    'Questionário finalizado': questionario(502),
    'Questionário com gabarito': questionario(501),
  },
  QuizNpsScreen: {'': {regraAcessoAtiva: regra('QUIZ_NPS', 'Pesquisa de satisfação')}},
  RegrasAcessoScreen: {
    'Dois avisos': {regrasAcesso: [regra('CPA', 'Avaliação'), regra('QUIZ_NPS', 'Pesquisa de satisfação')]},
  },
  SelecionarHorarioAgendamentoAvaliacaoDigitalScreen: {'Prova a agendar': provaParaAgendar},
};
