/*
 * Runs an entrance exam with a fixed set of questions. An exam must be created before its
 * questions can be listed, answers stored or a result given; these steps find it in the shared
 * `provas` by candidate and contest. A passing result is also written to `vestibulares`, where the
 * enrolment code keeps its state. Every handler is wrapped in `comToken`, so a request without the
 * integration token gets a 401 before it touches an exam.
 */
import type {
  AlternativaVestibular,
  QuestaoVestibular,
} from '../../App/api/vestibular/VestibularDiagnosticoApi.ts';
import {answer, type Answers, type Call, type Handler} from '../call.ts';
import {vestibulares} from '../candidato/enrolment.ts';
import {settings} from '../settings.ts';
import {sharedState} from '../state.ts';

interface Questao extends Required<QuestaoVestibular> {
  alternativas: AlternativaVestibular[];
  /** The id of the right alternative. */
  certa: number;
}

/**
 * `certa` is passed as a position counted from 1 and stored as an id. For question 902 the
 * alternatives become 9021, 9022 and 9023, and position 2 gives 9022. More than nine alternatives
 * could collide with the ids of the next question.
 */
const questao = (idQuestao: number, dsQuestao: string, certa: number, ...textos: string[]): Questao => ({
  idQuestao,
  dsQuestao,
  alternativas: textos.map((dsAlternativa, posicao) => ({
    idAlternativa: idQuestao * 10 + posicao + 1,
    dsAlternativa,
  })),
  certa: idQuestao * 10 + certa,
});

const questoes = [
  questao(
    901,
    '<p>Uma biblioteca recebeu <b>120 livros</b> e guardou 3/4 deles. Quantos livros ficaram de fora?</p>',
    1,
    '<p>30</p>',
    '<p>40</p>',
    '<p>90</p>',
    '<p>Nenhum, pois a biblioteca guardou todos os livros que recebeu da editora</p>',
  ),
  questao(
    902,
    '<p>Qual é o valor de !@\\frac{1}{2}+\\frac{1}{4}@!?</p>',
    2,
    '<p>!@\\frac{2}{6}@!</p>',
    '<p>!@\\frac{3}{4}@!</p>',
    '<p>!@\\frac{1}{8}@!</p>',
  ),
  questao(
    903,
    '<p>“Quem lê viaja sem sair do lugar.”</p><p>Que figura de linguagem há nesta <span style="color: #000000">frase</span>?</p>',
    3,
    '<p>Onomatopeia</p>',
    '<p>Eufemismo</p>',
    '<p>Metáfora</p>',
  ),
];

interface Prova {
  /** Id of the question → id of the chosen alternative. */
  respostas: Record<string, unknown>;
}

export const provas = sharedState<Record<string, Prova>>('provas', () => ({}));

/**
 * Joins the values as text, so that numbers from a body and strings from a path give the same key.
 */
const chaveDe = ({candidato, concurso}: Record<string, unknown>) => `${candidato}/${concurso}`;

/**
 * Throws the 404 rather than returning it, so callers can use the exam without a check.
 */
function provaDe({shared, params}: Call): Prova {
  const prova = shared(provas)[chaveDe(params)];
  if (!prova) throw answer(404, {message: 'Nenhuma prova iniciada'});
  return prova;
}

/** All copies of the app send the same token. */
const comToken =
  <Body>(handler: Handler<Body>): Handler<Body> =>
  call =>
    call.headers.authorization === `Bearer ${settings.tokenIntegration}`
      ? handler(call)
      : answer(401, {message: 'Negado'});

/**
 * With three questions the threshold is 0.6, so one right answer passes and none fails. The
 * comparison is strict: an id stored as text would not count.
 */
const isAprovada = ({respostas}: Prova) =>
  questoes.filter(({idQuestao, certa}) => respostas[idQuestao] === certa).length >= questoes.length / 5;

export default {
  removerProvaAnterior: comToken(({shared, params}) => {
    delete shared(provas)[chaveDe(params)];
    return {};
  }),
  criarQuestionario: comToken(({shared, body}) => {
    // Starting again replaces the exam and drops its earlier answers.
    shared(provas)[chaveDe(body())] = {respostas: {}};
    return {};
  }),
  getListaQuestoes: comToken(call => {
    provaDe(call);
    // Copies just these fields, so that `certa` isn't sent to the app.
    return questoes.map(({idQuestao, dsQuestao}) => ({idQuestao, dsQuestao}));
  }),
  getAlternativas: comToken(({params}) => {
    const {alternativas} = questoes.find(({idQuestao}) => `${idQuestao}` === params.idQuestao) ?? {};
    return (
      alternativas?.map(({idAlternativa, dsAlternativa}) => ({idAlternativa, dsAlternativa})) ??
      answer(404, {message: 'Questão não encontrada'})
    );
  }),
  postResposta: comToken(call => {
    const {idQuestao, idAlternativa} = call.body<{idQuestao: number; idAlternativa: number}>();
    // Keyed by question, so a second answer to the same question replaces the first.
    provaDe(call).respostas[idQuestao] = idAlternativa;
    return {};
  }),
  getResultado: comToken(call => {
    const flAprovado = isAprovada(provaDe(call)) ? 1 : 0;
    // A failed exam leaves the candidate's entry as it was.
    if (flAprovado) call.shared(vestibulares)[call.params.candidato] = {flVestibular: '1', flAprovado: '1'};
    return {flAprovado};
  }),
} satisfies Answers<'VestibularDiagnosticoApi'>;
