/*
 * Runs a student's online exams from schedule to finish. Starting sets `iniciadaEm`, answers
 * collect in `respostas`, and finishing sets `finalizadaEm`. The status is not stored: `statusDe`
 * derives it from these times and the world's clock, so an exam also ends by itself when its time
 * is over. Items and alternatives get their ids from their positions in the exam paper.
 */
import type {InfoAgendamentoAvaliacao, RespostaQuestaoAluno} from '../../../App/api/main/avaliacaoTypes.ts';
import {answer, type Answers, type Call} from '../../call.ts';
import {state} from '../../state.ts';
import {
  bancoDeDados,
  calculo,
  etica,
  type Prova,
  provaDe,
  redes,
  requisitos,
  simulado,
  sistemas,
} from './examPapers.ts';

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;

/** All times are milliseconds since 1970. */
export interface Tentativa {
  idQuestionarioAluno: number;
  idQuestionario: number;
  /** The student can start the exam between `abreEm` and `fechaEm`. */
  abreEm: number;
  fechaEm: number;
  /**
   * Missing until the student starts; its presence separates a running or ended attempt from one
   * that only has a time window.
   */
  iniciadaEm?: number;
  /** Missing, too, if the exam ended because its time was over. */
  finalizadaEm?: number;
  /** Id of the question in this attempt → id of the chosen alternative. */
  respostas: Record<number, number>;
}

export type StatusAvaliacao = 'NAO_DISPONIVEL' | 'LIBERADO' | 'NAO_LIBERADO' | 'EM_ANDAMENTO' | 'FINALIZADO';

export function agendar(
  idQuestionarioAluno: number,
  {idQuestionario, tolerancia}: Prova,
  abreEm: number,
  minutos = tolerancia,
): Tentativa {
  // The window limits only the start, not the exam. Without `minutos` it is the paper's tolerance:
  // `calculo`, with 15, can be started until 15 minutes after `abreEm`.
  const fechaEm = abreEm + minutos * MINUTE;
  return {idQuestionarioAluno, idQuestionario, abreEm, fechaEm, respostas: {}};
}

/**
 * Covers each status except a running exam. For example, 7303 opened 11 minutes ago with a
 * tolerance of 10, so it can no longer start. `momento` is a constant defined further down, so
 * this function must not run before the module has loaded.
 */
export const tentativas = state<Tentativa[]>('tentativas', ({world}) => {
  const now = world.now();
  const semanaPassada = now - 7 * DAY;
  const feita = {iniciadaEm: semanaPassada, finalizadaEm: semanaPassada + 30 * MINUTE};
  return [
    agendar(7101, calculo, now - MINUTE),
    agendar(7102, bancoDeDados, now + 2 * MINUTE),
    {...agendar(7103, bancoDeDados, semanaPassada), ...feita},
    agendar(7201, simulado, now - DAY, 10 * 24 * 60),
    {...agendar(7202, simulado, semanaPassada), ...feita},
    agendar(7203, simulado, semanaPassada),
    agendar(7301, requisitos, momento(now, 7, '19:00')),
    agendar(7302, redes, now + 45 * MINUTE),
    agendar(7303, sistemas, now - 11 * MINUTE),
    agendar(7304, etica, semanaPassada),
  ];
});

/**
 * An attempt that was not started ends at `Infinity`, so it cannot count as finished, however long
 * ago its window closed.
 */
const fimDe = (tentativa: Tentativa) =>
  tentativa.finalizadaEm ??
  (tentativa.iniciadaEm ?? Infinity) + provaDe(tentativa.idQuestionario).duracao * MINUTE;

export function statusDe(tentativa: Tentativa, now: number): StatusAvaliacao {
  // Must come first, because `iniciadaEm` stays set after the end. The limits are exact: at
  // `abreEm` the exam can start, at `fechaEm` it no longer can.
  if (fimDe(tentativa) <= now) return 'FINALIZADO';
  if (tentativa.iniciadaEm) return 'EM_ANDAMENTO';
  if (now < tentativa.abreEm) return 'NAO_DISPONIVEL';
  return now < tentativa.fechaEm ? 'LIBERADO' : 'NAO_LIBERADO';
}

function tempo(milliseconds: number): string {
  // Rounds up, so a clock shows zero only when the time is really over, and negative times become
  // zero. 61,001 ms give 62 seconds, or 00:01:02. Hours are not cut at 24: ten days are 240:00:00.
  const seconds = Math.max(Math.ceil(milliseconds / 1000), 0);
  const parts = [Math.floor(seconds / 3600), Math.floor(seconds / 60) % 60, seconds % 60];
  return parts.map(part => String(part).padStart(2, '0')).join(':');
}

/**
 * The fixed time zone keeps results independent of the machine's own zone.
 */
const local = (instant: number, options: Intl.DateTimeFormatOptions) =>
  new Intl.DateTimeFormat('pt-BR', {timeZone: 'America/Sao_Paulo', ...options}).format(instant);
export const hora = (instant: number) => local(instant, {hour: '2-digit', minute: '2-digit'});
/**
 * Turns the Brazilian order around: 05/03/2026 becomes 2026-03-05, the form that `momento` needs
 * for `Date.parse`.
 */
export const dia = (instant: number) => local(instant, {dateStyle: 'short'}).split('/').reverse().join('-');

/** When clocks in São Paulo show `hhmm`, `dias` days from now. */
export const momento = (now: number, dias: number, hhmm: string): number =>
  Date.parse(`${dia(now + dias * DAY)}T${hhmm}:00-03:00`);

/**
 * Before the start, the time left is the full duration. The tolerance counts down only once the
 * exam has opened. `hrFinal` is the latest possible end: opening at 19:00 with a tolerance of 10
 * and a duration of 30 minutes gives 19:40.
 */
function infoDe(tentativa: Tentativa, now: number): InfoAgendamentoAvaliacao {
  const {idQuestionarioAluno, abreEm, fechaEm, iniciadaEm} = tentativa;
  const {idQuestionario, nmDisciplina, dsTipoOportunidade, duracao, permanencia} = provaDe(
    tentativa.idQuestionario,
  );
  const status = statusDe(tentativa, now);
  // Stops counting at the end of the exam, so a finished attempt keeps its elapsed time.
  const decorrido = iniciadaEm ? Math.min(now, fimDe(tentativa)) - iniciadaEm : 0;
  return {
    idQuestionarioAluno,
    idQuestionario,
    dsStatusAvaliacao: status,
    nrTempoIniciar: tempo(abreEm - now),
    nrTempoFinalizar: tempo(iniciadaEm ? fimDe(tentativa) - now : duracao * MINUTE),
    nrTolerancia: tempo(fechaEm - Math.max(now, abreEm)),
    nrTempoDecorrido: tempo(decorrido),
    nrTempoPermanencia: permanencia,
    flIniciado: iniciadaEm !== undefined,
    flPodeIniciar: status === 'LIBERADO',
    flPodeFinalizar: status === 'EM_ANDAMENTO' && decorrido >= permanencia * MINUTE,
    nmDisciplina,
    nmCurso: 'ENGENHARIA DE SOFTWARE',
    nmPolo: 'DROVENALIA CENTRO',
    dtAvaliacao: dia(abreEm),
    dsTipoOportunidade,
    nmFormaAplicacao: 'ONLINE',
    hrInicial: hora(abreEm),
    hrFinal: hora(fechaEm + duracao * MINUTE),
    nrSemestre: 1,
    nrAno: 2026,
    nrNotaQuestionario: 6,
    dsInstrucoes:
      'A prova é individual. Cada resposta é gravada quando você toca em "Responder".\nSe a conexão cair, abra a avaliação novamente: o tempo continua correndo.',
  };
}

/**
 * The first question of attempt 7101 is item 710101. Ids stay distinct between neighbouring
 * attempts for up to 100 questions.
 */
const idItem = ({idQuestionarioAluno}: Tentativa, posicao: number) => idQuestionarioAluno * 100 + posicao + 1;
/**
 * The third alternative of item 710101 is 7101013. Beyond ten alternatives, ids would run into
 * those of the next item.
 */
const idAlternativa = (item: number, posicao: number) => item * 10 + posicao + 1;

type Pedido = Pick<Call, 'of'>;

const achar = ({of}: Pedido, id: string | number) =>
  of(tentativas).find(({idQuestionarioAluno}) => idQuestionarioAluno === Number(id));

/**
 * For handlers that need an attempt: an id missing from the student's own list ends the request
 * with 404.
 */
function minha(call: Pedido, id: string | number): Tentativa {
  const found = achar(call, id);
  if (!found) throw answer(404, {message: `${id} is no attempt of this student`});
  return found;
}

const recusa = (mensagem: string) => answer(400, {erro: true, mensagem});

const emAndamento = (call: Call): Tentativa => {
  const tentativa = minha(call, call.body<{idQuestionarioAluno: number}>().idQuestionarioAluno);
  // Checked at each write, so answers and finishing are refused as soon as the time is over, even
  // if nobody finished the exam.
  if (statusDe(tentativa, call.world.now()) === 'EM_ANDAMENTO') return tentativa;
  throw recusa('Esta avaliação não está em andamento.');
};

function questaoDe(call: Call) {
  const tentativa = minha(call, call.params.idQuestionarioAluno);
  const id = Number(call.params.idQuestionarioAlunoItem);
  // Item ids are not stored, so they are computed again for each position. An item of another
  // attempt matches none and gives 404.
  const questao = provaDe(tentativa.idQuestionario).questoes.find(
    (_, posicao) => idItem(tentativa, posicao) === id,
  );
  if (!questao) throw answer(404, {message: `${id} is no item of this attempt`});
  return {...questao, id, idEscolhida: tentativa.respostas[id]};
}

export default {
  getValidaQuestionarioAluno: call => {
    // Uses `achar`, not `minha`: an unknown id gives `undefined` here, not a 404.
    const found = achar(call, call.params.idQuestionarioAluno);
    return found && {idQuestionarioAluno: found.idQuestionarioAluno};
  },
  getInfoAgendamento: call => infoDe(minha(call, call.params.idQuestionarioAluno), call.world.now()),
  /** Reversed, so that a test shows whether the app sorts by `nrOrdem`. */
  getInfoItemQuestionarioAluno: call => {
    const tentativa = minha(call, call.params.idQuestionarioAluno);
    const itens = provaDe(tentativa.idQuestionario).questoes.map((_, posicao) => {
      const idQuestionarioAlunoItem = idItem(tentativa, posicao);
      const flRespondido = idQuestionarioAlunoItem in tentativa.respostas;
      return {idQuestionarioAlunoItem, nrOrdem: (posicao + 1) * 10, flRespondido};
    });
    return itens.reverse();
  },
  getEnunciadoQuestao: call => ({dsEnunciado: questaoDe(call).dsEnunciado}),
  getAlternativasQuestao: call => {
    const {id, alternativas, idEscolhida} = questaoDe(call);
    return alternativas.map((dsAlternativa, posicao) => {
      const idQuestionarioAlunoItemAlternativa = idAlternativa(id, posicao);
      // Without an answer, `idEscolhida` is `undefined` and no alternative is selected.
      const flSelecionado = idQuestionarioAlunoItemAlternativa === idEscolhida;
      return {idQuestionarioAlunoItemAlternativa, dsAlternativa, flSelecionado};
    });
  },
  iniciarAvaliacaoDigital: call => {
    const tentativa = minha(call, call.body<{idQuestionarioAluno: number}>().idQuestionarioAluno);
    const now = call.world.now();
    // Comes before the status check, so an attempt already started or ended gets its own message.
    if (tentativa.iniciadaEm) return recusa('Esta avaliação já foi iniciada.');
    if (statusDe(tentativa, now) !== 'LIBERADO')
      return recusa('Esta avaliação não pode ser iniciada neste horário.');
    tentativa.iniciadaEm = now;
  },
  postQuestionarioAlunoAvaliacao: call => {
    const {idQuestionarioAlunoItem, idQuestionarioAlunoItemAlternativa} = call.body<RespostaQuestaoAluno>();
    // A later answer to the same item replaces the earlier one.
    emAndamento(call).respostas[Number(idQuestionarioAlunoItem)] = Number(idQuestionarioAlunoItemAlternativa);
  },
  postFinalizarAvaliacao: call => {
    // From this instant `fimDe` returns the stored time, so the status is 'FINALIZADO' at once.
    emAndamento(call).finalizadaEm = call.world.now();
  },
  // Changes no time; it only answers 404 for an attempt the student does not have.
  updateHorarioFinalSimuladoEnade: call =>
    void minha(call, call.body<{idQuestionarioAluno: number}>().idQuestionarioAluno),
} satisfies Answers<'MainApi'>;
