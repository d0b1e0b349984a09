/*
 * Serves the map's search page as a titled placeholder.
 */
import type {Answers} from '../call.ts';
import {page} from '../page.ts';

export default {
  'GET /busca': page('Busca no mapa'),
} satisfies Answers;
