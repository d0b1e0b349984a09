/*
 * Simulates paying the debt by slip in instalments: an entry first, then a number of equal parts.
 * Opening starts at the least entry; a changed entry keeps the limits but recalculates the
 * choices. When the debt data has changed, the simulation is opened anew and the earlier entry and
 * choice are carried over where possible. Nothing is stored here: each step returns a new object.
 */
import type {DadosRenegociacao} from '@/api/ead/acordoOnlineTypes';
import {formatCurrency} from '@/core/texts/formatCurrency';
import {centavos, emReais} from '../sums/centavos';
import {entradaMinima, opcoesDeParcelamento} from '../sums/parcelamento';
import {type Configuracao, numero, obterDadosCarteira} from './carteira';

export interface OpcaoDeParcelas {
  /** 0 means that no instalments are allowed. */
  value: number;
  label: string;
}

/** Amounts are whole centavos. */
export interface SimulacaoParcelamento {
  total: number;
  entrada: number;
  entradaMinima: number;
  entradaMaxima: number;
  opcoesParcelas: OpcaoDeParcelas[];
  /**
   * Undefined until the student chooses, and again after each change of the entry.
   */
  parcelas?: number;
  diasAteVencer: number;
}

export const PARCELAMENTO_NAO_PERMITIDO = 'Parcelamento não permitido.';

/** The non-breaking space keeps "R$" and the number on one line. */
export const moeda = (valorEmCentavos: number): string =>
  formatCurrency(emReais(valorEmCentavos)).replace(' ', '\u00a0');

/** Undefined if this debt can't be paid in instalments by slip. */
export function abrirSimulacao(dados: DadosRenegociacao): SimulacaoParcelamento | undefined {
  const {contemplacoes, configuracoes} = obterDadosCarteira(dados);
  if (!contemplacoes.B) return undefined;
  const total = centavos(contemplacoes.B.vl_pagar_parcelado);
  const configuracao = configuracoes.B ?? {};
  const minima = entradaMinima(total, numero(configuracao.pc_parcela_entrada));
  return {
    total,
    entrada: minima,
    entradaMinima: minima,
    entradaMaxima: Math.max(0, total - centavos(configuracao.vl_parcela_min)),
    opcoesParcelas: opcoes(total, minima, configuracao),
    diasAteVencer: numero(configuracao.qt_dias_vencimento),
  };
}

/** The amounts of the instalments change, so the student has to choose their number again. */
export const mudarEntrada = (
  simulacao: SimulacaoParcelamento,
  entrada: number,
  dados: DadosRenegociacao,
): SimulacaoParcelamento => ({
  ...simulacao,
  entrada,
  parcelas: undefined,
  opcoesParcelas: opcoes(simulacao.total, entrada, obterDadosCarteira(dados).configuracoes.B ?? {}),
});

/**
 * The limits and the total come from the new data, but the entry is taken over unchecked, so
 * isEntradaValida has to be asked again.
 */
export function refazerSimulacao(
  {entrada, parcelas}: SimulacaoParcelamento,
  dados: DadosRenegociacao,
): SimulacaoParcelamento | undefined {
  const nova = abrirSimulacao(dados);
  if (!nova) return undefined;
  const refeita = mudarEntrada(nova, entrada, dados);
  // Must come after mudarEntrada, which clears the choice. The earlier number returns only if it
  // is still among the new options.
  return {...refeita, parcelas: refeita.opcoesParcelas.find(({value}) => value === parcelas)?.value};
}

/**
 * Both limits are allowed: from 10000 to 90000, an entry of 90000 passes and 95000 doesn't. If the
 * maximum lies below the minimum, no entry passes.
 */
export const isEntradaValida = ({entrada, entradaMinima: minima, entradaMaxima}: SimulacaoParcelamento) =>
  minima <= entrada && entrada <= entradaMaxima;

/**
 * Missing conditions count as 0 instalments and so give false.
 */
export const permiteParcelar = (dados: DadosRenegociacao): boolean =>
  numero(obterDadosCarteira(dados).configuracoes.B?.qt_parcela) > 0;

function opcoes(total: number, entrada: number, configuracao: Configuracao): OpcaoDeParcelas[] {
  const permitidas = opcoesDeParcelamento({
    total,
    entrada,
    parcelaMinima: centavos(configuracao.vl_parcela_min),
    quantidadeMaxima: numero(configuracao.qt_parcela),
  });
  // A list with this one entry lets the screen show the reason in the place of the choices.
  if (!permitidas.length) return [{value: 0, label: PARCELAMENTO_NAO_PERMITIDO}];
  return permitidas.map(({quantidade, parcela}) => ({
    value: quantidade,
    label: `${quantidade}x ${moeda(parcela)}`,
  }));
}
