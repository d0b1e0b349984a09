/*
 * Checks a proposal for settling debts against the student's offers and turns it into charges. The
 * checks come first, so a refused proposal changes nothing. An accepted one replaces the overdue
 * charges and is recorded with the numbers of its own charges, by which the next proposal
 * recognises and replaces them. Sums are compared in whole cents.
 */
import type {DadosRenegociacao, PropostaRenegociacao} from '../../App/api/ead/acordoOnlineTypes.ts';
import {answer, type Answers, type Call} from '../call.ts';
import {cobranca, cobrancas} from '../main/finance/charges.ts';
import {renegociacao} from './agreement.ts';
import {acordos} from '../ava/agreements.ts';

/**
 * Any other `forma_pagamento` is treated as paying the whole sum at once.
 */
const EM_PARCELAS = 1;

/**
 * The small addition makes up for binary fractions: 1.005 * 100 is slightly below 100.5 and would
 * round to 100, but gives 101 here. A missing value is 0. Text that is no number gives NaN, which
 * fails the comparisons below, so the proposal is refused.
 */
const emCentavos = (valor: unknown) => Math.round(Number(valor ?? 0) * 100 + 1e-6);

/** `mapa`: by campaign, kind of offer ("2" in this app) and way to pay. "BA" has the conditions of "B". */
function daAcao(mapa: DadosRenegociacao['contemplacoes'], proposta: PropostaRenegociacao) {
  const {tipo_pagamento: letra, acao_inadimplentes} = proposta;
  // A missing campaign or kind of offer gives an empty object, so the sums read from it fall back
  // to 0 instead of throwing.
  const todas = (mapa?.[acao_inadimplentes.id]?.['2'] ?? {}) as Record<string, unknown>;
  // Without a way to pay, the values are read one level higher, directly from the kind of offer.
  return (letra ? (todas[letra === 'BA' ? 'B' : letra] ?? {}) : todas) as Record<string, number | undefined>;
}

function cabeNasCondicoes(dados: DadosRenegociacao, proposta: PropostaRenegociacao): boolean {
  const {vl_pagar_vista = 0, vl_pagar_parcelado = 0} = daAcao(dados.contemplacoes, proposta);
  const condicoes = daAcao(dados.configuracoes, proposta);
  const entrada = emCentavos(proposta.vl_entrada);
  if (proposta.forma_pagamento !== EM_PARCELAS) {
    // The sum must be met to the cent, possibly with two cards: 1000 with a discount of 10 percent
    // leaves 900, so 600 and 300 pass, but 600 and 299.99 do not. A sum of 0, as for an unknown
    // campaign, is never accepted.
    const aPagar = emCentavos(vl_pagar_vista * (1 - (condicoes.pc_desconto_a_vista ?? 0) / 100));
    return aPagar > 0 && entrada + emCentavos(proposta.vl_entrada2) === aPagar;
  }
  const total = emCentavos(vl_pagar_parcelado);
  const parcelaMinima = emCentavos(condicoes.vl_parcela_min);
  // With a total of 1000, a down payment of 10 percent and instalments of at least 150, paying 100
  // first leaves 900: six instalments fit exactly, seven would need 1050. The number is also
  // limited by `qt_parcela` of the conditions, and without that limit no number passes.
  return (
    entrada >= emCentavos((vl_pagar_parcelado * (condicoes.pc_parcela_entrada ?? 0)) / 100) &&
    proposta.qt_parcela >= 1 &&
    proposta.qt_parcela <= (condicoes.qt_parcela ?? 0) &&
    proposta.qt_parcela * parcelaMinima <= total - entrada
  );
}

/** The down payment or the whole sum. With two cards there is one charge for each. */
function cobrancasDoAcordo({world}: Call, proposta: PropostaRenegociacao) {
  const {vl_entrada, vl_entrada2, forma_pagamento, qt_parcela} = proposta;
  // An absent second sum becomes NaN and an empty one 0. Neither is above 0, so it adds no charge.
  return [vl_entrada, vl_entrada2].map(Number).flatMap(valor =>
    valor > 0
      ? cobranca(world.now(), 800_000 + world.nextId(), 3, {
          id: world.nextId(),
          marelva: 900_000 + world.nextId(),
          valor: emCentavos(valor) / 100,
          valorMultaJuros: emCentavos(valor) / 100,
          tipoCobranca: 3,
          tipoPagamento: forma_pagamento,
          quantidadeParcelasAcordo: qt_parcela,
        })
      : [],
  );
}

export default {
  gerarProposta: call => {
    const {world, of, set, body} = call;
    const proposta = body<PropostaRenegociacao>();
    const dados = of(renegociacao);
    const recusar = (message: string) => answer(400, {message, errors: [{message}]});
    const id = proposta.acao_inadimplentes?.id;
    // The action must both exist and be marked to appear; an unmarked one is refused like an
    // unknown one.
    if (!dados.acoes?.some(acao => acao.id === id && acao.has_aparece_norvel))
      return recusar('Ação de cobrança não encontrada');
    // Comes before the first write below, so that a refusal leaves charges and agreements as they
    // were.
    if (!cabeNasCondicoes(dados, proposta)) return recusar('Valores fora das condições do acordo');

    // Replaces overdue charges and those of earlier agreements.
    const deAcordos = new Set(of(acordos).flatMap(({boletos}) => boletos));
    const novas = cobrancasDoAcordo(call, proposta);
    // A charge stays if it is not overdue and belongs to no earlier agreement. One without
    // `expiraEm` counts as 0 and therefore stays. The charges of an earlier agreement go even if
    // they are not yet due, so a new proposal never adds to an old one.
    const ficam = of(cobrancas).filter(
      ({expiraEm, boleto}) => (expiraEm ?? 0) >= 0 && !deAcordos.has(boleto ?? ''),
    );
    set(cobrancas, [...ficam, ...novas]);
    // Keeps the numbers of the new charges. Without them the next proposal could not tell these
    // charges from ordinary ones and would leave them beside its own.
    of(acordos).push({id: world.nextId(), boletos: novas.map(({boleto}) => boleto ?? '')});
    // `marelva2` exists only if two sums were charged; otherwise it is undefined and drops out of
    // the JSON.
    return {
      msg: 'Acordo gerado com sucesso.',
      boleto: novas.map(nova => ({id: nova.id})),
      marelva: novas[0].marelva,
      marelva2: novas[1]?.marelva,
    };
  },
} satisfies Answers<'AcordoOnlineApi'>;
