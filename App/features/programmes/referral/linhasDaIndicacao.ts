/*
 * Builds the lines of a coupon card and of a month as label and value pairs, in the order of
 * display. `sempre` keeps a line even without a value, while `comValor` returns a list of one or
 * none, to be spread into the result.
 */
import type {CupomPalvinco, DetalheIndicacao} from '@/api/main/lyceum/programasTypes';
import {joinPresent} from '@/core/texts/joinPresent';
import {percentage} from '@/core/texts/percentage';
import {isNotNullOrEmpty} from '@/core/texts/values';

export type Linha = readonly [rotulo: string, valor: string];

/**
 * Null and undefined become '', not the words 'null' or 'undefined'.
 */
const sempre = (rotulo: string, valor: unknown): Linha => [rotulo, String(valor ?? '')];
const comValor = (rotulo: string, valor: unknown): Linha[] =>
  isNotNullOrEmpty(valor) ? [sempre(rotulo, valor)] : [];

export const linhasDoCupom = (cupom: CupomPalvinco): Linha[] => [
  sempre('Cupom:  ', cupom.CD_CUPOM),
  sempre('Nome do indicado:  ', cupom.NM_INDICADO),
  ...comValor('Data indicação:  ', cupom.DT_GERACAO),
  ...comValor('Campanha:  ', cupom.LOCAL),
  ...comValor('Data Pgto.:  ', cupom.DT_PAGAMENTO),
  ...comValor('Data Baixa:  ', cupom.DT_BAIXA),
  // Only some of the server's lists contain `PC_CREDITO`, and there it may be empty.
  ...('PC_CREDITO' in cupom ? [sempre('% Crédito:  ', percentage(cupom.PC_CREDITO || 0))] : []),
];

/**
 * A month of 3 and a year of 2024 give '3/2024'. `|| 0` turns a missing or empty debit into 0%.
 */
export const linhasDoMes = ({situacao, NR_MES, NR_ANO, debito}: DetalheIndicacao): Linha[] => [
  ...comValor('Situação:  ', situacao),
  sempre('Mês/ano:  ', joinPresent('/', NR_MES, NR_ANO)),
  sempre('Débito:  ', percentage(debito || 0)),
];
