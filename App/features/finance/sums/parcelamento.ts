import {arredondar, emReais} from './centavos';
import {vencimento} from './vencimento';

/**
 * A debt of which the first payment (`entrada`) is paid at once and the rest in instalments. All amounts are whole
 * centavos.
 */
interface Divida {
  total: number;
  entrada: number;
}

interface Condicoes extends Divida {
  parcelaMinima: number;
  /** The highest number of instalments that the university allows. */
  quantidadeMaxima: number;
}

export interface OpcaoDeParcelamento {
  quantidade: number;
  /** The amount of each instalment in centavos. */
  parcela: number;
}

/** One payment of an agreement, ready to be shown. */
export interface PagamentoSimulado {
  /** The due date, such as "2026-03-16". */
  dt_vencimento: string;
  referencia: string;
  /** The amount in reais. */
  vl_parcela: number;
}

/** The lowest allowed first payment, which is a percentage of the total. */
export const entradaMinima = (total: number, percentual: number): number =>
  arredondar((total * percentual) / 100);

const valorDaParcela = ({total, entrada}: Divida, quantidade: number) =>
  arredondar((total - entrada) / quantidade);

/**
 * The numbers of instalments that the student can choose from, the lowest first. Each instalment must be at least
 * `parcelaMinima`. Empty if the debt without the first payment is lower than that.
 */
export function opcoesDeParcelamento(condicoes: Condicoes): OpcaoDeParcelamento[] {
  const {total, entrada, parcelaMinima, quantidadeMaxima} = condicoes;
  return Array.from({length: Math.max(0, Math.trunc(quantidadeMaxima))}, (_, indice) => indice + 1)
    .filter(quantidade => quantidade * parcelaMinima <= total - entrada)
    .map(quantidade => ({quantidade, parcela: valorDaParcela(condicoes, quantidade)}));
}

/**
 * All payments with their due dates: the first payment, then the instalments. The last instalment takes the rounding
 * difference, so that all payments add up to the total.
 */
export function simularPagamentos(
  divida: Divida,
  quantidade: number,
  diasAteVencer: number,
  hoje: number = Date.now(),
): PagamentoSimulado[] {
  const parcela = quantidade > 0 ? valorDaParcela(divida, quantidade) : 0;
  const ultima = divida.total - divida.entrada - parcela * (quantidade - 1);
  return Array.from({length: quantidade + 1}, (_, mes) => ({
    dt_vencimento: vencimento(mes, diasAteVencer, hoje),
    referencia: mes ? `Parcela ${mes}` : 'Entrada',
    vl_parcela: emReais(!mes ? divida.entrada : mes === quantidade ? ultima : parcela),
  }));
}
