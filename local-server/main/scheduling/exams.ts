/*
 * Lists a student's exam opportunities and books, moves and cancels them. An opportunity holds its
 * time windows, its count of changes and its reservation; the attempt in `tentativas` holds the
 * opening time, and `horariosDeProva` the free places. `situacaoDe` derives from these and the
 * clock what is allowed, for the lists as well as for the writes. A booking runs its checks first
 * and then changes all three, so a refusal leaves nothing half done. A substitute exam also needs
 * a request from `gerarServicoProvaSub` before it can be booked.
 */
import type {
  AgendamentoAvaliacaoDigital,
  AgendamentoCancelado,
  InsercaoAgendamentoAvaliacao,
  SolicitacaoProvaSub,
} from '../../../App/api/main/agendamentoTypes.ts';
import {answer, type Answers, type Call} from '../../call.ts';
import {state} from '../../state.ts';
import {agendar, dia, hora, momento, statusDe, type Tentativa, tentativas} from '../exams/attempts.ts';
import {
  algoritmos,
  bancoDeDados,
  calculo,
  estatistica,
  etica,
  filosofia,
  fisica,
  type Prova,
  provaDe,
  quimica,
  redes,
  requisitos,
  sistemas,
} from '../exams/examPapers.ts';
import {DS_STATUS} from '../exams/mockExams.ts';
import {cobranca, cobrancas} from '../finance/charges.ts';
import {DURACAO, horarioDoAluno, horariosDeProva, polos} from './examPlaces.ts';

const DAY = 86_400_000;
const MAXIMO_DE_MUDANCAS = 2;
/**
 * One hour, or 3,600,000 ms: `flLiberado` can turn on this long before the attempt opens.
 */
const LIBERADO_ANTES = DAY / 24;

/** All times are milliseconds since 1970. */
export interface Oportunidade {
  id: number;
  idQuestionario: number;
  nrAno: number;
  solicitacao: [inicio: number, fim: number];
  realizacao: [inicio: number, fim: number];
  /** Cancellations count, too. */
  mudancas: number;
  /**
   * `idQuestionarioAluno` links to the attempt in `tentativas`. Without `idHorario`, as in the
   * bookings seeded from an id alone, a cancellation finds no slot and gives no place back.
   */
  reserva?: {idQuestionarioAluno: number; idPolo: number; idHorario?: number};
  /** Missing if the student must pay for the substitute exam. */
  exemptionType?: string;
}

export const oportunidades = state<Oportunidade[]>('oportunidades', ({world}) => {
  const now = world.now();
  // `mais` is spread last, so it can replace any default, including the reservation at centre 31.
  const uma = (
    id: number,
    {idQuestionario}: Prova,
    idQuestionarioAluno?: number,
    mais: Partial<Oportunidade> = {},
  ): Oportunidade => ({
    id,
    idQuestionario,
    nrAno: 2026,
    solicitacao: [momento(now, -5, '00:00'), momento(now, 15, '23:59')],
    realizacao: [momento(now, -2, '00:00'), momento(now, 20, '23:59')],
    mudancas: 0,
    reserva: idQuestionarioAluno ? {idQuestionarioAluno, idPolo: 31} : undefined,
    ...mais,
  });
  // Both windows are over, so rows built with it count as closed. bancoDeDados occurs twice, as 4
  // and 11, with the same `idQuestionario` but different years.
  const passada: Partial<Oportunidade> = {
    solicitacao: [now - 30 * DAY, now - 10 * DAY],
    realizacao: [now - 10 * DAY, now - 3 * DAY],
  };
  return [
    uma(1, algoritmos),
    uma(2, requisitos, 7301, {reserva: {idQuestionarioAluno: 7301, idPolo: 31, idHorario: 502}}),
    uma(3, redes, 7302),
    uma(4, bancoDeDados, 7102, {mudancas: MAXIMO_DE_MUDANCAS}),
    uma(5, calculo, 7101),
    uma(6, sistemas, 7303),
    uma(7, estatistica, undefined, {solicitacao: [now - 20 * DAY, now - DAY], mudancas: 1}),
    uma(8, fisica),
    uma(9, quimica, undefined, {exemptionType: 'ingressante'}),
    uma(10, filosofia, undefined, {exemptionType: 'prouni'}),
    uma(11, bancoDeDados, 7103, {nrAno: 2025, ...passada}),
    uma(12, etica, 7304, passada),
  ];
});

const codigoDe = ({idQuestionario}: Pick<Oportunidade, 'idQuestionario'>) => `D${idQuestionario}`;

/** The same exam in two years, whose bookings the app must keep apart. */
export const cancelados = state<AgendamentoCancelado[]>('agendamentosCancelados', ({world}) =>
  [2026, 2025].map((nrAno, posicao) => {
    // Six days ago for 2026 and 371 days ago for 2025. `dataHora` and `chaveDe` are constants
    // defined further down, so this callback must not run before the module has loaded.
    const antes = world.now() - (6 + 365 * posicao) * DAY;
    return {
      ...chaveDe({idQuestionario: estatistica.idQuestionario, nrAno}),
      dhInsert: dataHora(antes - 3 * DAY),
      dtAvaliacao: dia(antes + DAY),
      hrInicial: '19:00',
      hrFinal: '20:30',
      nmPolo: 'DROVENALIA CENTRO',
      dhCancelado: dataHora(antes),
    };
  }),
);

/** Requests for substitute exams that no booking has used yet: id of the exam → id of the request. */
export const servicosProvaSub = state<Record<string, number>>('servicosProvaSub', () => ({}));

const dataHora = (instant: number) => `${dia(instant)}T${hora(instant)}:00`;

const chaveDe = ({idQuestionario, nrAno}: Pick<Oportunidade, 'idQuestionario' | 'nrAno'>) => ({
  idQuestionario,
  nrAno,
  nrSemestre: 1,
  cdDisciplina: codigoDe({idQuestionario}),
});

const isSubstitutiva = ({idQuestionario}: Oportunidade) =>
  provaDe(idQuestionario).dsTipoOportunidade === 'SUBSTITUTIVA';

const tentativaDe = ({of}: Pick<Call, 'of'>, {reserva}: Oportunidade): Tentativa | undefined =>
  of(tentativas).find(({idQuestionarioAluno}) => idQuestionarioAluno === reserva?.idQuestionarioAluno);

const entre = (now: number, [inicio, fim]: [number, number]) => inicio <= now && now <= fim;

/**
 * Booking needs an open request window and no attempt; `mudancas` plays no part in it, so a
 * student who has cancelled twice can still book, but not change that booking. Cancelling or
 * moving needs an attempt, an open window and fewer than two changes.
 */
function situacaoDe(call: Call, oportunidade: Oportunidade) {
  const now = call.world.now();
  const tentativa = tentativaDe(call, oportunidade);
  const status = tentativa && statusDe(tentativa, now);
  const podeSolicitar = entre(now, oportunidade.solicitacao);
  // Compares days, not instants: an exam at 19:00 can be changed until midnight before its day.
  // The texts must sort in date order for `<` to work.
  const emTempo = tentativa && dia(now) < dia(tentativa.abreEm);
  return {
    tentativa,
    status,
    flPodeAgendar: !tentativa && podeSolicitar,
    flPodeCancelarAgendamento:
      Boolean(emTempo) && podeSolicitar && oportunidade.mudancas < MAXIMO_DE_MUDANCAS,
    flEncerrado: status === 'FINALIZADO' || oportunidade.realizacao[1] < now,
  };
}

/**
 * Date, hours and `flAgendado` come from the attempt, but the centre comes from the reservation,
 * so the two must be set and cleared together. Without an attempt, a change count above zero picks
 * the 'Cancelado' text. `tentativa!` holds because a status exists only with an attempt.
 */
function linhaDe(call: Call, oportunidade: Oportunidade): AgendamentoAvaliacaoDigital {
  const {idQuestionario, reserva, solicitacao, realizacao} = oportunidade;
  const {nmDisciplina, dsTipoOportunidade} = provaDe(idQuestionario);
  const {tentativa, status, flPodeAgendar, flPodeCancelarAgendamento} = situacaoDe(call, oportunidade);
  const polo = polos.find(({idPolo}) => idPolo === reserva?.idPolo);
  const semReserva = oportunidade.mudancas ? 'Agendamento Cancelado' : 'Agendamento pendente';
  return {
    ...chaveDe(oportunidade),
    id: oportunidade.id,
    idQuestionarioAluno: tentativa?.idQuestionarioAluno ?? null,
    cdAluno: call.aluno.conta.cdUsuario,
    nmDisciplina,
    dsSitDetalhe: 'CURSANDO',
    dsTipoOportunidade,
    dsStatus: status ? DS_STATUS[status] : semReserva,
    dhInicioSolicitacao: dataHora(solicitacao[0]),
    dhFimSolicitacao: dataHora(solicitacao[1]),
    dhInicioRealizacao: dataHora(realizacao[0]),
    dhFimRealizacao: dataHora(realizacao[1]),
    flAgendado: Boolean(tentativa),
    dtAvaliacao: tentativa ? dia(tentativa.abreEm) : null,
    hrInicial: tentativa ? hora(tentativa.abreEm) : null,
    hrFinal: tentativa ? hora(tentativa.abreEm + DURACAO) : null,
    nmPolo: polo?.nmPolo,
    idPolo: polo?.idPolo,
    idPoloAluno: 31,
    flPodeAgendar,
    flPodeCancelarAgendamento,
    flPodeIniciar: status === 'LIBERADO',
    flPodeResponder: status === 'EM_ANDAMENTO',
    flTempoExcedido: status === 'NAO_LIBERADO',
    flLiberado: status === 'NAO_DISPONIVEL' && tentativa!.abreEm - call.world.now() <= LIBERADO_ANTES,
    flTransicao: Boolean(polo?.flTransicao),
  };
}

const linhas = (call: Call, encerrados: boolean) =>
  call
    .of(oportunidades)
    .filter(oportunidade => situacaoDe(call, oportunidade).flEncerrado === encerrados)
    .map(oportunidade => linhaDe(call, oportunidade));

/**
 * A refusal by the booking rules has status 200, so the caller must look at `erro`.
 */
const recusa = (mensagem: string) => answer(200, {erro: true, mensagem});

/**
 * Compares as text, so an id from the parameters matches as well as a number from a body. Closed
 * opportunities are skipped, which keeps number 11 from being taken for this year's bancoDeDados.
 * Callers change the returned object in place.
 */
function oportunidadeDe(call: Call, idQuestionario: unknown): Oportunidade {
  const found = call
    .of(oportunidades)
    .find(um => String(um.idQuestionario) === String(idQuestionario) && !situacaoDe(call, um).flEncerrado);
  if (!found) throw answer(404, {message: `${idQuestionario} is no exam of this student`});
  return found;
}

/**
 * Undoes a reservation, for a cancellation and for a move alike; `reserva` must be set. The row is
 * read first, because its date and hours come from the attempt that is removed below.
 */
function desfazer(call: Call, oportunidade: Oportunidade) {
  const {dtAvaliacao, hrInicial, hrFinal, nmPolo} = linhaDe(call, oportunidade);
  const {idQuestionarioAluno, idHorario} = oportunidade.reserva!;
  const agora = dataHora(call.world.now());
  call.of(cancelados).push({
    ...chaveDe(oportunidade),
    dhInsert: agora,
    dhCancelado: agora,
    ...{dtAvaliacao, hrInicial, hrFinal, nmPolo},
  });
  const horario = call.shared(horariosDeProva).find(um => um.idHorario === idHorario);
  if (horario) horario.vagas += 1;
  // This puts a new list in place of the old one, so code that goes on to add an attempt has to
  // read the list again with `of`.
  call.set(
    tentativas,
    call.of(tentativas).filter(um => um.idQuestionarioAluno !== idQuestionarioAluno),
  );
  oportunidade.reserva = undefined;
  oportunidade.mudancas += 1;
}

const PRAZO = 'O prazo para alterar ou cancelar este agendamento terminou.';

export default {
  getAgendamentosAvaliacaoAtivas: call => linhas(call, false),
  getAgendamentosAvaliacaoEncerradas: call => linhas(call, true),
  getHistoricoAgendamento: ({of}) => of(cancelados),
  getFaq: () => [
    {
      id: 1,
      dsDuvida: 'Posso alterar o dia da minha avaliação?',
      dsResposta: '<p>Sim, <b>duas vezes</b>, até 23h59 do dia anterior ao dia agendado.</p>',
    },
    {
      id: 2,
      dsDuvida: 'O que devo levar no dia da avaliação?',
      dsResposta: '<ul><li>Um documento com foto</li><li>Seu R.A. e sua senha</li></ul>',
    },
  ],

  // The student's own slot can't be booked again, only cancelled. Another slot can be booked if it
  // has places and the student may either make a booking or move the present one; 503 starts with
  // 0 places and so is closed to both.
  getHorariosDisponiveisAgendamentoPolo: call => {
    const oportunidade = oportunidadeDe(call, call.params.idQuestionario);
    const {flPodeAgendar, flPodeCancelarAgendamento} = situacaoDe(call, oportunidade);
    return call
      .shared(horariosDeProva)
      .filter(({idPolo}) => String(idPolo) === call.params.idPolo)
      .map(horario => {
        const flReservado = horario.idHorario === oportunidade.reserva?.idHorario;
        return horarioDoAluno(horario, {
          flPodeAgendar: horario.vagas > 0 && !flReservado && (flPodeAgendar || flPodeCancelarAgendamento),
          flPodeCancelarAgendamento: flReservado && flPodeCancelarAgendamento,
          idQuestionarioAluno: flReservado ? oportunidade.reserva?.idQuestionarioAluno : null,
        });
      });
  },

  // Stores the request under the exam's id, where `postAgendamento` looks for it; a second request
  // replaces the first. Without an `exemptionType` a charge is added too, and `cobranca` gets
  // 800,000 plus the request's id, so 12 gives 800,012.
  gerarServicoProvaSub: call => {
    const {idQuestionario, cdAluno} = call.body<SolicitacaoProvaSub>();
    if (cdAluno !== call.aluno.conta.cdUsuario) return answer(403, {message: 'Another student'});
    const {exemptionType} = oportunidadeDe(call, idQuestionario);
    const idServico = call.world.nextId();
    call.of(servicosProvaSub)[idQuestionario] = idServico;
    if (!exemptionType)
      call
        .of(cobrancas)
        .push(cobranca(call.world.now(), 800_000 + idServico, 10, {tipoCobranca: 2, valor: 75}));
    return {idServico, exemptionType};
  },
  // Serves first bookings and moves. The slot must match in id, centre and day, so an id sent with
  // a different day is turned down.
  postAgendamento: call => {
    const {idQuestionario, idPolo, idHorario, dtAvaliacao} = call.body<InsercaoAgendamentoAvaliacao>();
    const oportunidade = oportunidadeDe(call, idQuestionario);
    const {flPodeAgendar, flPodeCancelarAgendamento} = situacaoDe(call, oportunidade);
    const horario = call
      .shared(horariosDeProva)
      .find(um => um.idHorario === idHorario && um.idPolo === idPolo && dia(um.inicio) === dtAvaliacao);
    if (!horario) return answer(400, {message: 'This study centre has no such slot'});
    if (!flPodeAgendar && !flPodeCancelarAgendamento) return recusa(PRAZO);
    if (!horario.vagas) return recusa('As vagas para este horário foram preenchidas.');
    const servicos = call.of(servicosProvaSub);
    // A move needs its own request too, since a successful booking deletes the one it used.
    if (isSubstitutiva(oportunidade) && !servicos[idQuestionario])
      return recusa('A prova substitutiva não tem um serviço gerado.');

    // Past this point nothing refuses. The old booking must be undone before the new one is
    // stored, because `desfazer` clears `reserva`. It also counts the change: a move with
    // `mudancas` at 1 leaves 2, and no further move is allowed.
    if (oportunidade.reserva) desfazer(call, oportunidade);
    delete servicos[idQuestionario];
    horario.vagas -= 1;
    const idQuestionarioAluno = call.world.nextId();
    call.of(tentativas).push(agendar(idQuestionarioAluno, provaDe(idQuestionario), horario.inicio));
    oportunidade.reserva = {idQuestionarioAluno, idPolo: horario.idPolo, idHorario: horario.idHorario};
    return undefined;
  },
  // Searches closed opportunities too and leaves it to `situacaoDe` to refuse a booking whose time
  // for changes is over.
  cancelarAgendamento: call => {
    const {idQuestionarioAluno} = call.body<{idQuestionarioAluno: number}>();
    const oportunidade = call
      .of(oportunidades)
      .find(({reserva}) => reserva?.idQuestionarioAluno === idQuestionarioAluno);
    if (!oportunidade) return answer(404, {erro: true, mensagem: 'Agendamento não encontrado.'});
    if (!situacaoDe(call, oportunidade).flPodeCancelarAgendamento) return recusa(PRAZO);
    desfazer(call, oportunidade);
    return undefined;
  },
} satisfies Answers<'MainApi'>;
