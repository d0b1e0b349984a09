import type {Answers} from '../call.ts';
import {page} from '../page.ts';

/** The portal finds its own page by what stands after "#". */
export default {
  'GET /': page('Portal do aluno'),
  'GET /cpa/redirect': page('Avaliação institucional'),
} satisfies Answers;
