import {answer, open, type Answers, type Handler} from '../call.ts';
import {pdf} from '../documents.ts';
import {cobrancas} from '../main/finance/charges.ts';
import {linhaDigitavel} from '../paymentCodes.ts';
import {settings} from '../settings.ts';

/** One fixed credential opens everything here. */
const comCredencial = <Body>(handler: Handler<Body>): Handler<Body> =>
  open(call =>
    call.headers.authorization === settings.tokenLyceumApi ? handler(call) : answer(401, {message: 'Negado'}),
  );

export default {
  getLinhaDigitavelBoleto: comCredencial(({params, world, of}) => {
    const dona = world.pessoas
      .flatMap(({contas}) => contas)
      .flatMap(({cdUsuario}) => of(cobrancas, cdUsuario))
      .find(({boleto}) => String(boleto) === params.cdBoleto);
    return dona
      ? {ipte: linhaDigitavel(params.cdBoleto, dona.valor ?? 0)}
      : {mensagemDetalhada: 'Boleto não registrado'};
  }),
  'GET /api/financeiro/cod_aluno/{cdAluno}/cod_boleto/{cdBoleto}/exibir_arquivo/false/download_boleto':
    comCredencial(({params}) => pdf(`Boleto ${params.cdBoleto}`)),
  postCalcularValoresTotaisPagamento: comCredencial(({body}) => {
    const lista = body<{cobranca?: unknown; codAluno: string; valorDiferenca?: number | null}[]>();
    return {
      calculoValores: {
        valorFinalAcordo: lista.reduce((total, {valorDiferenca}) => total + (valorDiferenca ?? 0), 0),
      },
    };
  }),
} satisfies Answers<'LyceumFinanceiroApi'>;
