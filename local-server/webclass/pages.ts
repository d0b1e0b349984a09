import type {Answers} from '../call.ts';
import {page} from '../page.ts';

export default {
  'GET /aula/login/redirect.aspx': page('Aula gravada'),
} satisfies Answers;
