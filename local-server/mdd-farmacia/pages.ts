/*
 * Answers the root path with a page built from this title.
 */
import type {Answers} from '../call.ts';
import {page} from '../page.ts';

export default {
  'GET /': page('Laboratórios de Farmácia e Biomedicina'),
} satisfies Answers;
