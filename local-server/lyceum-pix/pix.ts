/*
 * Creates the Pix code for a list of charges, once the authorization header equals the configured
 * token.
 */
import {answer, open, type Answers} from '../call.ts';
import {codigoPix} from '../paymentCodes.ts';
import {settings} from '../settings.ts';

export default {
  'POST /api/pix/gerarPix': open(({headers, body}) => {
    if (headers.authorization !== settings.tokenLyceumApi) return answer(401, {message: 'Negado'});
    const {listaDeCobrancas, valorTotal} = body<{
      listaDeCobrancas?: (string | number | null)[];
      valorTotal?: number | null;
    }>();
    // Only the first charge goes into the code, together with the total: charges 7 and 8 with a
    // total of 300 give a code for 300 and charge 7.
    const cobranca = listaDeCobrancas?.[0];
    return cobranca
      ? {payload: codigoPix(valorTotal ?? 0, cobranca)}
      : answer(400, {message: 'Sem cobrança'});
  }),
} satisfies Answers;
