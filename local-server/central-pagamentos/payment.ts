import type {Answers} from '../call.ts';
import {page} from '../page.ts';

export default {
  'POST /pagamento': page('Central de pagamentos', 'Informe os dados do cartão.'),
} satisfies Answers;
