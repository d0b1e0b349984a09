/*
 * Lists the student's internships and offers a builder for them. The list starts empty, so
 * internships appear only once other code adds some.
 */
import type {EstagioAluno} from '../../../App/api/main/ambiente/estagioTypes.ts';
import type {Answers} from '../../call.ts';
import {dayText} from '../../dayText.ts';
import type {Aluno} from '../../pessoa.ts';
import {state} from '../../state.ts';

export const estagios = state<EstagioAluno[]>('estagios', () => []);

/**
 * dados is spread last and can replace any default, even the contract number. Without it, the
 * contract began 60 days ago and ends in 120 days.
 */
export const estagio = (
  {pessoa, conta, world}: Aluno,
  nrContrato: number,
  dados: Partial<EstagioAluno>,
): EstagioAluno => ({
  nrContrato,
  cdRa: conta.cdUsuario,
  cdDisciplina: 'ESTSUP1',
  idDisciplina: 7301,
  nmDisciplina: 'ESTÁGIO SUPERVISIONADO I',
  nmUnidade: 'Colégio Estadual Santa Clara',
  dtInicioContrato: dayText(world.now(), -60),
  dtFimContrato: dayText(world.now(), 120),
  nmSituacaoEstagio: 'EM ANDAMENTO',
  idTipoEstagio: 3,
  nmTipoEstagio: 'Estágio obrigatório',
  nmAluno: pessoa.nome,
  nrLatitude: '-23.4205',
  nrLongitude: '-51.9333',
  ...dados,
});

export default {getListaEstagio: ({of}) => of(estagios)} satisfies Answers<'MainApi'>;
