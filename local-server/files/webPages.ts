import {answer, type Answers} from '../call.ts';
import {sharedState} from '../state.ts';

const HTML = {'Content-Type': 'text/html; charset=utf-8'};
const page = (text: string) =>
  `<!doctype html><html lang="pt-BR"><meta charset="utf-8"><title>Página</title><body>${text}</body></html>`;

const visits = sharedState('visitas', () => ({count: 0}));

/** Pages for web views. */
export default {
  /** Fails at first and loads on the second request. */
  'GET /casos/segunda-vez.html': ({shared}) =>
    shared(visits).count++ === 0
      ? answer(503, page('Indisponível'), HTML)
      : answer(200, page('<h1>Material de estudo</h1>'), HTML),
  /** Shows the fields that were posted. */
  'POST /casos/campos.html': ({bytes}) =>
    answer(200, page(`<p>${bytes.toString().replace(/&/g, '&amp;').replace(/</g, '&lt;')}</p>`), HTML),
} satisfies Answers;
