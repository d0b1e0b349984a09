/*
 * Holds the study centres and the exam slots with their free places, and turns a slot into the
 * form the app reads. The slots are shared state, since the bookings in exams.ts take places from
 * them and give them back. Times stay in milliseconds until `horarioDoAluno` writes them as day
 * and hour.
 */
import type {HorarioAvaliacao, PoloAvaliacao} from '../../../App/api/main/agendamentoTypes.ts';
import type {Answers} from '../../call.ts';
import {sharedState} from '../../state.ts';
import {dia, hora, momento} from '../exams/attempts.ts';

const MINUTE = 60_000;

export const DURACAO = 90 * MINUTE;

/**
 * The answer at the end adds `idQuestionario` from the request.
 */
type Polo = Omit<PoloAvaliacao, 'idQuestionario'>;

export const polos: Polo[] = [
  {idPolo: 32, nmPolo: 'DROVENALIA JARDIM DAS ACÁCIAS', flTransicao: true},
  {idPolo: 31, nmPolo: 'DROVENALIA CENTRO', flTransicao: false},
  {idPolo: 33, nmPolo: 'DROVENALIA VILA NOVA', flTransicao: false},
];

export interface Horario {
  idHorario: number;
  idPolo: number;
  inicio: number;
  vagas: number;
}

/** Not sorted by day, so that a test shows whether the app sorts them. */
export const horariosDeProva = sharedState<Horario[]>('horariosDeProva', world => {
  // Counts days from the world's clock: slot 502 is seven days ahead at 19:00, with two places.
  const em = (idHorario: number, idPolo: number, dias: number, hhmm: string, vagas: number): Horario => ({
    idHorario,
    idPolo,
    inicio: momento(world.now(), dias, hhmm),
    vagas,
  });
  return [
    em(501, 31, 10, '08:00', 4),
    em(502, 31, 7, '19:00', 2),
    em(503, 31, 7, '20:30', 0),
    em(504, 31, 7, '14:00', 5),
    em(505, 31, 10, '19:00', 1),
    em(506, 31, 11, '19:00', 1),
    em(507, 31, 12, '19:00', 30),
    em(511, 32, 8, '19:00', 12),
    em(512, 32, 9, '19:00', 12),
  ];
});

/**
 * The end is derived, so a start at 19:00 gives 20:30. Zero places give the text for a full slot.
 * The fields in `aluno` come from the caller, which knows the student's booking.
 */
export const horarioDoAluno = (
  {idHorario, inicio, vagas}: Horario,
  aluno: Pick<HorarioAvaliacao, 'flPodeAgendar' | 'flPodeCancelarAgendamento' | 'idQuestionarioAluno'>,
): HorarioAvaliacao => ({
  idHorario,
  dtAvaliacao: dia(inicio),
  hrInicial: hora(inicio),
  hrFinal: hora(inicio + DURACAO),
  nrVagasDisponiveis: vagas,
  dsIndisponivel: vagas ? null : 'Vagas esgotadas',
  ...aluno,
});

export default {
  getAgendamentoPolos: ({params}) =>
    polos.map(polo => ({...polo, idQuestionario: Number(params.idQuestionario)})),
} satisfies Answers<'MainApi'>;
