/*
 * Serves the offers of practical classes, their slots and the student's bookings. An offer can
 * have several slots, places are counted per slot, and a booking stores just the id of its slot,
 * from which offer and dates are looked up on each read. `pedido` checks the wanted slot and
 * `alteravel` the existing booking; both throw their refusals, so the handlers touch the counts
 * only after the checks have passed. A booking and the count of its slot must change together.
 */
import type {
  OfertaAgendamento,
  OfertaAgendamentoItem,
  OfertaAgendamentoItemAluno,
} from '../../../App/api/main/ambiente/aulasPraticasTypes.ts';
import {answer, type Answers, type Call} from '../../call.ts';
import {sharedState, state} from '../../state.ts';
import {dayText} from '../../dayText.ts';

interface Horario extends OfertaAgendamentoItem {
  idOfertaAgendamento: number;
  /** The app's types lack this field, but a booking must send back the whole slot with it. */
  idOfertaAgendamentoItem: number;
}

interface Oferta extends OfertaAgendamento {
  idOfertaAgendamento: number;
  cdDisciplina: string;
}

interface Lugar {
  id: number;
  idOfertaAgendamentoItem: number;
}

/**
 * `prazo` is the number of days until the last day on which a booking can be changed: 0 is today,
 * and a negative number is in the past.
 */
const oferta = (idOfertaAgendamento: number, nmOferta: string, now: number, prazo: number): Oferta => ({
  idOfertaAgendamento,
  cdDisciplina: 'CALC1',
  nmPolo: 'DROVENALIA CENTRO',
  nmSala: 'LABORATÓRIO 2',
  idSala: 32,
  nmOferta,
  dtOferta: dayText(now, -7),
  dtExpiraOferta: dayText(now, 30),
  dtAgendaFim: dayText(now, prazo),
  nrCapacidadeAlunos: 20,
});

export const ofertasAulasPraticas = sharedState<Oferta[]>('ofertasAulasPraticas', world => {
  const now = world.now();
  return [
    oferta(801, 'MEDIÇÃO DE ÁREAS E VOLUMES', now, 9),
    oferta(802, 'GRÁFICOS NO COMPUTADOR', now, 9),
    oferta(803, 'TAXAS DE VARIAÇÃO', now, 0),
    oferta(804, 'LIMITES NA PRÁTICA', now, -1),
  ];
});

export const horariosAulasPraticas = sharedState<Horario[]>('horariosAulasPraticas', world => {
  const horario = (
    id: number,
    idOfertaAgendamento: number,
    dias: number,
    hrInicio: string,
    hrFim: string,
  ) => ({
    idOfertaAgendamentoItem: id,
    idOfertaAgendamento,
    dtOferta: dayText(world.now(), dias),
    hrInicio,
    hrFim,
  });
  return [
    horario(8011, 801, 12, '08:00', '10:00'),
    horario(8012, 801, 10, '14:00', '16:00'),
    horario(8013, 801, 12, '19:00', '21:00'),
    horario(8021, 802, 11, '08:00', '10:00'),
    horario(8031, 803, 2, '19:00', '21:00'),
    horario(8032, 803, 3, '08:00', '10:00'),
    horario(8041, 804, 1, '14:00', '16:00'),
  ];
});

export const vagasAulasPraticas = sharedState<Record<number, number>>('vagasAulasPraticas', () => ({
  8011: 3,
  8012: 1,
  8013: 5,
  8021: 0,
  8031: 4,
  8032: 2,
  8041: 6,
}));

/**
 * The first belongs to offer 803, whose last day for changes is today, so it can still be moved or
 * cancelled; the second belongs to 804, whose last day was yesterday, so it can't.
 */
export const agendamentosAulasPraticas = state<Lugar[]>('agendamentosAulasPraticas', () => [
  {id: 9031, idOfertaAgendamentoItem: 8031},
  {id: 9041, idOfertaAgendamentoItem: 8041},
]);

const recusa = (mensagem: string) => answer(400, {mensagem});

/**
 * Joins an offer with values worked out per request. `qtdeDisponivel` adds up the places of its
 * slots, 3 + 1 + 5 = 9 for 801 at the start. Each slot needs an entry in `vagasAulasPraticas`, or
 * the sum becomes NaN. Year, semester and course just repeat the request.
 */
function ofertaDe({shared, params}: Call, id: number) {
  const found = shared(ofertasAulasPraticas).find(({idOfertaAgendamento}) => idOfertaAgendamento === id);
  if (!found) throw answer(404, {message: `${id} is no practical class`});
  const horarios = shared(horariosAulasPraticas).filter(
    ({idOfertaAgendamento}) => idOfertaAgendamento === id,
  );
  const vagas = shared(vagasAulasPraticas);
  return {
    ...found,
    nrAno: Number(params.ano),
    nrSemestre: Number(params.semestre),
    cdCurso: params.cdCurso,
    qtdeDisponivel: horarios.reduce((soma, horario) => soma + vagas[horario.idOfertaAgendamentoItem], 0),
  };
}

/**
 * A body without a slot id arrives here as NaN, which equals nothing, and so ends in the 400.
 */
function horarioDe({shared}: Call, id: number): Horario {
  const found = shared(horariosAulasPraticas).find(horario => horario.idOfertaAgendamentoItem === id);
  if (!found) throw answer(400, {message: `${id} is no slot`});
  return found;
}

/**
 * Returns the id of the wanted slot if it may be booked. For a change, `atual` is the present
 * booking, and keeping its slot passes at once; otherwise the duplicate check would find the
 * booking itself.
 */
function pedido(call: Call, atual?: Lugar): number {
  const {ofertaAgendamentoItem} = call.body<OfertaAgendamentoItemAluno>();
  const {idOfertaAgendamentoItem: id} = horarioDe(
    call,
    Number((ofertaAgendamentoItem as Partial<Horario> | undefined)?.idOfertaAgendamentoItem),
  );
  if (id === atual?.idOfertaAgendamentoItem) return id;
  if (call.of(agendamentosAulasPraticas).some(lugar => lugar.idOfertaAgendamentoItem === id))
    throw recusa('Você já tem um agendamento neste horário.');
  if (call.shared(vagasAulasPraticas)[id] < 1) throw recusa('Não há mais vagas neste horário.');
  return id;
}

function alteravel(call: Call): Lugar {
  const lugar = call.of(agendamentosAulasPraticas).find(({id}) => id === Number(call.params.id));
  if (!lugar) throw answer(404, {mensagem: 'Agendamento não encontrado.'});
  const {idOfertaAgendamento} = horarioDe(call, lugar.idOfertaAgendamentoItem);
  const {dtAgendaFim} = ofertaDe(call, idOfertaAgendamento);
  // Both sides are texts, so they must sort in date order. An equal day passes, which makes the
  // last day itself still count.
  if (String(dtAgendaFim) < dayText(call.world.now()))
    throw recusa('O prazo para alterar este agendamento acabou.');
  return lugar;
}

export default {
  getAgendamentosAulasPraticasDisponiveis: call =>
    call
      .shared(ofertasAulasPraticas)
      .filter(({cdDisciplina}) => cdDisciplina === call.params.cdDisciplina)
      .map(({idOfertaAgendamento}) => ofertaDe(call, idOfertaAgendamento)),
  getAgendamentosRealizados: call =>
    call.of(agendamentosAulasPraticas).flatMap(({id, idOfertaAgendamentoItem}) => {
      const horario = horarioDe(call, idOfertaAgendamentoItem);
      const dados = ofertaDe(call, horario.idOfertaAgendamento);
      // An empty array makes `flatMap` drop a booking for another subject.
      if (dados.cdDisciplina !== call.params.cdDisciplina) return [];
      return {...dados, id, idOfertaAgendamentoItemAluno: id, ofertaAgendamentoItem: horario};
    }),
  getHorariosAgendamentoAulasPraticas: ({shared, params}) =>
    shared(horariosAulasPraticas).filter(
      ({idOfertaAgendamento}) => idOfertaAgendamento === Number(params.idOfertaAgendamento),
    ),
  postAgendamentoAulasPraticas: call => {
    const idOfertaAgendamentoItem = pedido(call);
    call.shared(vagasAulasPraticas)[idOfertaAgendamentoItem]--;
    call.of(agendamentosAulasPraticas).push({id: call.world.nextId(), idOfertaAgendamentoItem});
  },
  putAgendamentoAulasPraticas: call => {
    const lugar = alteravel(call);
    const novo = pedido(call, lugar);
    const vagas = call.shared(vagasAulasPraticas);
    // The old place is given back while `lugar` still holds the old id. If the slot stays the
    // same, the count goes up and down again and ends unchanged.
    vagas[lugar.idOfertaAgendamentoItem]++;
    vagas[novo]--;
    lugar.idOfertaAgendamentoItem = novo;
  },
  deleteAgendamentoAulaPratica: call => {
    const lugar = alteravel(call);
    const lugares = call.of(agendamentosAulasPraticas);
    // `indexOf` compares by identity, so this relies on `alteravel` returning the very object held
    // in the list.
    lugares.splice(lugares.indexOf(lugar), 1);
    call.shared(vagasAulasPraticas)[lugar.idOfertaAgendamentoItem]++;
  },
} satisfies Answers<'MainApi'>;
