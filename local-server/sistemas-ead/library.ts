/*
 * Answers the address of the library with a page that has just a title.
 */
import type {Answers} from '../call.ts';
import {page} from '../page.ts';

export default {
  'GET /lyceump/aonline/solicitacao/index.php': page('Biblioteca Drovenalia'),
} satisfies Answers;
