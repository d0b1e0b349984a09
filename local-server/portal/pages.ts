import type {Answers} from '../call.ts';
import {page} from '../page.ts';

/** Also answers addresses such as "/#!/matricula", because a browser doesn't send what follows the "#". */
export default {
  'GET /': page('Portal do aluno'),
  'GET /cpa/redirect': page('Avaliação institucional'),
} satisfies Answers;
