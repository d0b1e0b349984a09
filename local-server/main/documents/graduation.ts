/*
 * Answers questions about a student's ENADE exam, graduation, diplomas and acceptances from
 * per-student state. Only the acceptances change here: `aceiteNomeAta` appends to the list that
 * `getListaDeAceites` and `validaAceite` read.
 */
import type {
  DadosConclusao,
  InfoConclusao,
  StatusDiplomaDigital,
  StatusProvaEnade,
} from '../../../App/api/main/lyceum/conclusaoTypes.ts';
import type {Aceite} from '../../../App/api/main/ambiente/inicioTypes.ts';
import type {Answers} from '../../call.ts';
import {state} from '../../state.ts';

const DAY = 86_400_000;

/**
 * The date lies 60 days after the world's clock at the moment this state is created, as a UTC day.
 */
const enade = state<StatusProvaEnade[]>('enade', ({world}) => [
  {
    situacaoEnade: 'Inscrito',
    data: new Date(world.now() + 60 * DAY).toISOString().slice(0, 10),
    dispensado: 'N',
    compareceu: 'N',
  },
]);

const dadosConclusao = state<DadosConclusao>('dadosConclusao', () => ({}));
const conclusoes = state<InfoConclusao[]>('conclusoes', () => []);
const diplomas = state<StatusDiplomaDigital[]>('diplomas', () => []);
const aceites = state<Aceite[]>('aceites', () => []);

export default {
  getStatusProvaEnade: ({of}) => of(enade),
  getDadosConclusao: ({of}) => of(dadosConclusao),
  getStatusConclusao: ({of}) => of(conclusoes),
  // Diplomas belong to the student's current course; another course code gets an empty list.
  findByAlunoAndCdCurso: ({of, aluno, params}) =>
    params.cdCurso === aluno.curso?.cdCurso ? of(diplomas) : [],

  getListaDeAceites: ({of}) => of(aceites),
  // Gives the first acceptance with this name, or `undefined` if there is none.
  validaAceite: ({of, params}) => of(aceites).find(({nmAceite}) => nmAceite === params.nmAceite),
  aceiteNomeAta: ({of, world, aluno: {pessoa, conta}, params}) => {
    // The flag arrives as text. With a value other than 'true', nothing is recorded.
    if (params.flAceite !== 'true') return;
    of(aceites).push({
      cdUsuario: conta.cdUsuario,
      nmUsuario: pessoa.nome,
      nmAceite: params.nmAceite,
      dhInsert: world.now(),
    });
  },
} satisfies Answers<'MainApi'>;
