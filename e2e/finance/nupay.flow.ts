/*
 * Follows a NuPay payment of an open charge, from the authorisation at the bank to the charge
 * listed as paid, and through lost, late, refused and cancelled answers. The app asks for the
 * status on a timer, so the tests install a fake clock before any page opens and jump it by 5
 * seconds to bring on the next question. The payments kept by the local server are the final proof
 * that the student paid once. Helpers reopen "Financeiro" by its address, which also serves to
 * show what the app remembers after it was left.
 */
import type {Page} from '@playwright/test';

import {screenAddress} from '../../App/core/navigation/screenAddress';
import type {LocalServer} from '../../local-server/start';
import {fecharFolha} from '../fecharFolha';
import {expect, tapTwice, test} from '../fixtures';

const ALUNO = '123456-7';
test.use({login: {username: ALUNO, password: 'norvel123'}});

const botao = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: true});
const pagamentos = (server: LocalServer) =>
  server.control.get<{titles: string[]; total: number}[]>('', 'pagamentosNuPay');

test.beforeEach(async ({page, server}) => {
  await server.control.set(ALUNO, 'renegociacaoKestraboni', 'NEW');
  // This must come before the first navigation, or the app would set its timers on the real clock
  // and the jumps would not reach them.
  await page.clock.install();
});

/**
 * Needs charge 700123 to be open still; once it is paid its button is gone from this list and the
 * click would time out.
 */
async function abrirNuPay(page: Page) {
  await page.goto(screenAddress('FinanceiroScreen', undefined));
  await page.getByRole('button', {name: /#700123 - Mensalidade/}).click();
  await botao(page, 'NuPay').click();
}

/**
 * Several "Continuar" buttons can be on the page when one sheet lies over another, and Playwright
 * refuses a locator that matches more than one, hence last(). The button stays disabled until
 * instalments are chosen: 3 x 30,00 makes the 90 that the server records.
 */
async function escolherTresParcelas(page: Page) {
  await page.getByRole('radio', {name: /^Crédito/}).click();
  await expect(botao(page, 'Continuar').last()).toBeDisabled();
  await botao(page, /Selecionar parcelas/)
    .first()
    .click();
  await page.getByText('3x R$ 30,00').click();
  await botao(page, 'Continuar').last().click();
  await expect(page.getByText('Total a pagar')).toBeVisible();
}

test('the first payment, from the authorisation to the paid charge, whatever the finger does', async ({
  page,
  server,
  context,
}) => {
  await abrirNuPay(page);
  // Listening for the bank's page starts together with the taps; waiting for it afterwards could
  // miss a page that had opened already.
  const [banco] = await Promise.all([context.waitForEvent('page'), tapTwice(botao(page, 'Continuar'))]);
  await expect(page.getByText('Solicitação enviada, por favor, autorize no app do banco...')).toBeVisible();
  await page.clock.fastForward(5000);
  await expect(page.getByText('Aguardando autorização...')).toBeVisible();
  await banco.getByText('Autorizar').click();
  await expect(banco.getByText('NuPay autorizado.')).toBeVisible();
  await banco.close();
  await page.clock.fastForward(5000);
  await expect(botao(page, 'Autorizado!')).toBeVisible();

  await escolherTresParcelas(page);
  await expect(page.getByText('3x de R$ 30,00')).toBeVisible();
  await tapTwice(botao(page, 'Pagar'));
  await expect(page.getByText('Aguardando...')).toBeVisible();
  // Two jumps of 5 seconds, not one of 10: fastForward fires a due timer at most once, and each of
  // the two states shown here needs its own answer from the bank.
  await page.clock.fastForward(5000);
  await expect(page.getByText('Aguardando pagamento...')).toBeVisible();
  await page.clock.fastForward(5000);
  await expect(page.getByText('Pagamento Realizado!')).toBeVisible();
  // A double tap on "Pagar" must leave one payment, of 3 x 30 = 90. The match also fails if the
  // list is longer.
  expect(await pagamentos(server)).toMatchObject([{titles: ['700123'], total: 90}]);

  await botao(page, 'Ir para Financeiro').click();
  await expect(page.getByRole('button', {name: /#7002 /})).toBeVisible();
  await expect(page.getByRole('button', {name: /#700123/})).toHaveCount(0);
  await page.getByRole('checkbox', {name: 'Pagamentos'}).click();
  await expect(page.getByRole('button', {name: /#700123/})).toBeVisible();
});

test.describe('a student whose bank has agreed before', () => {
  // Runs after the outer setup and returns its promise, so the authorisation is in place before
  // the test opens a page.
  test.beforeEach(({server}) => server.control.set(ALUNO, 'autorizacaoNuPay', 'authorized'));

  // Opens the app anew and goes as far as the summary of a debit payment, with "Pagar" still to be
  // pressed. Calling it after a press stands for a student who left in the middle of a payment.
  async function irAoResumo(page: Page) {
    await abrirNuPay(page);
    await botao(page, 'Continuar').click();
    await page.getByRole('radio', {name: /^Saldo da conta/}).click();
    await botao(page, 'Continuar').click();
    await expect(page.getByText('À vista no débito')).toBeVisible();
  }

  test('a slow payment holds its sheet; whoever has left is asked before a second one, and learns of the first', async ({
    page,
    server,
  }) => {
    await irAoResumo(page);
    expect(await server.control.received('postSolicitarAutorizacaoNupayKestraboni')).toHaveLength(0);
    // The server keeps back its answer until release(), so the payment stays undecided for most of
    // this test.
    await server.control.fault('postRealizarPagamentoNuPay', {hold: true});
    await botao(page, 'Pagar').click();
    await expect(page.getByText('Total a pagar')).toBeHidden();
    await expect(botao(page, 'Continuar')).toHaveAttribute('aria-busy', 'true');
    // A click near the top edge, outside the sheet, would normally dismiss it; while the payment
    // is being sent it must stay open.
    await page.mouse.click(200, 10);
    await expect(page.getByRole('radio', {name: /^Saldo da conta/})).toBeVisible();
    // After 20 seconds without an answer the student may close the sheets. The payment is still
    // undecided, which is why the other ways to pay the same charge must ask first.
    await page.clock.fastForward(20000);
    await fecharFolha(page, 'Excluir NuPay');
    await fecharFolha(page, 'Disponível para clientes Nubank.');

    const pergunta = page.getByText(/^Talvez você já tenha feito este pagamento/);
    for (const forma of ['Pix • à vista', 'Copiar', 'Baixar boleto']) {
      await botao(page, forma).click();
      await expect(pergunta).toBeVisible();
      await botao(page, 'Não').click();
      await expect(pergunta).toBeHidden();
    }
    await botao(page, 'NuPay').click();
    await botao(page, 'Continuar').click();
    await botao(page, 'Não').click();
    await fecharFolha(page, 'Disponível para clientes Nubank.');
    await page.getByText('Voltar', {exact: true}).click();

    // Another charge has no payment of its own in doubt, so here the way to the choice of account
    // is free of the question.
    await page.getByRole('button', {name: /#7002 /}).click();
    await botao(page, 'NuPay').click();
    await botao(page, 'Continuar').click();
    const saldo = page.getByRole('radio', {name: /^Saldo da conta/});
    await saldo.click();
    // The answer for 700123 arrives while the sheet of 7002 is open. It must be announced without
    // disturbing the choice made there, and without counting as a payment of 7002.
    await server.control.release();
    await expect(page.getByText('Pagamento solicitado. Acompanhe em Financeiro.')).toBeVisible();
    await botao(page, 'OK').click();
    await expect(saldo).toBeChecked();
    expect(await pagamentos(server)).toMatchObject([{titles: ['700123'], total: 90}]);
  });

  test('while a payment is under way no second one goes out, also after the end of the app', async ({
    page,
    server,
  }) => {
    await irAoResumo(page);
    await botao(page, 'Pagar').click();
    await expect(page.getByText('Aguardando...')).toBeVisible();
    // The first payment is left undecided and the app opened anew. The second press must take up
    // the payment under way, so the server ends with one and not two.
    await irAoResumo(page);
    await botao(page, 'Pagar').click();
    await expect(page.getByText('Aguardando...')).toBeVisible();
    // The press has already asked the bank once, which answers "paid" the second time.
    await page.clock.fastForward(5000);
    await expect(page.getByText('Pagamento Realizado!')).toBeVisible();
    expect(await pagamentos(server)).toHaveLength(1);
  });

  test('a payment that the bank has cancelled after the student had left holds up no other one', async ({
    page,
    server,
  }) => {
    const pergunta = page.getByText(/^Talvez você já tenha feito este pagamento/);
    const irAoPix = async () => {
      await page.goto(screenAddress('FinanceiroScreen', undefined));
      await page.getByRole('button', {name: /#700123 - Mensalidade/}).click();
      await botao(page, 'Pix • à vista').click();
    };
    // Marks the stored payments as cancelled at the bank, behind the app's back. The app can learn
    // of it only by asking for the status.
    const cancelar = async () => {
      const todos = await pagamentos(server);
      const cancelados = todos.map(um => ({...um, statuses: ['cancelled']}));
      await server.control.set('', 'pagamentosNuPay', cancelados);
    };
    await irAoResumo(page);
    await botao(page, 'Pagar').click();
    await expect(page.getByText('Aguardando...')).toBeVisible();

    await cancelar();
    await irAoResumo(page);
    await botao(page, 'Pagar').click();
    await expect(page.getByText('Aguardando...')).toBeVisible();
    // The first payment was cancelled, so the second press may send a new one: two in the list.
    // This second one is undecided again, and Pix must ask about it until it too is cancelled.
    expect(await pagamentos(server)).toHaveLength(2);

    await irAoPix();
    await expect(pergunta).toBeVisible();
    await cancelar();
    await server.control.fault('postVerificarStatusAutorizacaoDoPagamentoNuPay', {hold: true});
    await irAoPix();
    // The third status request is the one held back. Waiting for it makes sure that the missing
    // question and the busy button are checked while the app is waiting for the bank.
    await expect.poll(async () => (await server.control.received('/payment/digital/status')).length).toBe(3);
    await expect(pergunta).toBeHidden();
    await expect(page.getByRole('button', {name: 'Pix • à vista'})).toHaveAttribute('aria-busy', 'true');
    // With no answer after 5 seconds the app stops waiting and asks the student, since an unknown
    // status may still mean paid. Once the answers flow again the cancelled payment is recognised
    // and the code opens directly.
    await page.clock.fastForward(5000);
    await expect(pergunta).toBeVisible();
    await server.control.release();
    await irAoPix();
    await expect(page.getByText('Pagar com QRCode')).toBeVisible();
    await expect(pergunta).toBeHidden();
  });

  test('a payment whose answer got lost is no invitation to pay again', async ({page, server}) => {
    await irAoResumo(page);
    // The answer breaks off midway although the server has recorded the payment. The app must send
    // the student to the bank's own app, and 10 seconds later it has still asked for no status.
    await server.control.fault('postRealizarPagamentoNuPay', {end: 'half'});
    await botao(page, 'Pagar').click();
    await expect(page.getByText(/Antes de pagar novamente, verifique no app do banco/)).toBeVisible();
    await page.clock.fastForward(10000);
    expect(await server.control.received('postVerificarStatusAutorizacaoDoPagamentoNuPay')).toHaveLength(0);
    expect(await pagamentos(server)).toHaveLength(1);
  });

  test('nobody asks while the student is in another app; a status that arrives after "paid" changes nothing', async ({
    page,
    server,
  }) => {
    const status = 'postVerificarStatusAutorizacaoDoPagamentoNuPay';
    await irAoResumo(page);
    await botao(page, 'Pagar').click();
    await expect(page.getByText('Aguardando...')).toBeVisible();
    // Catches the first status request: its answer, an error, is kept back until after the payment
    // shows as paid. Later requests get the server's usual answers.
    await server.control.fault(status, {
      hold: true,
      status: 200,
      body: {status: 'error', message: 'Atrasada'},
    });
    // Jumps one interval and waits until the total of status requests reaches the given number.
    // Going one at a time matters, because a single longer jump would fire the timer once.
    const esperarPergunta = async (numero: number) => {
      await page.clock.fastForward(5000);
      await expect.poll(async () => (await server.control.received(status)).length).toBe(numero);
    };
    await esperarPergunta(1);
    await page.evaluate(() => globalThis.norvelPort?.foreground?.(false));
    // Three intervals pass in the background and the count must remain 1; after the return the
    // questions go on with the second.
    await page.clock.fastForward(15000);
    expect(await server.control.received(status)).toHaveLength(1);
    await page.evaluate(() => globalThis.norvelPort?.foreground?.(true));
    await esperarPergunta(2);
    await esperarPergunta(3);
    await expect(page.getByText('Pagamento Realizado!')).toBeVisible();
    await server.control.release();
    // Waits until the held request, too, is recorded as answered with 200. Otherwise the check
    // below could pass before the late error has reached the app.
    await expect
      .poll(async () => (await server.control.received(status)).every(({status: enviado}) => enviado === 200))
      .toBe(true);
    await page.clock.fastForward(10000);
    await expect(page.getByText('Pagamento Realizado!')).toBeVisible();
    // Still 3 after another 10 seconds: the questions end once the payment is known to be paid.
    expect(await server.control.received(status)).toHaveLength(3);
  });

  test('an offer that could not be read, and a removal of the authorisation that was refused', async ({
    page,
    server,
  }) => {
    await server.control.fault('postPaymentConditions', {end: 'half'});
    await abrirNuPay(page);
    await botao(page, 'Continuar').click();
    await expect(page.getByText('Por favor, tente novamente.')).toBeVisible();
    await botao(page, 'OK').click();
    // An offer cut off midway calls for another try, while a 500 is shown as no condition being
    // available. "Autorizado!" is the button that asks for the offer again.
    await server.control.fault('postPaymentConditions', {status: 500, body: {message: 'Erro'}});
    await botao(page, 'Autorizado!').click();
    await expect(page.getByText('Nenhuma condição de pagamento disponível')).toBeVisible();
    await server.control.fault('postExcluirNuPay', {status: 500});
    await botao(page, 'Excluir NuPay').click();
    await botao(page, 'Sim, desejo').click();
    await expect(page.getByText('Por favor, tente novamente.')).toBeVisible();
    await botao(page, 'OK').click();
    // The refused removal leaves the authorisation as it was, so the same button can be used
    // again. Both attempts reach the server, and the second closes the sheet.
    await botao(page, 'Excluir NuPay').click();
    await botao(page, 'Sim, desejo').click();
    await expect(page.getByText('Pagar em 1 clique com NuPay')).toHaveCount(0);
    expect(await server.control.received('postExcluirNuPay')).toHaveLength(2);
  });
});

test('without a head office the bank is asked for nothing; refused by the student, NuPay says so', async ({
  page,
  server,
  context,
}) => {
  // The student's general data fail twice, and without them no authorisation may be sent. The
  // failures are used up by the time the sheet is opened again, where "Continuar" works.
  await server.control.fault('getDadosGeraisECadastrais', {status: 500, times: 2});
  await abrirNuPay(page);
  await botao(page, 'Buscando dados do aluno').click();
  await expect(botao(page, 'Falha ao solicitar autorização')).toBeDisabled();
  expect(await server.control.received('/payment/digital/authorize')).toHaveLength(0);

  await botao(page, 'Dispensar').click({position: {x: 200, y: 10}});
  await expect(page.getByText('Disponível para clientes Nubank.')).toBeHidden();
  await botao(page, 'NuPay').click();
  const [banco] = await Promise.all([context.waitForEvent('page'), botao(page, 'Continuar').click()]);
  await banco.getByText('Recusar').click();
  await banco.close();
  await page.clock.fastForward(5000);
  await expect(page.getByText('Erro ao autorizar')).toBeVisible();
  await botao(page, 'OK').click();
  // After the refusal at the bank the button itself carries the reason and stays disabled, so the
  // student cannot go on to a payment from here.
  await expect(botao(page, 'Você não autorizou o NuPay no app do banco.')).toBeDisabled();
});
