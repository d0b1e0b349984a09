import type {Answers} from '../call.ts';
import {page} from '../page.ts';

export default {
  'GET /aula/login/redirect.aspx': page('Aula gravada'),
  'GET /aula/ava/aula-download/Default.aspx': page('Aula conceitual'),
} satisfies Answers;
