/*
 * Answers the financial system's requests about billets and about the totals shown before a
 * payment. Both read the open charges that the other payment modules use, so a change to a charge
 * shows here too. The billet's file is a generated PDF that carries its number.
 */
import type {CobrancaParaTotal} from '../../App/api/lyceum/financeiroTypes.ts';
import {answer, type Answers} from '../call.ts';
import {comCredencial} from '../credencialLyceum.ts';
import {pdf} from '../documents.ts';
import {cobrancas} from '../main/finance/charges.ts';
import {linhaDigitavel} from '../paymentCodes.ts';

export default {
  getLinhaDigitavelBoleto: comCredencial(({params, world, of}) => {
    // The path has only the billet's number, so the charges of all accounts are searched.
    const dona = world.pessoas
      .flatMap(({contas}) => contas)
      .flatMap(({cdUsuario}) => of(cobrancas, cdUsuario))
      .find(({boleto}) => String(boleto) === params.cdBoleto);
    return dona
      ? {ipte: linhaDigitavel(params.cdBoleto, dona.valor ?? 0)}
      : {mensagemDetalhada: 'Boleto não registrado'};
  }),
  'GET /api/financeiro/cod_aluno/{cdAluno}/cod_boleto/{cdBoleto}/exibir_arquivo/false/download_boleto':
    comCredencial(({params}) =>
      answer(200, pdf(`Boleto ${params.cdBoleto}`), {'Content-Type': 'application/pdf'}),
    ),
  postCalcularValoresTotaisPagamento: comCredencial(({body, of, world}) => {
    const lista = body<CobrancaParaTotal[]>();
    // Each item names its own account, so one list may mix charges of several.
    const abertaDe = ({cobranca, codAluno}: CobrancaParaTotal) =>
      of(cobrancas, codAluno).find(um => String(um.cobranca) === String(cobranca));
    // An item's own `valorDiferenca` comes first, even if it is 0, then the charge's value. One
    // item with a difference of 150 and another without one on a charge of 200 add up to 350.
    const calculoValores = {
      valorFinalAcordo: lista.reduce(
        (total, item) => total + (item.valorDiferenca ?? abertaDe(item)?.valor ?? 0),
        0,
      ),
    };
    const [{cobranca, codAluno}] = lista;
    // The list must have at least one item, because the card fields describe the first one. If its
    // charge isn't found, only the sum is returned.
    const aberta = abertaDe(lista[0]);
    if (!aberta) return {calculoValores};
    const valor = aberta.valor ?? 0;
    // A discounted value of 0 means that there is no discount. For 500 discounted to 450, the
    // discount is 50 and the card pays 450.
    const total = aberta.valorComDescontoAntecipado || valor;
    return {
      calculoValores,
      cartaoValorOriginalDocumento: valor,
      cartaoEncargoDocumento: 0,
      cartaoDescontoDocumento: valor - total,
      cartaoValorDocumento: total,
      cartaoCodRespFinan: codAluno,
      cartaoCodAluno: codAluno,
      cartaoItensCobrancas: [{cobranca, numCobranca: 1, possuiParcelasAcordo: aberta.tipoCobranca === 3}],
      dataCalculoValor: new Date(world.now()).toISOString(),
      origem: 'COBRANCA',
    };
  }),
} satisfies Answers<'LyceumFinanceiroApi'>;
