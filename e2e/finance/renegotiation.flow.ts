/*
 * Takes a student's debt through to an agreement and its payment in a browser, against a local
 * server that can hold, fail or replace an answer. The shared path is to open the debt tab, pick a
 * form of payment, tick the consent and confirm, which sends the proposal. The tests then compare
 * the page with what the server received and stored, since many of them turn on one agreement
 * being made, and the right one being paid, although an answer came late or got lost. The student
 * begins with one older agreement, so a new one stands second in the stored list.
 */
import type {Page} from '@playwright/test';

import type {PropostaRenegociacao} from '../../App/api/ead/acordoOnlineTypes';
import type {Cobranca} from '../../App/api/main/lyceum/financeiroTypes';
import {screenAddress} from '../../App/core/navigation/screenAddress';
import type {LocalServer} from '../../local-server/start';
import {fecharFolha} from '../fecharFolha';
import {eventosDe, expect, readPort, tapTwice, test} from '../fixtures';
import {perderRecibo} from '../messaging/perderRecibo';
import {preencherCartao} from './cardForm';

/** Still pays an older agreement, the first of `acordos`. */
const ALUNO = '733456-0';
test.use({login: {username: ALUNO, password: 'norvel123'}});

const botao = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: true});
/**
 * Counts the proposals that were sent, including one the server refused, whereas `acordos` reads
 * what was stored.
 */
const propostas = async ({control}: LocalServer) =>
  (await control.received('gerarProposta')).map(({body}) => JSON.parse(body) as PropostaRenegociacao);
/**
 * The older agreement comes first, so callers skip it with `[, novo]`. A paid agreement leaves
 * this list.
 */
const acordos = async ({control}: LocalServer) =>
  (await control.get<Cobranca[]>(ALUNO, 'cobrancas')).filter(({tipoCobranca}) => tipoCobranca === 3);
const aviso = (page: Page) =>
  page.getByText(
    /QUIRINO BASTOS LEITE possui uma negociação aguardando pagamento referente\(s\) ao atendimento: /,
  );

async function abrirNegociacao(page: Page) {
  await page.goto(screenAddress('FinanceiroScreen', undefined));
  await page.getByRole('tab', {name: 'Negociação'}).click();
  await expect(page.getByText('Valor total da dívida')).toBeVisible();
}

/**
 * The name is matched in part here, unlike in `botao`, so /PIX/ is enough. Waiting for the
 * dialog's title makes sure that the consent box is there for `concordar`.
 */
async function escolher(page: Page, forma: string | RegExp) {
  await page.getByRole('button', {name: forma}).click();
  await botao(page, 'Pagar').click();
  await expect(page.getByText('Negociação de dívida')).toBeVisible();
}

const concordar = (page: Page) => page.getByRole('checkbox', {name: 'Estou ciente'}).click();

test('by Pix, while an older agreement is still being paid', async ({page, server}) => {
  await abrirNegociacao(page);
  await expect(page.getByText('Total: R$ 1.169,70')).toBeVisible();
  await botao(page, /3 parcela\(s\) em atraso/).click();
  await expect(page.getByText('#508001')).toBeVisible();
  // The discount is 10% of 1.169,70, which is 116,97, and leaves 1.052,73 to pay.
  await botao(page, /PIX.*10% de desconto.*R\$ 1\.052,73/s).click();
  await expect(page.getByText('Você paga apenas')).toBeVisible();
  await expect(page.getByText('Valor original: R$ 1.169,70')).toBeVisible();
  await botao(page, 'Pagar').click();

  await expect(botao(page, 'Confirmar')).toBeDisabled();
  await concordar(page);
  // Holding the answer keeps the first tap's proposal pending while the second tap arrives; a
  // single proposal is expected at the end.
  await server.control.fault('gerarProposta', {hold: true});
  await tapTwice(botao(page, 'Confirmar'));
  await expect(botao(page, 'Gerando...')).toBeDisabled();
  // After another choice, the student would still get this agreement's payment.
  await expect(page.getByRole('dialog').getByRole('button', {name: 'Voltar'})).toBeDisabled();
  // Going back in the browser must not leave the pending proposal either.
  await page.goBack();
  await expect(botao(page, 'Gerando...')).toBeVisible();
  await server.control.release();

  await expect(page.getByText('Pagar com QRCode')).toBeVisible();
  await expect(page.getByText('Valor: R$ 1.052,73')).toBeVisible();
  // A click goes to the middle of an element by default, where the open sheet may cover it, so
  // this one aims near the top edge.
  await page.getByRole('button', {name: 'Dispensar'}).click({position: {x: 200, y: 10}});
  await expect(page.getByText('Pagar com QRCode')).toBeHidden();
  await expect(aviso(page)).toBeVisible();
  const [, novo] = await acordos(server);
  await page.getByText('Clique aqui').click();
  await expect(page.getByText('Forma de pagamento escolhida:')).toBeVisible();
  await expect(botao(page, /Pix • à vista/)).toBeVisible();
  await expect(page.getByText(String(novo.boleto))).toBeVisible();

  expect(novo.valor).toBe(1052.73);
  // An array with one entry also proves that the double tap sent one proposal. The amount sent is
  // compared to within a tiny rounding difference, while the stored one above must be exact.
  expect(await propostas(server)).toEqual([
    expect.objectContaining({
      forma_pagamento: 9,
      tipo_pagamento: 'P',
      vl_entrada: expect.closeTo(1052.73, 8),
    }),
  ]);
  await expect
    .poll(() => eventosDe(server, 'FinanceiroRenegociacaoScreen'))
    .toEqual([
      'ACESSO A TELA',
      'ACESSO A TELA',
      'EXPANDIU RESUMO | RESUMO PARCELAS ATRASO',
      'CLICOU | FORMA DE PAGAMENTO | PIX',
      'ABRIU MODAL PAGAMENTO | MODAL PAGAMENTO | PIX',
    ]);
});

/**
 * Pays the new agreement through a request beside the page, which neither navigates nor tells the
 * app. A second agreement must already exist, or the destructuring throws. The last stored payment
 * is checked so that the test goes on only once the payment is registered.
 */
async function pagarNoBanco(page: Page, server: LocalServer) {
  const [, {boleto}] = await acordos(server);
  await page.request.get(`${server.url}/central-pagamentos/pago/${ALUNO}/${boleto}`);
  expect((await server.control.get<Cobranca[]>(ALUNO, 'pagamentos')).at(-1)).toMatchObject({boleto});
}
/**
 * These two tell the app that it left or regained the foreground. Without a port the optional
 * calls do nothing and raise no error.
 */
const sair = (page: Page) => page.evaluate(() => globalThis.norvelPort?.foreground?.(false));
const voltar = (page: Page) => page.evaluate(() => globalThis.norvelPort?.foreground?.(true));
const nadaADever = (page: Page) => page.getByText('Não há cobranças disponíveis para renegociação.');

/**
 * Ends with the Pix code open, so callers can close it, leave the app or pay from there.
 */
async function acordarPorPix(page: Page) {
  await abrirNegociacao(page);
  await escolher(page, /PIX/);
  await concordar(page);
  await botao(page, 'Confirmar').click();
  await expect(page.getByText('Pagar com QRCode')).toBeVisible();
}

test('back from the bank, where the agreement was paid, the student reads what he owes now', async ({
  page,
  server,
}) => {
  await acordarPorPix(page);
  await sair(page);
  await pagarNoBanco(page, server);
  // Holding the debt request opens a gap in which the page can be checked: the code, the notice
  // and the old total must be gone before the new answer arrives.
  await server.control.fault('dadosCobrancaAluno', {hold: true});
  await voltar(page);
  await expect(page.getByText('Pagar com QRCode')).toBeHidden();
  await expect(aviso(page)).toBeHidden();
  await expect(page.getByText('Valor total da dívida')).toBeHidden();
  await server.control.release();
  await expect(nadaADever(page)).toBeVisible();
});

test('an agreement stays unpaid until the charges tell otherwise, at the latest when the student wants to pay', async ({
  page,
  server,
}) => {
  await acordarPorPix(page);
  const vistas = async () => (await server.control.received('getCobrancasEmAberto')).length;
  const antes = await vistas();
  await sair(page);
  await voltar(page);
  // Coming back causes two reads of the open charges. Nothing has been paid yet, so the code must
  // still be open after them.
  await expect.poll(vistas).toBe(antes + 2);
  await expect(page.getByText('Pagar com QRCode')).toBeVisible();
  // Two failures use up the two reads that follow the closing of the code, which brings the count
  // to four. The payment stays unknown and the notice remains, until the click on it asks again
  // and succeeds.
  await server.control.fault('getCobrancasEmAberto', {status: 500, times: 2});
  await pagarNoBanco(page, server);
  await fecharFolha(page, 'Pagar com QRCode');
  await expect.poll(vistas).toBe(antes + 4);
  await expect(aviso(page)).toBeVisible();
  await page.getByText('Clique aqui').click();
  await expect(nadaADever(page)).toBeVisible();
});

test('a charge without a number can’t be missed: its agreement stays unpaid', async ({page, server}) => {
  await abrirNegociacao(page);
  await escolher(page, /PIX/);
  await concordar(page);
  // The proposal's answer and the open charge share the id 5, but neither has a boleto number, so
  // no code can be shown and the charge's absence can't be taken as payment.
  await server.control.fault('gerarProposta', {status: 200, body: {boleto: [{id: 5}]}});
  const body = [{id: 5, tipoCobranca: 3, tipoPagamento: 9, valor: 90}];
  await server.control.fault('getCobrancasEmAberto', {status: 200, body, times: null});
  await botao(page, 'Confirmar').click();
  await expect(page.getByText('Não foi possível gerar o QRCode')).toBeVisible();
  const lidas = async () => (await server.control.received('dadosCobrancaAluno')).length;
  const antes = await lidas();
  await fecharFolha(page, 'Não foi possível gerar o QRCode');
  // Waits for a debt read that follows the closing, so that the notice is checked after the app
  // had a chance to drop it.
  await expect.poll(lidas).toBeGreaterThan(antes);
  await expect(aviso(page)).toBeVisible();
});

// With 0 failures the return alone must clear the debt. With 1 the read on return fails, and the
// click on the notice has to ask again.
for (const [quando, falhas] of [
  ['when he comes back', 0],
  ['when he wants to pay, where the line failed before', 1],
] as const)
  test(`the app was closed since the agreement was made: the debt is asked for ${quando}`, async ({
    page,
    server,
  }) => {
    await acordarPorPix(page);
    // Loading the page anew drops what the app held in memory, yet the notice for the agreement
    // must reappear.
    await page.goto(screenAddress('FinanceiroScreen', undefined));
    await page.getByRole('tab', {name: 'Negociação'}).click();
    await expect(aviso(page)).toBeVisible();
    await sair(page);
    await server.control.set(ALUNO, 'cobrancas', []);
    const lidas = async () => (await server.control.received('dadosCobrancaAluno')).length;
    const antes = await lidas();
    if (falhas) await server.control.fault('dadosCobrancaAluno', {status: 500, times: falhas});
    await voltar(page);
    if (falhas) {
      // Waits until the failing read has arrived, so that the fault is used up before the click.
      await expect.poll(lidas).toBe(antes + falhas);
      await page.getByText('Clique aqui').click();
      await expect(page.getByText(/Não foi possível localizar os dados do atendimento/)).toBeVisible();
      await botao(page, 'OK').click();
    }
    await expect(nadaADever(page)).toBeVisible();
  });

test('when the student comes back the debt is read again, and he agrees to what he has read', async ({
  page,
  server,
}) => {
  await abrirNegociacao(page);
  await escolher(page, /PIX/);
  await concordar(page);
  // Reads still under way would spoil the count: `antes` must be taken when they are done, for the
  // exact step of one below.
  await page.waitForLoadState('networkidle');
  const lidas = async () => (await server.control.received('dadosCobrancaAluno')).length;
  const antes = await lidas();
  await sair(page);
  const dados = JSON.stringify(await server.control.get(ALUNO, 'renegociacao'));
  // Changes the debt while the student is away. From 1.200,00 the 10% discount leaves 1.080,00,
  // the amount the page must show after the return.
  await server.control.set(ALUNO, 'renegociacao', JSON.parse(dados.replaceAll('1169.7', '1200')));
  await voltar(page);
  await expect(page.getByText('R$ 1.080,00').first()).toBeAttached();
  expect(await lidas()).toBe(antes + 1);
  // The proposal still carries 1052.73, the amount shown when he agreed, and not the new 1.080,00.
  // The server refuses it, so the change can't slip into an agreement he hasn't read.
  await botao(page, 'Confirmar').click();
  await expect(page.getByText('Valores fora das condições do acordo')).toBeVisible();
  expect(await propostas(server)).toEqual([expect.objectContaining({vl_entrada: 1052.73})]);
});

test('paid with another phone, the agreement is asked for when its code is closed', async ({
  page,
  server,
}) => {
  await acordarPorPix(page);
  // The app isn't sent to the background here, so closing the code is what makes it ask about the
  // payment.
  await pagarNoBanco(page, server);
  // No other charge is open.
  await server.control.fault('getCobrancasEmAberto', {status: 204, times: null});
  await fecharFolha(page, 'Pagar com QRCode');
  await expect(nadaADever(page)).toBeVisible();
});

test('an agreement whose charge is open stays unpaid, though the list of agreements no longer names it', async ({
  page,
  server,
}) => {
  // The code must open in spite of this fault on the proposal's answer, as `acordarPorPix` waits
  // for it.
  await server.control.fault('gerarProposta', {end: 'half'});
  await acordarPorPix(page);
  await fecharFolha(page, 'Pagar com QRCode');
  // Two sources disagree from here on: the list of agreements is empty while the charge is still
  // open. The open charge decides, so the notice must stay even though the payment can't be
  // opened.
  await server.control.fault('getIsAcaoInadimplentes', {status: 200, body: [], times: null});
  await page.getByText('Clique aqui').click();
  await expect(page.getByText(/Não foi possível localizar os dados do atendimento/)).toBeVisible();
  await expect(aviso(page)).toBeVisible();
});

for (const flSemResposta of [false, true])
  test(`while the charges do not know of the agreement${
    flSemResposta ? ', whose answer got lost' : ''
  }, no older one is paid in its place`, async ({page, server}) => {
    await abrirNegociacao(page);
    await escolher(page, /PIX/);
    await concordar(page);
    // Copied before the proposal and served after it, so the app keeps seeing the charges as they
    // were without the new agreement.
    const body = await server.control.get<Cobranca[]>(ALUNO, 'cobrancas');
    // The list of agreements names the older one's number, which does match an open charge. Taking
    // it for the new agreement would make the student pay the wrong one.
    const antigos = [{id: 1, nosso_numero: body.find(({tipoCobranca}) => tipoCobranca === 3)?.boleto}];
    await server.control.fault('getCobrancasEmAberto', {status: 200, body, times: null});
    await server.control.fault('getIsAcaoInadimplentes', {status: 200, body: antigos, times: null});
    if (flSemResposta) await perderRecibo(page, /acao-inadimplentes-atend-norvel/);
    await botao(page, 'Confirmar').click();
    await expect(aviso(page)).toBeVisible();
    await page.getByText('Clique aqui').click();
    await expect(page.getByText(/Não foi possível localizar os dados do atendimento/)).toBeVisible();
    // An open code here would belong to the older agreement.
    await expect(page.getByText('Pagar com QRCode')).toHaveCount(0);

    // With true answers again, the same click must lead to the new agreement, recognised by its
    // own boleto number.
    await server.control.clearFaults();
    await botao(page, 'OK').click();
    await page.getByText('Clique aqui').click();
    const [, novo] = await acordos(server);
    await expect(page.getByText(String(novo.boleto))).toBeVisible();
  });

test('a refused proposal stays open, and its second try makes the one agreement', async ({page, server}) => {
  await abrirNegociacao(page);
  await escolher(page, /Boleto à vista/);
  await concordar(page);
  // A status of 200 counts as a refusal too when the answer has a message and an empty boleto
  // list. Where the answer brings a message, the student reads that text.
  for (const [status, body, texto] of [
    [400, {message: 'Acordo em análise'}, 'Acordo em análise'],
    [200, {message: 'Contrato bloqueado', boleto: []}, 'Contrato bloqueado'],
    [400, '', 'Erro ao gerar proposta'],
  ] as const) {
    await server.control.fault('gerarProposta', {status, body});
    await botao(page, 'Confirmar').click();
    await expect(page.getByText(texto)).toBeVisible();
    await botao(page, 'OK').click();
  }
  await botao(page, 'Confirmar').click();
  await expect(page.getByText('Linha digitável para pagamento')).toBeVisible();
  // Any further agreement would land in `outros`, so the empty list proves that the refused tries
  // stored nothing.
  const [, novo, ...outros] = await acordos(server);
  expect([novo.valor, outros]).toEqual([1052.73, []]);
  await expect(page.getByText(String(novo.boleto))).toBeVisible();
});

test('by debit card: the new charge opens, and the card pays its amount', async ({page, server}) => {
  await abrirNegociacao(page);
  await escolher(page, /Cartão de débito/);
  await concordar(page);
  await botao(page, 'Confirmar').click();
  await botao(page, /Cartão Débito/).click();
  await preencherCartao(page, '4111 1111 1111 1111');
  await botao(page, 'Pagar R$ 1.052,73').click();
  await expect(page.getByText('Sucesso ao realizar o pagamento!')).toBeVisible();
  expect(await propostas(server)).toHaveLength(1);
  // The older agreement is the one left: the new one went off the list when the card paid it.
  expect(await acordos(server)).toHaveLength(1);
  // The card payment is recorded in cents, so 1052.73 becomes 105273.
  expect(await server.control.get('', 'pagamentosCartao')).toEqual([
    {titles: [expect.any(String)], valor: 105273, resultCode: 'Authorised'},
  ]);
});

test('an agreement by NuPay whose answer got lost is made once, and can be paid later', async ({
  page,
  server,
}) => {
  await abrirNegociacao(page);
  await escolher(page, /NuPay/);
  await concordar(page);
  // Two things fail together: the answer to the proposal is lost, and the debt can't be read to
  // find out what became of it. The app must then admit that it doesn't know, rather than send the
  // proposal again.
  await perderRecibo(page, /acao-inadimplentes-atend-norvel/);
  await server.control.fault('dadosCobrancaAluno', {status: 500, times: null});
  await botao(page, 'Confirmar').click();
  await expect(page.getByText(/Não foi possível confirmar se a operação foi concluída/)).toBeVisible();
  await server.control.clearFaults();
  // Reloading finds the agreement that the server did make and opens its payment. The count of one
  // proposal shows that nothing was sent twice; the two agreements are the older one and this one.
  await botao(page, 'Recarregar').click();
  await expect(page.getByText('Disponível para clientes Nubank.')).toBeVisible();
  expect(await propostas(server)).toHaveLength(1);
  expect(await acordos(server)).toHaveLength(2);

  // After a fresh load, the payment must still be reachable through the notice, with the form
  // chosen before.
  await page.goto(screenAddress('FinanceiroScreen', undefined));
  await page.getByRole('tab', {name: 'Negociação'}).click();
  await page.getByText('Clique aqui').click();
  await expect(page.getByText('Forma de pagamento escolhida:')).toBeVisible();
  await botao(page, 'NuPay').click();
  await expect(page.getByText('Disponível para clientes Nubank.')).toBeVisible();
});

test('whoever comes back while the agreement is still being made pays that one', async ({page, server}) => {
  await abrirNegociacao(page);
  await escolher(page, /NuPay/);
  await concordar(page);
  await server.control.fault('gerarProposta', {hold: true});
  await botao(page, 'Confirmar').click();
  // Leaving the page too early could abort the request, so the test waits until the proposal has
  // reached the server.
  await expect.poll(() => propostas(server)).toHaveLength(1);
  await abrirNegociacao(page);
  await server.control.release();
  // The released proposal must be stored before the next choice, or the app would have no
  // agreement to find.
  await expect.poll(() => acordos(server)).toHaveLength(2);
  // Pix is chosen this time, but the NuPay agreement already exists. Confirming must open that
  // one's payment and send no second proposal.
  await escolher(page, /PIX/);
  await concordar(page);
  await botao(page, 'Confirmar').click();
  await expect(page.getByText('Disponível para clientes Nubank.')).toBeVisible();
  expect(await propostas(server)).toHaveLength(1);
});

test('an empty answer is no agreement', async ({page, server}) => {
  await abrirNegociacao(page);
  await escolher(page, /PIX/);
  await concordar(page);
  // A success status without a boleto must be shown as an error and leave the dialog open, so that
  // the second Confirmar makes the agreement.
  await server.control.fault('gerarProposta', {status: 200, body: {}});
  await botao(page, 'Confirmar').click();
  await expect(page.getByText('Erro ao gerar proposta')).toBeVisible();
  await botao(page, 'OK').click();
  await botao(page, 'Confirmar').click();
  await expect(page.getByText('Valor: R$ 1.052,73')).toBeVisible();
  expect(await acordos(server)).toHaveLength(2);
});

test('a slip in instalments goes out as it was laid out', async ({page, server}) => {
  await abrirNegociacao(page);
  await page.getByRole('button', {name: /Boleto parcelado/}).click();
  await botao(page, 'Negociar').click();
  // The least entry is 10% of 1.169,70, which is 116,97; the greatest leaves 100,00 to be paid in
  // instalments.
  await expect(page.getByText('mín. R$ 116,97 máx. R$ 1.069,70')).toBeVisible();
  const entrada = page.getByLabel('Entrada', {exact: true});
  await entrada.fill('100,00');
  await expect(page.getByText('Valor de entrada está abaixo do permitido de R$ 116,97')).toBeVisible();
  // An entry of 169,69 leaves 1.000,01, which doesn't divide evenly by three: two instalments of
  // 333,34 and one of 333,33 add up to it exactly.
  await entrada.fill('169,69');
  await expect(botao(page, 'Gerar Acordo')).toBeDisabled();
  await page.getByText('Selecione a quantidade de parcelas').last().click();
  await page.getByRole('menuitem', {name: '3x R$ 333,34'}).click();
  await expect(page.getByText('Parcela 3')).toBeVisible();
  await expect(page.getByText('R$ 333,33', {exact: true})).toBeVisible();
  await botao(page, 'Gerar Acordo').click();
  await concordar(page);
  // Steps back from the consent and opens it again. Confirmar then works without another tick, so
  // the consent and the chosen plan must both survive the detour.
  await botao(page, 'Voltar').last().click();
  await botao(page, 'Gerar Acordo').click();
  await botao(page, 'Confirmar').click();
  await expect(page.getByText('Linha digitável para pagamento')).toBeVisible();
  // The entry is sent apart from the instalments: `qt_parcela` is 3, not 4.
  expect(await propostas(server)).toEqual([
    expect.objectContaining({forma_pagamento: 1, tipo_pagamento: 'B', vl_entrada: 169.69, qt_parcela: 3}),
  ]);
});

test('the ways to agree wait ten seconds for whether NuPay is one, which is asked again at the next opening', async ({
  page,
  server,
}) => {
  const pergunta = 'postVerificarAcessoValidoPagamentoLormi';
  const perguntas = async () => (await server.control.received(pergunta)).length;
  const negociacao = page.getByRole('tab', {name: 'Negociação'});
  const nuPay = page.getByRole('button', {name: /NuPay/});
  // The fake clock has to be in place before the app loads, so that its ten-second timer runs on
  // it.
  await page.clock.install();
  await page.goto(screenAddress('FinanceiroScreen', undefined));
  await expect.poll(perguntas).toBe(1);
  // The first question was answered at load, so the hold catches the one that opening the tab
  // sends.
  await server.control.fault(pergunta, {hold: true});
  await negociacao.click();
  await expect.poll(perguntas).toBe(2);
  // Moves the page's clock past the wait without spending ten real seconds. The other ways must
  // then appear without NuPay while its answer is still held.
  await page.clock.fastForward(10_000);
  await expect(page.getByRole('button', {name: /PIX/})).toBeVisible();
  await expect(nuPay).toHaveCount(0);

  await server.control.release();
  await page.getByRole('tab', {name: 'Cobranças'}).click();
  // Opening the tab again must bring NuPay in, so the timeout may not count as a lasting no.
  await negociacao.click();
  await expect(nuPay).toBeVisible();
});

test('without cards and NuPay the other ways stay; help is a message away', async ({page, server}) => {
  await server.control.change(ALUNO, 'servicosDaConta', {DESATIVAR_ADYEN: true});
  await server.control.fault('postVerificarAcessoValidoPagamentoLormi', {status: 500, times: null});
  await abrirNegociacao(page);
  // Given an array, toHaveText checks the number of buttons and their order as well, so a leftover
  // card or NuPay button would fail it.
  await expect(page.getByRole('button', {name: /% de desconto|Sem desconto/})).toHaveText([
    /PIX/,
    /Boleto à vista/,
    /Boleto parcelado/,
  ]);
  await botao(page, 'Atendimento via WhatsApp').click();
  // The link is looked for in what the port recorded, not in the page. Searching the serialised
  // whole spares the test from knowing where it is kept.
  await expect
    .poll(async () => JSON.stringify(await readPort(page)))
    .toContain('?phone=5541900000000&text=Ol%C3%A1!%20Preciso%20de%20ajuda');
});

test.describe('nothing to choose', () => {
  // Each case pairs a preparation with the text it must lead to, so that a failed load is never
  // reported as having no debt.
  for (const [caso, preparar, texto] of [
    [
      'a failed load',
      ({control}: LocalServer) => control.fault('dadosCobrancaAluno', {status: 500, times: null}),
      'Erro ao buscar dados de renegociação',
    ],
    [
      'no debt',
      ({control}: LocalServer) => control.set(ALUNO, 'cobrancas', []),
      'Não há cobranças disponíveis para renegociação.',
    ],
  ] as const) {
    test(caso, async ({page, server}) => {
      // Must come before the page opens, because the first load already has to meet the fault or
      // the empty list.
      await preparar(server);
      await page.goto(screenAddress('FinanceiroScreen', undefined));
      await page.getByRole('tab', {name: 'Negociação'}).click();
      await expect(page.getByText(texto)).toBeVisible();
    });
  }
});
