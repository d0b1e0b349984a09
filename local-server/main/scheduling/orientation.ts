/*
 * Lets a student see, book and cancel orientation classes. The classes and their free places are
 * shared state, the student's bookings are read through `of`, and the id of the class links the
 * three. Booking takes a place and adds an entry; cancelling has to undo both, or the count of
 * places no longer fits the bookings.
 */
import type {
  NovaPortalTurmaInscricao,
  PortalTurma,
  PortalTurmaInscricao,
} from '../../../App/api/main/lyceum/ambientacaoPresencial.ts';
import {answer, type Answers} from '../../call.ts';
import {sharedState, state} from '../../state.ts';
import {dayText} from '../../dayText.ts';

export const tiposAmbientacao = sharedState('tiposAmbientacao', () => [
  '',
  'AMBIENTAÇÃO GERAL',
  'LABORATÓRIOS',
  'BIBLIOTECA',
]);

const turma = (
  now: number,
  id: number,
  dias: number,
  tipoTurma: string,
  nmTurma: string,
  horas: [string, string],
): PortalTurma => {
  // Both hours carry the full date: '08:00' becomes the day's text followed by 'T08:00:00'.
  const [hrAgendamento, hrAgendamentoFim] = horas.map(hora => `${dayText(now, dias)}T${hora}:00`);
  return {id, tipoTurma, nmTurma, dtAgendamento: dayText(now, dias), hrAgendamento, hrAgendamentoFim};
};

export const turmasAmbientacao = sharedState<PortalTurma[]>('turmasAmbientacao', world => {
  const now = world.now();
  return [
    turma(now, 611, 5, 'AMBIENTAÇÃO GERAL', 'SALA 12', ['08:00', '10:00']),
    turma(now, 612, 6, 'AMBIENTAÇÃO GERAL', 'AUDITÓRIO', ['19:00', '21:00']),
    turma(now, 613, 8, 'LABORATÓRIOS', 'LABORATÓRIO DE ANATOMIA', ['14:00', '16:00']),
  ];
});

/** By the id of the class. For a full one the answer is empty, not 0. */
export const vagasAmbientacao = sharedState<Record<number, number>>('vagasAmbientacao', () => ({
  611: 5,
  612: 0,
  613: 1,
}));

/**
 * A booking from 20 days ago for class 601, which is in neither the open classes nor the counts of
 * places.
 */
export const inscricoesAmbientacao = state<PortalTurmaInscricao[]>('inscricoesAmbientacao', ({world}) => [
  {
    id: 621,
    idPortalTurma: turma(world.now(), 601, -20, 'AMBIENTAÇÃO GERAL', 'SALA 3', ['08:00', '10:00']),
  },
]);

export default {
  getListaTiposAgendamentosAmbientacaoPresencial: ({shared}) => shared(tiposAmbientacao),
  getAmbientacaoPresencialTurmasAbertas: ({shared}) => shared(turmasAmbientacao),
  getAmbientacaoPresencialVagasAbertas: ({shared, params}) =>
    shared(vagasAmbientacao)[Number(params.id)] || undefined,
  getAmbientacaoPresencialHistoricoAgendamentos: ({of}) => of(inscricoesAmbientacao),
  // The checks come before either change. A count of 0 and an unknown class id both stop at the
  // check of `vagas`, so the decrement can't start from undefined or go below 0. The booking
  // stores the whole class from the request, not just its id.
  postAmbientacaoPresencialAgendar: ({of, shared, body, aluno, world}) => {
    const {cdAluno, idPortalTurma} = body<NovaPortalTurmaInscricao>();
    const recusa = (pretty: string) => answer(400, {errors: [{pretty}]});
    if (cdAluno.aluno !== aluno.conta.cdUsuario) return recusa('O aluno não confere com o acesso.');
    const vagas = shared(vagasAmbientacao);
    const id = Number(idPortalTurma.id);
    if (!vagas[id]) return recusa('As vagas para essa sala acabaram.');
    if (of(inscricoesAmbientacao).some(({idPortalTurma: outra}) => outra.id === id))
      return recusa('Você já está inscrito nessa sala.');
    vagas[id]--;
    of(inscricoesAmbientacao).push({id: world.nextId(), idPortalTurma});
  },
  deleteAmbientacaoPresencialAgendar: ({of, shared, params}) => {
    const inscricoes = of(inscricoesAmbientacao);
    const posicao = inscricoes.findIndex(({id}) => id === Number(params.id));
    if (posicao < 0) return answer(404, {message: `${params.id} is no booking of this student`});
    const [{idPortalTurma}] = inscricoes.splice(posicao, 1);
    const vagas = shared(vagasAmbientacao);
    // Class 601 has no count at first, so cancelling booking 621 starts from 0 and leaves 1.
    vagas[Number(idPortalTurma.id)] = (vagas[Number(idPortalTurma.id)] ?? 0) + 1;
  },
} satisfies Answers<'MainApi'>;
