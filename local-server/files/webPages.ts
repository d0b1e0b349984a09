import type {Answers} from '../call.ts';
import {html, page} from '../page.ts';
import {sharedState} from '../state.ts';

const visits = sharedState('visitas', () => ({count: 0}));

/** Pages that tests open in the app's web view. */
export default {
  /**
   * Answers the first request with an error and every later one with the page. With it a test checks whether the
   * student can load a page again after an error.
   */
  'GET /casos/segunda-vez.html': ({shared}) =>
    shared(visits).count++ === 0 ? html(503, 'Indisponível') : html(200, 'Material de estudo'),
  'POST /casos/campos.html': page('Campos'),
} satisfies Answers;
