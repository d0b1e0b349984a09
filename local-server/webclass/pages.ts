import type {Answers} from '../call.ts';
import {page, videoPage} from '../page.ts';

export default {
  'GET /aula/login/redirect.aspx': page('Aula gravada'),
  'GET /aula/ava/aula-download/Default.aspx': videoPage('Aula conceitual'),
} satisfies Answers;
