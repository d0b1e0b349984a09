/*
 * Answers finance requests by charge number; a charge that isn't open yields a message, not an
 * error status.
 */
import type {Answers} from '../call.ts';
import {cobrancaAberta} from '../main/finance/charges.ts';
import {linhaDigitavel} from '../paymentCodes.ts';

export default {
  getLinhaDigitavel: ({of, params}) => {
    const aberta = cobrancaAberta({of}, params.boleto);
    return aberta
      ? {Linha_Digitavel: linhaDigitavel(params.boleto, aberta.valor ?? 0)}
      : {Mensagem: 'Boleto não registrado'};
  },
  // Only charge 506990 has an invoice; others get an empty list.
  getCobrancaNfe: ({params, origin}) =>
    params.cobranca === '506990' ? [{LINK_RPS: `${origin}/site/nota-fiscal`}] : [],
} satisfies Answers<'AvaApi'>;
