import type {Answers} from '../call.ts';
import {page} from '../page.ts';

/**
 * Pages of the student portal. All addresses of the portal open its front page, because their path is after the "#",
 * which a browser doesn't send.
 */
export default {
  'GET /': page('Portal do aluno'),
  'GET /cpa/redirect': page('Avaliação institucional'),
} satisfies Answers;
