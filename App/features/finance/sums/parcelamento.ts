/*
 * Works out instalments in whole centavos and turns them into reais only for the simulated
 * payments. The options and the simulation share `valorDaParcela`, so both show the same amount
 * for the same debt and count.
 */
import {arredondar, emReais} from './centavos';
import {vencimento} from './vencimento';

/** In whole centavos. */
interface Divida {
  total: number;
  entrada: number;
}

interface Condicoes extends Divida {
  parcelaMinima: number;
  quantidadeMaxima: number;
}

interface OpcaoDeParcelamento {
  quantidade: number;
  /** In centavos. */
  parcela: number;
}

export interface PagamentoSimulado {
  /** Such as "2026-03-16". */
  dt_vencimento: string;
  referencia: string;
  /** In reais. */
  vl_parcela: number;
}

export const entradaMinima = (total: number, percentual: number): number =>
  arredondar((total * percentual) / 100);

const valorDaParcela = ({total, entrada}: Divida, quantidade: number) =>
  arredondar((total - entrada) / quantidade);

export function opcoesDeParcelamento(condicoes: Condicoes): OpcaoDeParcelamento[] {
  const {total, entrada, parcelaMinima, quantidadeMaxima} = condicoes;
  // A fractional limit is cut off and a negative one gives no options. With 90000 left and a
  // minimum of 15000, 6 passes (90000) and 7 doesn't (105000).
  return Array.from({length: Math.max(0, Math.trunc(quantidadeMaxima))}, (_, indice) => indice + 1)
    .filter(quantidade => quantidade * parcelaMinima <= total - entrada)
    .map(quantidade => ({quantidade, parcela: valorDaParcela(condicoes, quantidade)}));
}

/** The last instalment takes the rounding difference, so that all payments add up to the total. */
export function simularPagamentos(
  divida: Divida,
  quantidade: number,
  diasAteVencer: number,
  hoje: number = Date.now(),
): PagamentoSimulado[] {
  const parcela = quantidade > 0 ? valorDaParcela(divida, quantidade) : 0;
  // With 9642 left in five instalments, each is 1928, and the last is 9642 - 4 * 1928 = 1930.
  const ultima = divida.total - divida.entrada - parcela * (quantidade - 1);
  // Month 0 is the first payment, so a `quantidade` of 0 gives that one alone.
  return Array.from({length: quantidade + 1}, (_, mes) => ({
    dt_vencimento: vencimento(mes, diasAteVencer, hoje),
    referencia: mes ? `Parcela ${mes}` : 'Entrada',
    vl_parcela: emReais(!mes ? divida.entrada : mes === quantidade ? ultima : parcela),
  }));
}
