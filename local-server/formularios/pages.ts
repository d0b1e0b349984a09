/*
 * Answers the password recovery address with a fixed page of text.
 */
import type {Answers} from '../call.ts';
import {page} from '../page.ts';

export default {
  'GET /ead/forms/recuperar-senha/': page(
    'Recuperar senha',
    'Informe o seu R.A. ou CPF para receber uma nova senha.',
  ),
} satisfies Answers;
