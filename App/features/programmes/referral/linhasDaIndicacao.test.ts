/*
 * Checks which lines a coupon card and a month show, in which order, and which disappear without a
 * value. Label and value are joined, so the spaces at the end of the labels count too.
 */
import type {CupomPalvinco, DetalheIndicacao} from '@/api/main/lyceum/programasTypes';
import {linhasDoCupom, linhasDoMes} from './linhasDaIndicacao';

const base = {CD_CUPOM: 'ANA10', NM_INDICADO: 'Bia'};
const [cupom, nome] = ['Cupom:  ANA10', 'Nome do indicado:  Bia'];

// Null and 0 both give 0% when `PC_CREDITO` is present, whereas a row without that key has no such
// line. Coupon and name stay even in an empty row.
test.each<[string, CupomPalvinco, string[]]>([
  ['a row without anything else', {...base, DT_GERACAO: '', LOCAL: null}, [cupom, nome]],
  ['a credit of 0', {...base, PC_CREDITO: 0}, [cupom, nome, '% Crédito:  0%']],
  ['a credit that is null', {...base, PC_CREDITO: null}, [cupom, nome, '% Crédito:  0%']],
  [
    'all that a row can have',
    {...base, DT_GERACAO: '1/7', LOCAL: 'Inverno', DT_PAGAMENTO: '2/7', DT_BAIXA: '3/7', PC_CREDITO: 10},
    [
      cupom,
      nome,
      'Data indicação:  1/7',
      'Campanha:  Inverno',
      'Data Pgto.:  2/7',
      'Data Baixa:  3/7',
      '% Crédito:  10%',
    ],
  ],
  ['an empty row', {}, ['Cupom:  ', 'Nome do indicado:  ']],
])('a coupon card: %s', (_, row, linhas) =>
  expect(linhasDoCupom(row).map(linha => linha.join(''))).toEqual(linhas),
);

// A missing debit is shown as 0%, but a missing status takes its line away.
test.each<[string, DetalheIndicacao, string[]]>([
  [
    'with a status',
    {situacao: 'Aplicado', NR_MES: 3, NR_ANO: 2024, debito: 10},
    ['Situação:  Aplicado', 'Mês/ano:  3/2024', 'Débito:  10%'],
  ],
  ['without status and debit', {NR_MES: 3, NR_ANO: 2024}, ['Mês/ano:  3/2024', 'Débito:  0%']],
])('a month %s', (_, mes, linhas) => expect(linhasDoMes(mes).map(linha => linha.join(''))).toEqual(linhas));
