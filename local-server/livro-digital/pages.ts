/*
 * Serves a page for each of four learning tools, built by `page` from the title given here.
 */
import type {Answers} from '../call.ts';
import {page} from '../page.ts';

export default {
  'GET /game/lab_pedagogia/': page('Laboratório de Pedagogia'),
  'GET /zuvuzidoz/': page('Zuvuzidoz'),
  'GET /atlas-anatomia/': page('Atlas de Anatomia'),
  'GET /atlas-histologia/': page('Atlas de Histologia'),
} satisfies Answers;
