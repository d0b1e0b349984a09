/*
 * Drives the screen for paying future fees ahead of time at a discount, from choosing the quantity
 * to paying by Pix, card, NuPay or bank slip. The tests act through the page and then compare what
 * the local server received and which titles it now holds, so a double request shows even when the
 * screen looks right. Small helpers move the student forward one stage at a time, and each leaves
 * the page where the next expects it. Server faults are queued before the step that is to meet
 * them, and those with times null stay until they are cleared.
 */
import type {Page} from '@playwright/test';

import type {Cobranca} from '../../App/api/main/lyceum/financeiroTypes';
import {screenAddress} from '../../App/core/navigation/screenAddress';
import type {LocalServer} from '../../local-server/start';
import {fecharFolha} from '../fecharFolha';
import {expect, phoneBack, pressEscape, tapTwice, test} from '../fixtures';
import {perderRecibo} from '../messaging/perderRecibo';
import {preencherCartao} from './cardForm';

const ALUNO = '683456-8';
test.use({login: {username: ALUNO, password: 'norvel123'}});

const botao = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: true});
/**
 * A way to pay is recognised by its name followed by a digit, as in "Pix 10% de desconto"; the
 * leading \W* lets an icon or other symbols stand before the name. A button that bears the name
 * without a number after it does not match.
 */
const forma = (page: Page, nome: string) => page.getByRole('button', {name: new RegExp(`^\\W*${nome} ?\\d`)});
/**
 * The parsed bodies of the requests that make a title. Comparing the whole list, or its length, is
 * how the tests notice a request sent twice.
 */
const pedidos = async (server: LocalServer) =>
  (await server.control.received('gerarFinanceiroAntecipacao')).map(({body}) => JSON.parse(body));
/**
 * Amounts of the open charges whose boleto number is above 850000, which leaves out those the
 * student has from the start. A boleto that is no number becomes NaN, fails the comparison and is
 * dropped.
 */
const titulos = async (server: LocalServer) =>
  (await server.control.get<Cobranca[]>(ALUNO, 'cobrancas'))
    .filter(({boleto}) => Number(boleto) > 850_000)
    .map(({valor}) => valor);

/**
 * Starts again from "Financeiro" and waits until the offers for 5 fees have loaded. A test that
 * calls it a second time therefore needs the server to report 5 fees again.
 */
async function abrirAntecipacao(page: Page) {
  await page.goto(screenAddress('FinanceiroScreen', undefined));
  await page.getByRole('button', {name: /Antecipe com desconto!/}).click();
  await expect(botao(page, 'Parcelas a antecipar, 5 parcelas')).toBeVisible();
  await expect(forma(page, 'Pix')).toContainText('10% de desconto');
}

async function escolherQuantidade(page: Page, quantidade: string) {
  await botao(page, /^Parcelas a antecipar/).click();
  await page.getByText(quantidade, {exact: true}).click();
}

/**
 * Needs a way to pay that is already chosen. The double tap on "Continuar" must end in a single
 * question, and so in a single request.
 */
async function confirmar(page: Page) {
  await tapTwice(botao(page, 'Continuar'));
  await expect(page.getByText('Deseja realmente continuar?')).toBeVisible();
  await botao(page, 'Confirmar').click();
}

test('three fees paid ahead by Pix, for the total of the confirmation', async ({page, server}) => {
  await abrirAntecipacao(page);
  // The fault meets one request for offers. Choosing 2 therefore fails and the screen keeps 5 fees
  // and their total, 5 x 350,91 = 1.754,55; choosing 3 afterwards succeeds with 3 x 350,91 =
  // 1.052,73.
  await server.control.fault('listarOfertasPagamento', {status: 500});
  await escolherQuantidade(page, '2 parcelas');
  await expect(botao(page, 'Parcelas a antecipar, 5 parcelas')).toBeVisible();
  await expect(page.getByText('R$ 1.754,55', {exact: true})).toBeVisible();
  await escolherQuantidade(page, '3 parcelas');
  await expect(page.getByText('R$ 1.052,73', {exact: true})).toBeVisible();

  await forma(page, 'Pix').click();
  await expect(page.getByText('Detalhamento')).toBeVisible();
  // Pix for 3 fees takes 6% off: 1.052,73 x 0,94 = 989,566, rounded to 989,57. The confirmation,
  // the code and the stored title must all show this amount.
  await expect(page.getByText('R$ 989,57', {exact: true})).toBeVisible();
  await confirmar(page);
  await expect(page.getByText('Pagar com QRCode')).toBeVisible();
  await expect(page.getByText('Valor: R$ 989,57')).toBeVisible();
  await expect(page.getByText('Deseja realmente continuar?')).toHaveCount(0);
  expect(await pedidos(server)).toEqual([{studentCode: ALUNO, parcelId: 'P3', installmentsToAdvance: 3}]);
  expect(await titulos(server)).toEqual([989.57]);

  await fecharFolha(page, 'Pagar com QRCode');
  await forma(page, 'NuPay').click();
  await expect(page.getByText('Selecione as parcelas')).toBeVisible();
  // A check for zero elements passes at once, so the pause gives a NuPay sheet that opened by
  // itself time to appear. It may open after the instalment is chosen and confirmed, not before.
  await page.waitForTimeout(1000);
  await expect(page.getByText('Pagar em 1 clique com NuPay')).toHaveCount(0);
  await page.getByRole('radio').click();
  await confirmar(page);
  await expect(page.getByText('Pagar em 1 clique com NuPay')).toBeVisible();
  // The list holds one title, now without discount: the NuPay title has taken the place of the Pix
  // title of 989.57 instead of standing beside it.
  expect(await titulos(server)).toEqual([1052.73]);

  await fecharFolha(page, 'Pagar em 1 clique com NuPay');
  await botao(page, 'Voltar').click();
  await expect(page.getByRole('button', {name: /R\$ 1\.052,73/})).toBeVisible();
});

const abrirPix = async (page: Page) => {
  await forma(page, 'Pix').click();
  await confirmar(page);
  await expect(page.getByText('Pagar com QRCode')).toBeVisible();
};
/**
 * Pays the newest charge by a direct request to the local server, so the page itself is told
 * nothing and has to find out. A title must exist already, or the destructuring throws. The last
 * check proves that the server has booked the same boleto as paid.
 */
async function pagarNoBanco(page: Page, server: LocalServer) {
  const [{boleto}] = (await server.control.get<Cobranca[]>(ALUNO, 'cobrancas')).slice(-1);
  await page.request.get(`${server.url}/central-pagamentos/pago/${ALUNO}/${boleto}`);
  expect((await server.control.get<Cobranca[]>(ALUNO, 'pagamentos')).at(-1)).toMatchObject({boleto});
}
/**
 * Tells the app that it went to the background or came back, through a hook on the page's global
 * object. Where the hook is absent the optional calls do nothing.
 */
const naFrente = (page: Page, flNaFrente: boolean) =>
  page.evaluate(agora => globalThis.norvelPort?.foreground?.(agora), flNaFrente);
const pago = (page: Page) => page.getByText('Sucesso ao realizar o pagamento!');
/**
 * Closes the code while nothing is paid and waits until the app has read the payments twice more.
 * The count is taken before closing, as the reads may start at once. Without the wait, a payment
 * made next could be found by one of these reads instead of by the event under test.
 */
async function fecharSemPagar(page: Page, server: LocalServer) {
  const buscas = async () => (await server.control.received('getExtratoPagamentos')).length;
  const antes = await buscas();
  await fecharFolha(page, 'Pagar com QRCode');
  // The app looks for the payment twice.
  await expect.poll(buscas).toBeGreaterThanOrEqual(antes + 2);
}

// These texts are titles and switches at once: "back" at the start sends the app to the background
// around the payment, "before" at the end closes the code ahead of it. The second one has neither,
// so the code is closed after the payment. Rewording a text changes the path its test takes.
for (const volta of [
  'back from the bank',
  'with the code closed',
  'back from the bank, the code closed before',
])
  test(`fees paid ahead by Pix: ${volta}, the student reads so, and what she may pay now`, async ({
    page,
    server,
  }) => {
    const fechar = () => fecharFolha(page, 'Pagar com QRCode');
    await abrirAntecipacao(page);
    await escolherQuantidade(page, '3 parcelas');
    await abrirPix(page);
    if (volta.endsWith('before')) await fecharSemPagar(page, server);
    if (volta.startsWith('back')) await naFrente(page, false);
    await pagarNoBanco(page, server);
    if (volta.startsWith('back')) await naFrente(page, true);
    else await fechar();
    await expect(pago(page)).toBeVisible();
    await botao(page, 'OK').click();
    await expect(page.getByText('Pagar com QRCode')).toHaveCount(0);
    // Three of the five fees are paid, so the screen must offer the remaining 5 - 3 = 2 without
    // being opened anew.
    await expect(page.getByRole('button', {name: /^Você possui 2 mensalidades futuras!/})).toBeVisible();
    await page.getByRole('checkbox', {name: 'Pagamentos'}).click();
    await expect(page.getByRole('button', {name: /R\$ 989,57/})).toBeVisible();
  });

test('fees that may be paid are not asked for again while no payment shows, nor after a new start', async ({
  page,
  server,
}) => {
  await abrirAntecipacao(page);
  await abrirPix(page);
  await pagarNoBanco(page, server);
  // The bank has the money, but the app cannot read the payments until the faults are cleared. It
  // must then ask before making another title.
  await server.control.fault('getExtratoPagamentos', {status: 500, times: null});
  await fecharFolha(page, 'Pagar com QRCode');
  const jaExiste = page.getByText(/^Talvez você já tenha feito este pagamento/);
  await forma(page, 'Pix').click();
  await confirmar(page);
  await expect(jaExiste).toBeVisible();
  await botao(page, 'Não').click();

  // Neither the payments nor the offers know of the payment yet.
  await server.control.clearFaults();
  // The server now answers as if nothing had been paid: 5 fees to advance and an empty list of
  // payments. The question must still come, so it rests on what the app itself kept of the first
  // attempt.
  await server.control.fault('checarAntecipacao', {status: 200, body: {availableToAdvanceQty: 5}});
  await server.control.fault('getExtratoPagamentos', {status: 200, body: [], times: null});
  await abrirAntecipacao(page);
  await forma(page, 'Pix').click();
  await confirmar(page);
  await expect(jaExiste).toBeVisible();
  await botao(page, 'Não').click();
  expect(await pedidos(server)).toHaveLength(1);

  // With the faults gone the payment can be read. The same confirmation now ends in the success
  // message, and the number of requests stays at 1.
  await server.control.clearFaults();
  await confirmar(page);
  await expect(pago(page)).toBeVisible();
  await botao(page, 'OK').click();
  await expect(page.getByText('Situação de pagamento')).toHaveCount(0);
  await expect(page.getByRole('checkbox', {name: 'Pagamentos'})).toBeVisible();
  expect(await pedidos(server)).toHaveLength(1);
});

test('fees that another phone may have paid are not asked for again', async ({page, server}) => {
  // The clock is installed before the app opens, so that the app's own timers and dates follow it.
  await page.clock.install();
  await abrirAntecipacao(page);
  await abrirPix(page);
  await server.control.fault('getExtratoPagamentos', {status: 200, body: [], times: null});
  // A minute passes with the code on screen, long enough for somebody to have paid it elsewhere.
  // Although the payments come back empty, the app must ask rather than make a second title.
  await page.clock.fastForward(60_000);
  await fecharFolha(page, 'Pagar com QRCode');
  await forma(page, 'Pix').click();
  await confirmar(page);
  await expect(page.getByText(/^Talvez você já tenha feito este pagamento/)).toBeVisible();
  expect(await pedidos(server)).toHaveLength(1);
});

test('whoever has paid some fees from "Financeiro" pays the others without a word of the first ones', async ({
  page,
  server,
}) => {
  await abrirAntecipacao(page);
  await escolherQuantidade(page, '3 parcelas');
  await abrirPix(page);
  await fecharSemPagar(page, server);
  await botao(page, 'Voltar').click();
  await expect(page.getByRole('button', {name: /R\$ 989,57/})).toBeVisible();
  await naFrente(page, false);
  await pagarNoBanco(page, server);
  await naFrente(page, true);
  await page.getByRole('button', {name: /^Você possui 2 mensalidades futuras!/}).click();
  await abrirPix(page);
  // The new code is open by now, so a success message for the first 3 fees would be in its way.
  // The two requests, for 3 fees and then 2, show that the second purchase covers just the rest.
  await expect(pago(page)).toHaveCount(0);
  expect(await pedidos(server)).toMatchObject([{installmentsToAdvance: 3}, {installmentsToAdvance: 2}]);
});

test('a credit card is asked for the discounted total; a title that was not made is none', async ({
  page,
  server,
}) => {
  await abrirAntecipacao(page);
  await forma(page, 'Cartão de crédito').click();
  await expect(botao(page, 'Continuar')).toBeDisabled();
  await page.getByRole('radio', {name: /^12x/}).click();
  // An answer with status 200 but no title in it counts as a failure, and its message is shown to
  // the student. The 500 that follows gives the general error, and the chosen 12 instalments
  // survive both.
  await server.control.fault('gerarFinanceiroAntecipacao', {status: 200, body: {message: 'Oferta vencida.'}});
  await confirmar(page);
  await expect(page.getByText('Oferta vencida.')).toBeVisible();
  await botao(page, 'OK').click();
  await server.control.fault('gerarFinanceiroAntecipacao', {status: 500});
  await confirmar(page);
  await expect(page.getByText('Erro ao processar pagamento')).toBeVisible();
  await botao(page, 'OK').click();

  await confirmar(page);
  await botao(page, 'Ok, informar dados').click();
  await preencherCartao(page, '4111 1111 1111 1111');
  await botao(page, 'Pagar R$ 1.666,82').click();
  await expect(page.getByText('Pagamento efetuado...')).toBeVisible();
  expect((await pedidos(server)).at(-1)).toMatchObject({parcelId: 'C5', creditCardInstallments: 12});
  const [sessao] = await server.control.received('getSessaoAdyen');
  expect(JSON.parse(sessao.body)).toMatchObject({numberOfParcels: 12, paymentMethod: 'credit_card'});
  // The card amount is in cents: 1.754,55 less 5% is 1.666,82, hence 166682. The match also fixes
  // the length of the list, so the card is charged once.
  expect(await server.control.get('', 'pagamentosCartao')).toMatchObject([{valor: 166_682}]);
  expect(await titulos(server)).toEqual([]);
});

test('a title is made once, and paid, although its answer got lost and the charges could not be read', async ({
  page,
  server,
}) => {
  // Opening the screen by its address with 5 fees skips "Financeiro". While the open charges
  // cannot be read the app must not send anything, as it could not tell whether a title exists
  // already.
  await server.control.fault('getCobrancasEmAberto', {status: 500, times: null});
  await page.goto(
    screenAddress('FinanceiroDescontoPorAntecipacaoScreen', {
      dadosCheckAntecipacao: {availableToAdvanceQty: 5},
    }),
  );
  await forma(page, 'Pix').click();
  await confirmar(page);
  await expect(page.getByText(/não foi possível consultar as que estão em aberto/)).toBeVisible();
  expect(await pedidos(server)).toEqual([]);
  await server.control.clearFaults();
  await botao(page, 'OK').click();

  await perderRecibo(page, /generate-payment/);
  // The first list, from before sending, is answered as usual.
  await server.control.fault('getCobrancasEmAberto', {delay: 0});
  // Faults are used up in order. The one with no delay lets the read before sending pass, and
  // these two make the reads after the lost answer fail, so the app cannot tell whether the title
  // was made. The next confirmation reads the charges, finds the title and opens its code without
  // a second request.
  await server.control.fault('getCobrancasEmAberto', {status: 500, times: 2});
  await confirmar(page);
  await expect(page.getByText(/Não foi possível confirmar se a operação foi concluída/)).toBeVisible();
  await page.getByRole('alertdialog').getByRole('button', {name: 'Fechar'}).click();
  await confirmar(page);
  await expect(page.getByText('Pagar com QRCode')).toBeVisible();
  await expect(page.getByText('Valor: R$ 1.579,09')).toBeVisible();
  expect(await pedidos(server)).toHaveLength(1);
  expect(await titulos(server)).toEqual([1579.09]);
});

test('a bank slip opens among the charges; nobody leaves while it is being made', async ({page, server}) => {
  await server.control.fault('listarOfertasPagamento', {status: 500, times: null});
  await page.goto(
    screenAddress('FinanceiroDescontoPorAntecipacaoScreen', {
      dadosCheckAntecipacao: {availableToAdvanceQty: 5},
    }),
  );
  await expect(page.getByText('Não foi possível carregar as opções de pagamento.')).toBeVisible();
  await server.control.clearFaults();
  await botao(page, 'Recarregar').click();

  await forma(page, 'Boleto').click();
  await page.getByRole('radio').click();
  await server.control.fault('gerarFinanceiroAntecipacao', {hold: true});
  await confirmar(page);
  // Escape and the back button mean something here only while the request is under way, so the
  // test first waits for it to reach the server, where its answer is held.
  await expect.poll(async () => (await pedidos(server)).length).toBe(1);
  await pressEscape(page);
  await phoneBack(page);
  await expect(page.getByText('Selecione as parcelas')).toBeVisible();
  await server.control.release();
  await expect(page.getByText('Situação de pagamento')).toBeVisible();
  // The bank slip takes 5% off, like the card: 1.754,55 x 0,95 = 1.666,82.
  expect(await titulos(server)).toEqual([1666.82]);
});
