/*
 * Pins how a card's billing types read as text and as ticks, and how a list entry is unwrapped.
 */
import type {DadosCartaoRecorrente} from '@/api/kestraboni/financeiroTypes';
import {dadosDoCartao, textoDosTipos, tiposDoCartao} from './cartaoRecorrente';

const tipo = (ccob_tipo: string, ccob_tipo_desc: string, ccob_stat_desc = 'Ativo') => ({
  ccob_tipo,
  ccob_tipo_desc,
  ccob_stat_desc,
});

// The third row has a null entry, which is skipped, and a type without a description, which gives
// no text but still ticks M. The last row shows that 'ATIVO' in capitals ticks nothing.
test.each<[DadosCartaoRecorrente, string, string]>([
  [{}, 'Sem recorrência ativa', ''],
  [{auto_billing: []}, 'Sem tipos cadastrados', ''],
  [{auto_billing: [null as never, tipo('M', '')]}, 'Sem tipos cadastrados', 'M'],
  [{auto_billing: [tipo('S', 'Serviço'), tipo('M', 'Mensalidade')]}, 'Serviço, Mensalidade', 'MS'],
  [{auto_billing: [tipo('M', 'Mensalidade', 'ATIVO')]}, 'Mensalidade', ''],
])('%j reads "%s" and has "%s" ticked', (cartao, texto, marcados) => {
  expect(textoDosTipos(cartao)).toBe(texto);
  const tipos = tiposDoCartao(cartao);
  expect(tipos.map(({type, label}) => [type, label])).toEqual([
    ['M', 'Mensalidade'],
    ['R', 'Renegociação'],
    ['S', 'Serviço'],
  ]);
  // Joins the ticked letters in the order of the result, so S before M in the input still reads
  // 'MS'.
  expect(tipos.map(({type, status}) => (status ? type : '')).join('')).toBe(marcados);
});

test('an entry without a card is the card itself', () => {
  expect(dadosDoCartao({carc_sequ: 1})).toEqual({carc_sequ: 1});
  expect(dadosDoCartao({card: {carc_sequ: 2}, status: 'aprovado'})).toEqual({carc_sequ: 2});
});
