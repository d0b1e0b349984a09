/*
 * Checks that the card payment sheet opens after its waits, unless something has come in its way
 * meanwhile. The hook runs with a fake sheet.
 */
import {act, renderHook} from '@testing-library/react-native';

import {usePagamentoCartao} from './usePagamentoCartao';

test.each([
  ['opens', false, 1],
  ['leaves another sheet alone', true, 0],
])('a payment page that has come %s', async (_, flOutraFolhaAberta, vezes) => {
  const folha = {open: jest.fn(), close: jest.fn()};
  const {result, rerender} = await renderHook(
    (flAberta: boolean) => usePagamentoCartao({cdCandidato: 1}, flAberta),
    {
      initialProps: false,
    },
  );
  result.current.pagamentoCartaoRef.current = folha;
  let abrindo: Promise<void> | undefined;
  // The promise is kept and not returned, so act ends while the hook is still waiting and the
  // rerender falls into that wait.
  await act(() => void (abrindo = result.current.onAbrirPagamentoCartao('<form>')));
  await rerender(flOutraFolhaAberta);
  await act(() => abrindo);
  expect(folha.open).toHaveBeenCalledTimes(vezes);
});
