/*
 * Serves what surrounds a subject's page: the visit log, survey codes, teachers and coordinators.
 * Only the survey codes are state; the people are the same for each subject except the one without
 * content, which has none.
 */
import type {Answers} from '../../call.ts';
import {state} from '../../state.ts';
import {SEM_CONTEUDO} from './subjects.ts';

/** Codes that open a survey: "2" about the university, "3" about the subject. */
export const vouchersDisciplina = state<Record<string, string>>('vouchersDisciplina', () => ({}));

const professores = [
  {id: 71, nmUsuario: 'HELENA CARVALHO DIAS', dsEmail: 'helena.dias@drovenalia.example'},
  {id: 72, nmUsuario: 'RAUL PEIXOTO', dsEmail: 'raul.peixoto@drovenalia.example'},
];
const coordenadores = [{id: 81, nmUsuario: 'INÊS AMARAL', dsEmail: 'ines.amaral@drovenalia.example'}];

export default {
  logUsuarioDisciplina: () => undefined,
  // A missing `tipo` and a type without a code both end in the same fallback text, not in
  // undefined.
  findCpaVouchersDisciplina: ({of, query}) => of(vouchersDisciplina)[query.get('tipo') ?? ''] ?? '',
  getDocente: ({params}) => (params.cdShortname === SEM_CONTEUDO ? [] : professores),
  getCoordenador: ({params}) => (params.cdShortname === SEM_CONTEUDO ? [] : coordenadores),
} satisfies Answers<'MainApi'>;
