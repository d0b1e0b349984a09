/*
 * Tests `useQuerPagar` inside the app, against a local server that plays the bank. The small
 * component shows "Paga" once the hook allows the payment, while "Não" on the screen is a button
 * of the question, which appears if a note still stands. The notes are written before the press,
 * because the hook reads them at that moment.
 */
import {screen, userEvent} from '@testing-library/react-native';
import {useState} from 'react';
import {Text} from 'react-native';

import {localServer} from '@/testing/localServer';
import {renderInApp} from '@/testing/renderInApp';
import {pagamentoNoAparelho} from './pagamentoNoAparelho';
import {useQuerPagar} from './useQuerPagar';

const server = localServer();

function Pagar({boleto = 7002}) {
  const querPagar = useQuerPagar();
  const [flPaga, setPaga] = useState(false);
  // The text stays "Pagar" both while the hook waits and after it has given false.
  return <Text onPress={async () => setPaga(await querPagar({boleto}))}>{flPaga ? 'Paga' : 'Pagar'}</Text>;
}

// The last column is the text expected after the press. An error without a reason does not prove
// that the payment failed, so the question still comes.
test.each([
  ['cancelled', {status: 'cancelled'}, 'Paga'],
  ['failed, with its reason', {status: 'error', message: {message: 'Saldo insuficiente'}}, 'Paga'],
  ['failed, without a reason', {status: 'error'}, 'Não'],
  ['under way', {status: 'pending'}, 'Não'],
  ['paid', {status: 'paid'}, 'Não'],
  ['nothing that counts', undefined, 'Não'],
])('the bank says: %s', async (_caso, resposta, texto) => {
  await renderInApp(<Pagar />);
  const botao = await screen.findByText('Pagar');
  await (await pagamentoNoAparelho({boleto: 7002})).anotar({code: 'NU1'});
  // Without an answer to give, the server sends a 500 whose body says "cancelled", to check that
  // the body of a failed request does not count.
  await server.control.fault('postVerificarStatusAutorizacaoDoPagamentoNuPay', {
    status: resposta ? 200 : 500,
    body: resposta ?? {status: 'cancelled'},
  });
  await userEvent.press(botao);
  expect(await screen.findByText(texto)).toBeVisible();
});

test('one cancelled payment tells nothing of another, whose end nobody knows', async () => {
  await renderInApp(<Pagar />);
  const botao = await screen.findByText('Pagar');
  const noAparelho = await pagamentoNoAparelho({boleto: 7002});
  await noAparelho.anotar({code: 'NU1'});
  // Now two payments are noted, and the code belongs to the first. Its cancellation takes the
  // count from 2 to 1, so the question is still asked.
  await noAparelho.iniciar();
  await server.control.fault('postVerificarStatusAutorizacaoDoPagamentoNuPay', {
    status: 200,
    body: {status: 'cancelled'},
  });
  await userEvent.press(botao);
  expect(await screen.findByText('Não')).toBeVisible();
  // The screen with the payment's status reports the same cancellation.
  await noAparelho.esquecer({code: 'NU1'});
  // The code went with the first removal, so the second report matches nothing.
  expect(noAparelho.isAnotado()).toBe(true);
});

test('while the bank is silent about one charge, another one can be paid', async () => {
  await renderInApp(
    <>
      <Pagar />
      <Pagar boleto={7003} />
    </>,
  );
  const [calada, outra] = await screen.findAllByText('Pagar');
  await (await pagamentoNoAparelho({boleto: 7002})).anotar({code: 'NU1'});
  await server.control.fault('postVerificarStatusAutorizacaoDoPagamentoNuPay', {hold: true});
  await userEvent.press(calada);
  // Charge 7003 has no NuPay note, so this press does not wait for the bank.
  await userEvent.press(outra);
  expect(await screen.findByText('Paga')).toBeVisible();
  expect(screen.getByText('Pagar')).toBeVisible();
  await server.control.release();
});
