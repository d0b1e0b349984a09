/*
 * Serves the teaching plan of in-person subjects as fixed texts. The handlers read neither the
 * call nor any state, so every subject and student gets the same plan.
 */
import type {Answers} from '../../call.ts';

export default {
  getPlanoEnsinoParteEspecifica: () => ({
    avaliacao: 'Duas provas escritas e um seminário em grupo.',
    periodico: 'Revista Brasileira de Direito Civil.',
  }),
  getPlanoEnsinoParteComum: () => ({
    ementa: 'Pessoas, bens e fatos jurídicos.',
    objetivo: 'Interpretar a parte geral do Código Civil e aplicá-la a casos simples.',
    justificativa: 'A parte geral sustenta todas as demais disciplinas de direito privado.',
  }),
  // The teacher sits in an array and under `lyDocente`, unlike the two handlers below, which
  // return one flat object.
  getPlanoEnsinoCoordenacaoCurso: () => [{lyDocente: {nomeCompl: 'INÊS AMARAL', titulacao: 'Doutora'}}],
  getPlanoEnsinoDiretorCurso: () => ({nome: 'OTÁVIO REZENDE'}),
  getPlanoEnsinoProfessorAtivo: () => ({nome: 'HELENA CARVALHO DIAS', titulacao: 'Mestra'}),
  getPlanoEnsinoBibliografiaComum: () => ['Código Civil comentado', 'Curso de direito civil, volume 1'],
  getPlanoEnsinoBibliografiaEspecifico: () => ['Casos de direito civil'],
  getPlanoEnsinoHabilidades: () => ['Redigir um parecer curto', ''],
} satisfies Answers<'MainApi'>;
