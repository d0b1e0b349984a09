import type {Answers} from '../call.ts';
import {html, page} from '../page.ts';
import {sharedState} from '../state.ts';

const visits = sharedState('visitas', () => ({count: 0}));

export default {
  /** Fails once, for tests that load a page again after an error. */
  'GET /casos/segunda-vez.html': ({shared}) =>
    shared(visits).count++ === 0 ? html(503, 'Indisponível') : html(200, 'Material de estudo'),
  'POST /casos/campos.html': page('Campos'),
} satisfies Answers;
