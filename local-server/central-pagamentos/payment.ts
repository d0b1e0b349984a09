/*
 * Leads from a form for the card to a link, and pays the charge when that link is opened.
 */
import type {Answers} from '../call.ts';
import {pagar} from '../main/finance/charges.ts';
import {html, page} from '../page.ts';

/**
 * The address must fit the route `GET /pago/{aluno}/{boleto}` below, which hands both parts to
 * `pagar`. The page of an agreement links here too.
 */
export const linkParaPagar = (aluno: string, boleto: unknown) => ({
  text: 'Pagar',
  href: `/central-pagamentos/pago/${aluno}/${boleto}`,
});

export default {
  'POST /pagamento': page('Central de pagamentos', 'Informe os dados do cartão.', ({aluno, numBoleto}) =>
    linkParaPagar(aluno, numBoleto),
  ),
  'GET /pago/{aluno}/{boleto}': ({of, world, params}) =>
    pagar({of, world}, params.boleto, params.aluno)
      ? html(200, 'Pagamento efetuado')
      : html(404, 'Cobrança não encontrada'),
} satisfies Answers;
