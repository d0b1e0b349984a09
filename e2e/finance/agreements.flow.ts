import type {Locator, Page} from '@playwright/test';

import type {PropostaRenegociacao} from '../../App/api/ead/acordoOnlineTypes';
import type {Cobranca} from '../../App/api/main/lyceum/financeiroTypes';
import {screenAddress} from '../../App/core/navigation/screenAddress';
import type {LocalServer} from '../../local-server/start';
import {atRest, boxOf, drag, eventosDe, expect, pressEscape, readPort, tapTwice, test} from '../fixtures';

const botao = (page: Page, name: string) => page.getByRole('button', {name, exact: true});

const propostas = async (server: LocalServer) =>
  (await server.control.received('gerarProposta')).map(({status, body}) => {
    const {vl_entrada, qt_parcela, forma_pagamento}: PropostaRenegociacao = JSON.parse(body);
    return {status, vl_entrada, qt_parcela, forma_pagamento};
  });

const acordos = async (server: LocalServer, aluno: string) =>
  (await server.control.get<Cobranca[]>(aluno, 'cobrancas'))
    .filter(({tipoCobranca}) => tipoCobranca === 3)
    .map(({valor}) => valor);

const enderecoAberto = async (page: Page) =>
  (await readPort(page)).find(({operation}) => operation === 'open')?.args[0];

async function digitarEntrada(page: Page, valor: string) {
  const campo = page.getByRole('textbox', {name: 'Entrada *'});
  await campo.fill('');
  await campo.pressSequentially(valor);
}

async function escolherParcela(page: Page, parcela: string) {
  await page.getByRole('button', {name: /^Selecione uma parcela/}).click();
  await page.getByRole('menuitem', {name: parcela, exact: true}).click();
  await expect(page.getByRole('menuitem')).toHaveCount(0);
}

/** With a finger, because the browser would click what a mouse is dragged across. */
async function swipeLeft(page: Page, target: Locator) {
  const {x, y, width, height} = await boxOf(target);
  const finger = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove', part: number) =>
    finger.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: [{x: x + width * part, y: y + height / 2}],
    });
  await touch('touchStart', 0.95);
  for (let step = 1; step <= 9; step++) await touch('touchMove', 0.95 - step * 0.1);
  await finger.send('Input.dispatchTouchEvent', {type: 'touchEnd', touchPoints: []});
}

test.describe('a student in debt', () => {
  const ALUNO = '713456-2';
  test.use({login: {username: ALUNO, password: 'norvel123'}});

  test('makes an agreement in instalments, refused once', async ({page, server}) => {
    await server.control.change('', 'servicos', {ACORDO_ONLINE_FLAG_APP: true});
    await page.goto('/');
    await botao(page, 'Abrir menu').click();
    await botao(page, 'Acordo Online').click();
    await expect(page.getByText('você possui 2 cobrança(s) em aberto')).toBeVisible();
    await botao(page, 'Ver cobrança(s) em aberto').click();
    await page.getByRole('tab', {name: 'PARCELADO'}).click();
    await expect(page.getByText('mín. R$ 100,00 máx. R$ 850,00')).toBeVisible();
    await escolherParcela(page, '1x R$ 900,00');
    await escolherParcela(page, '6x R$ 150,00');
    await expect(botao(page, 'Simulação')).toBeVisible();

    await digitarEntrada(page, '5000');
    await expect(botao(page, 'Simulação')).toBeHidden();
    await expect(botao(page, 'Gerar proposta')).toBeDisabled();
    await escolherParcela(page, 'Parcelamento não permitido.');
    await expect(botao(page, 'Gerar proposta')).toBeDisabled();

    await digitarEntrada(page, '20000');
    await escolherParcela(page, '4x R$ 200,00');
    await botao(page, 'Simulação').click();
    for (const texto of ['Entrada', 'Parcela 1', 'Parcela 2', 'Parcela 3', 'Parcela 4'])
      await expect(page.getByText(texto, {exact: true})).toBeVisible();
    await pressEscape(page);

    await botao(page, 'Gerar proposta').click();
    await expect(botao(page, 'Gerar Proposta')).toBeDisabled();
    await page.getByRole('checkbox', {name: 'Estou ciente e quero continuar'}).click();
    await server.control.fault('gerarProposta', {status: 400, body: {}});
    await botao(page, 'Gerar Proposta').click();
    await expect(page.getByText('Ocorreu um erro!')).toBeVisible();
    await expect(page.getByText('Não foi possível gerar o acordo')).toBeVisible();
    await botao(page, 'OK').click();

    await tapTwice(botao(page, 'Gerar Proposta'));
    await expect(page.getByText('Sucesso!')).toBeVisible();
    await botao(page, 'OK').click();
    await expect(page.getByRole('button', {name: /- Acordo.*R\$ 200,00/})).toBeVisible();
    await botao(page, 'Voltar').click();
    await expect(page.getByText('Não há cobranças em aberto')).toBeVisible();
    await expect(botao(page, 'Ver boletos')).toBeVisible();

    const pedida = {vl_entrada: '200.00', qt_parcela: 4, forma_pagamento: 1};
    expect(await propostas(server)).toEqual([
      {status: 400, ...pedida},
      {status: 200, ...pedida},
    ]);
    expect(await acordos(server, ALUNO)).toEqual([200]);
    const [{headers}] = await server.control.received('gerarProposta');
    expect(headers.origem).toBe('NorvelApp');
    await expect
      .poll(() => eventosDe(server, 'AcordoOnlineScreen'))
      .toEqual(['CLICOU | FALHA GERAR PROPOSTA', 'CLICOU | GEROU PROPOSTA']);
  });

  const abrirAcordo = (page: Page) =>
    page.goto(screenAddress('AcordoOnlineWrapperScreen', {screen: 'AcordoOnlineScreen'}));

  async function gerarProposta(page: Page) {
    await botao(page, 'Gerar proposta').click();
    await page.getByRole('checkbox', {name: 'Estou ciente e quero continuar'}).click();
    await botao(page, 'Gerar Proposta').click();
  }

  test('pays at once what the screen says, and makes one agreement though its answer gets lost', async ({
    page,
    server,
  }) => {
    await abrirAcordo(page);
    await expect(page.getByText('R$ 850,00', {exact: true})).toBeVisible();
    await server.control.fault('gerarProposta', {end: 'half', hold: true});
    await gerarProposta(page);
    await expect(botao(page, 'Gerar Proposta')).toHaveAttribute('aria-busy', 'true');
    await pressEscape(page);
    await expect(botao(page, 'Gerar Proposta')).toHaveAttribute('aria-busy', 'true');
    await server.control.release();
    await expect(page.getByText('Sucesso!')).toBeVisible();
    expect(await propostas(server)).toEqual([
      {status: 200, vl_entrada: 850, qt_parcela: 0, forma_pagamento: 0},
    ]);
    expect(await acordos(server, ALUNO)).toEqual([850]);
  });

  test('stays until the agreement is made; whoever has closed the app meanwhile makes no second one', async ({
    page,
    server,
  }) => {
    await abrirAcordo(page);
    await server.control.fault('gerarProposta', {hold: true});
    await gerarProposta(page);
    await pressEscape(page);
    await expect(botao(page, 'Abrir menu')).toHaveCount(0);
    await expect.poll(() => propostas(server)).toHaveLength(1);
    await abrirAcordo(page);
    await expect(page.getByText('R$ 850,00', {exact: true})).toBeVisible();
    await expect(botao(page, 'Gerar proposta')).toBeEnabled();
    await server.control.release();
    await expect.poll(() => acordos(server, ALUNO)).toEqual([850]);
    await gerarProposta(page);
    await expect(page.getByText('Sucesso!')).toBeVisible();
    expect(await propostas(server)).toHaveLength(1);
  });

  test('never reads that nothing is owed when that could not be loaded', async ({page, server}) => {
    await server.control.fault('dadosCobrancaAluno', {status: 500, times: 4});
    await page.goto(screenAddress('FinanceiroAcordoOnlineComponent', undefined));
    await expect(page.getByText('Falha ao buscar as cobranças!')).toBeVisible();
    await abrirAcordo(page);
    await expect(page.getByText('Falha ao buscar as cobranças!')).toBeVisible();
    await botao(page, 'Recarregar').click();
    await expect(page.getByText('VOCÊ PAGA APENAS')).toBeVisible();
  });

  test('keeps the tab while a slow load still runs', async ({page, server}) => {
    await server.control.fault('dadosCobrancaAluno', {hold: true});
    await abrirAcordo(page);
    await page.getByRole('tab', {name: 'PARCELADO'}).click();
    await expect(page.getByRole('tab', {name: 'PARCELADO'})).toHaveAttribute('aria-selected', 'true');
    await expect(page.getByText('Digite o valor da entrada')).toBeHidden();
    await server.control.release();
    await expect(page.getByText('Digite o valor da entrada')).toBeVisible();
    await expect(page.getByRole('tab', {name: 'PARCELADO'})).toHaveAttribute('aria-selected', 'true');
  });

  test('finds what was ticked and chosen on a tab; a swipe changes tabs and presses nothing', async ({
    page,
  }) => {
    const aba = (name: string) => page.getByRole('tab', {name, selected: true});
    const ciente = page.getByRole('checkbox', {name: 'Estou ciente e quero continuar'});
    await abrirAcordo(page);
    await botao(page, 'Gerar proposta').click();
    await ciente.click();
    await pressEscape(page);
    await expect(ciente).toHaveCount(0);

    await drag(page, [300, 340], [-20, -100]);
    await expect(aba('A VISTA')).toBeVisible();
    await swipeLeft(page, botao(page, 'Gerar proposta'));
    await expect(aba('PARCELADO')).toBeVisible();
    await expect(ciente).toHaveCount(0);

    await escolherParcela(page, '6x R$ 150,00');
    await aba('PARCELADO').click();
    await botao(page, 'Gerar proposta').click();
    await expect(ciente).not.toBeChecked();
    await pressEscape(page);

    await expect(ciente).toHaveCount(0);
    await drag(page, [60, 700], [300, 0]);
    await expect(aba('A VISTA')).toBeVisible();
    await botao(page, 'Gerar proposta').click();
    await expect(ciente).toBeChecked();
  });
});

test.describe('a student with an agreement that awaits payment', () => {
  test.use({login: {username: '723456-6', password: 'norvel123'}});

  test('pays it by slip or by card, and makes no other', async ({page, server}) => {
    await page.goto(screenAddress('FinanceiroAcordoOnlineComponent', undefined));
    await expect(
      page.getByText(
        'Você possui boleto(s) de negociação/atendimento aguardando pagamento. Por favor, desconsidere essa mensagem caso já tenha efetuado o pagamento.',
      ),
    ).toBeVisible();
    await botao(page, 'Ver boletos').click();
    await expect(page.getByText('Negociação disponível para pagamento')).toBeVisible();
    await expect(page.getByText('Valor: 180.00')).toBeVisible();

    await botao(page, 'Pagar com boleto').click();
    await expect.poll(() => enderecoAberto(page)).toContain('/ead/gerar-boleto/AC5501');

    for (const vez of [1, 2]) {
      await botao(page, 'Pagar com cartão').click();
      await expect(page.frameLocator('iframe').getByText('numBoleto: 8101')).toBeVisible();
      const pedidos = await server.control.received('POST /central-pagamentos/pagamento');
      expect(pedidos).toHaveLength(vez);
      expect(Object.fromEntries(new URLSearchParams(pedidos[0].body))).toEqual({
        aluno: '723456-6',
        codInscrito: 'AC5501',
        numBoleto: '8101',
        tipoBoleto: 'Microsiga',
        tipoPagamento: 'Primeira parcela do acordo',
        vencimento: expect.stringMatching(/^\d\d\/\d\d\/\d{4}$/),
        valor: '180.00',
        qtdParcelas: '1',
      });
      await botao(page, 'Dispensar').click({position: {x: 200, y: 10}});
      await expect(page.locator('iframe')).toHaveCount(0);
    }
    await expect
      .poll(() => eventosDe(server, 'FinanceiroAcordosGerados'))
      .toEqual([
        'ACESSO A TELA',
        'CLICOU | GERAR BOLETO | 5501',
        'CLICOU | PAGAMENTO VIA CARTAO | 5501',
        'CLICOU | PAGAMENTO VIA CARTAO | 5501',
      ]);

    await botao(page, 'Voltar').click();
    await botao(page, 'Ver cobrança(s) em aberto').click();
    // One in each tab.
    await expect(page.getByText(/pois você já\s+possui um atendimento em andamento/)).toHaveCount(2);
    for (const aba of ['A VISTA', 'PARCELADO']) {
      await page.getByRole('tab', {name: aba}).click();
      await expect(botao(page, 'Gerar proposta')).toBeDisabled();
    }
    await botao(page, 'Voltar').click();
    await expect(botao(page, 'Ver boletos')).toBeVisible();
  });

  test('is asked first where the phone knows of a payment that the list does not know yet', async ({
    page,
  }) => {
    await page.goto(screenAddress('FinanceiroAcordoOnlineComponent', undefined));
    await page.evaluate(() =>
      localStorage.setItem('pagamentos 723456-6', JSON.stringify({8101: {at: Date.now()}})),
    );
    await page.goto(screenAddress('FinanceiroAcordoOnlineComponent', undefined));
    await botao(page, 'Ver boletos').click();
    for (const meio of ['Pagar com boleto', 'Pagar com cartão']) {
      await botao(page, meio).click();
      await expect(page.getByText(/^Talvez você já tenha feito este pagamento/)).toBeVisible();
      await botao(page, 'Não').click();
    }
    expect(await enderecoAberto(page)).toBeUndefined();
    await expect(page.locator('iframe')).toHaveCount(0);
    await botao(page, 'Pagar com cartão').click();
    await botao(page, 'Sim').click();
    await expect(page.frameLocator('iframe').getByText('numBoleto: 8101')).toBeVisible();
  });

  for (const [meio, botaoDoMeio] of [
    ['by slip', 'Pagar com boleto'],
    ['by card', 'Pagar com cartão'],
  ]) {
    test(`paid ${meio}, it leaves the way free`, async ({page, context, server}) => {
      await page.goto(screenAddress('FinanceiroAcordoOnlineComponent', undefined));
      await botao(page, 'Ver boletos').click();
      await botao(page, botaoDoMeio).click();
      if (meio === 'by slip') {
        await expect.poll(() => enderecoAberto(page)).toBeTruthy();
        const banco = await context.newPage();
        await banco.goto(String(await enderecoAberto(page)));
        await banco.getByRole('link', {name: 'Pagar'}).click();
        await expect(banco.getByText('Pagamento efetuado')).toBeVisible();
        await page.evaluate(() => globalThis.norvelPort?.foreground?.(true));
      } else {
        await atRest(page.locator('iframe'));
        await page.frameLocator('iframe').getByRole('link', {name: 'Pagar'}).click();
        await expect(page.frameLocator('iframe').getByText('Pagamento efetuado')).toBeVisible();
        await botao(page, 'Dispensar').click({position: {x: 200, y: 10}});
      }
      const pagos = await server.control.get<Cobranca[]>('723456-6', 'pagamentos');
      expect(pagos.at(-1)).toMatchObject({boleto: 8101, valor: 180});
      await expect(botao(page, botaoDoMeio)).toHaveCount(0);
      await expect(page.getByText('Não há negociações em aberto')).toBeVisible();
      await botao(page, 'Voltar').click();
      await expect(botao(page, 'Ver cobrança(s) em aberto')).toBeVisible();
      await expect(botao(page, 'Ver boletos')).toHaveCount(0);
    });
  }
});

test.describe('the card form of an agreement', () => {
  test.use({login: {username: '723456-6', password: 'norvel123'}});

  test('opens with what it was given', async ({page, server}) => {
    const data = {aluno: '723456-6', tipoPagamento: 'Primeira parcela do acordo', valor: 180};
    await page.goto(
      screenAddress('AcordoOnlineWrapperScreen', {screen: 'AcordoOnlinePagamentoScreen', params: {data}}),
    );
    await expect(page.frameLocator('iframe').getByText('valor: 180')).toBeVisible();
    const [{body}] = await server.control.received('POST /central-pagamentos/pagamento');
    expect(body).toBe('aluno=723456-6&tipoPagamento=Primeira+parcela+do+acordo&valor=180');
  });
});

test.describe('a student without debts', () => {
  test.use({login: {username: '763456-0', password: 'norvel123'}});

  test('is told so', async ({page}) => {
    await page.goto(screenAddress('FinanceiroAcordoOnlineComponent', undefined));
    await expect(page.getByText('Não há cobranças em aberto')).toBeVisible();
    await expect(botao(page, 'Ver cobrança(s) em aberto')).toBeHidden();
  });
});

test.describe('a student whose debt nobody negotiates', () => {
  test.use({login: {username: '743456-3', password: 'norvel123'}});

  test('sees the debt, makes no empty agreement, and reads why', async ({page}) => {
    await page.goto(screenAddress('AcordoOnlineWrapperScreen', {screen: 'AcordoOnlineScreen'}));
    await expect(botao(page, 'Gerar proposta')).toBeDisabled();
    await expect(page.getByText(/^Acordo não disponível no momento/).first()).toBeVisible();
    await botao(page, 'Detalhar valor').click();
    await expect(page.getByText(/^#508001 - /)).toBeVisible();
  });
});

test.describe('a student who owes less than one instalment', () => {
  test.use({login: {username: '753456-7', password: 'norvel123'}});

  test('may pay at once on either tab', async ({page}) => {
    await page.goto(screenAddress('AcordoOnlineWrapperScreen', {screen: 'AcordoOnlineScreen'}));
    await expect(botao(page, 'Gerar proposta')).toBeEnabled();
    await page.getByRole('tab', {name: 'PARCELADO'}).click();
    await expect(botao(page, 'Gerar proposta')).toBeDisabled();
    await escolherParcela(page, 'À Vista.');
    await expect(botao(page, 'Gerar proposta')).toBeEnabled();
  });
});
