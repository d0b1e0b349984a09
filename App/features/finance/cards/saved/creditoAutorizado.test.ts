/*
 * Checks that inactive cards and consents are dropped, and that ids match between strings and
 * numbers.
 */
import {autorizacaoDe, cartoesComAutorizacoes, PROCESSOS} from './creditoAutorizado';

test('only what is active counts, of cards and of consents', () => {
  const cartoes = cartoesComAutorizacoes(
    [
      {id: 1, final_cartao: '4242', ativo: 'S'},
      {id: 2, final_cartao: '1881', ativo: 'N'},
      {final_cartao: '0005', ativo: 'S'},
    ],
    [
      {id: 10, id_cartao_salvo: '1', processo: 'Mensalidade', ativo: 'N'},
      {id: 11, id_cartao_salvo: '1', processo: 'Mensalidade', ativo: 'S'},
      {id: 12, id_cartao_salvo: 1, processo: 'Servico', ativo: 'S'},
      {id: 13, id_cartao_salvo: 1, processo: 'Acordo', ativo: null},
      {id: 14, processo: 'Outros', ativo: 'S'},
    ],
  );
  expect(cartoes.map(({final_cartao}) => final_cartao)).toEqual(['4242', '0005']);
  // Consent 10 is inactive, so Mensalidade finds 11; consent 13 has a null `ativo`, so Acordo
  // finds nothing.
  expect(PROCESSOS.map(([processo]) => autorizacaoDe(cartoes[0], processo)?.id)).toEqual([
    11,
    undefined,
    12,
    undefined,
  ]);
  // This card has no id and consent 14 names no card: two missing ids don't match.
  expect(cartoes[1].autorizacoesDoCartao).toEqual([]);
});
