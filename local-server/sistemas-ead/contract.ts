import type {Answers} from '../call.ts';
import {page} from '../page.ts';

export default {
  'GET /contrato/ava.php': page('Contrato de prestação de serviços', 'Cláusula 1ª. O aluno e a Drovenalia…'),
} satisfies Answers;
