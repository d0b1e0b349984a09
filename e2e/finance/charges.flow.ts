import type {Cobranca} from '../../App/api/main/lyceum/financeiroTypes';
import {screenAddress} from '../../App/core/navigation/screenAddress';
import {opened} from '../downloads';
import {fecharFolha} from '../fecharFolha';
import {boxOf, dark, eventosDe, expect, readPort, sairEVoltar, tapTwice, test} from '../fixtures';
import {lerQrCode} from './qrCode';

for (const [instituicao, metodo] of [
  ['the university', 'OLD'],
  ['the sister institution', 'NEW'],
]) {
  test.describe(instituicao, () => {
    test.use({login: {username: '123456-7', password: 'norvel123'}, ...(metodo === 'NEW' && dark)});

    test(`a slip of ${instituicao} with its line and its PDF, and Pix`, async ({page, server, context}) => {
      await context.grantPermissions(['clipboard-read', 'clipboard-write']);
      await server.control.set('123456-7', 'renegociacaoKestraboni', metodo);
      await page.goto(screenAddress('FinanceiroScreen', undefined));
      await page.getByRole('button', {name: /#700123 - Mensalidade/}).click();
      await expect(page.getByText('Situação de pagamento')).toBeVisible();
      await page.getByRole('button', {name: 'Copiar'}).click();
      await expect(page.getByText('Linha digitável copiada!')).toBeVisible();
      expect(await page.evaluate(() => navigator.clipboard.readText())).toMatch(/^\d{47}$/);

      await server.control.fault(metodo === 'NEW' ? 'getDadosPix' : 'POST /gerarPix', {status: 500});
      await page.getByRole('button', {name: 'Pix • à vista'}).click();
      await expect(page.getByText('Não foi possível gerar o QRCode')).toBeVisible();
      await page.getByRole('button', {name: 'Recarregar'}).click();
      await expect(page.getByText('Valor: R$ 90,00')).toBeVisible();
      await page.getByRole('button', {name: 'Copiar código'}).click();
      await expect(page.getByText('Código copiado!')).toBeVisible();
      const copiado = await page.evaluate(() => navigator.clipboard.readText());
      const codigo = page.getByRole('img', {name: 'QR Code'});
      expect(await lerQrCode(codigo)).toBe(copiado);
      const naVertical = page.viewportSize()!;
      await page.setViewportSize({width: 640, height: 360});
      await codigo.scrollIntoViewIfNeeded();
      await expect(codigo).toBeInViewport({ratio: 1});
      await page.setViewportSize(naVertical);
      await page.mouse.click(200, 10);

      await server.control.expireTokens(undefined, 'kestraboni');
      const baixar = page.getByRole('button', {name: 'Baixar boleto'});
      await server.control.fault(metodo === 'NEW' ? '/billet/norvel/' : '/download_boleto', {hold: true});
      await tapTwice(baixar);
      if (metodo === 'OLD') await expect(page.getByText('Download iniciado!')).toBeVisible();
      await expect(baixar).toHaveAttribute('aria-busy', 'true');
      await server.control.release();
      const doBoleto = async () =>
        (await server.control.received('/download_boleto')).concat(
          await server.control.received('/billet/norvel/'),
        );
      await expect
        .poll(async () => (await doBoleto())[0]?.headers.authorization)
        .toMatch(metodo === 'NEW' ? /^Bearer ./ : /^Basic ./);
      await expect.poll(() => opened(page)).toEqual(['700123.pdf']);
      // Each request may create the slip anew.
      const servidos = (await doBoleto()).filter(({status}) => status === 200).map(({verb}) => verb);
      expect(servidos).toEqual(metodo === 'NEW' ? ['HEAD', 'GET'] : ['GET']);
      await page.getByText('Voltar', {exact: true}).click();
      await expect(page.getByText('Situação de pagamento')).toBeHidden();
      expect((await eventosDe(server, 'FinanceiroScreen'))[0]).toBe('ACESSO A TELA');
    });
  });
}

test.describe('charges', () => {
  test.use({login: {username: '123456-7', password: 'norvel123'}});

  test('an expired slip is issued again once, and opens under its new number', async ({page, server}) => {
    await page.goto(screenAddress('FinanceiroScreen', undefined));
    await page.getByRole('checkbox', {name: 'Vencido'}).click();
    await server.control.fault('fazerArrasto', {hold: true});
    // The list of charges learns of the new number late.
    const body = await server.control.get('123456-7', 'cobrancas');
    await server.control.fault('getCobrancasEmAberto', {status: 200, body});
    const vencida = page.getByRole('button', {name: /#7001 /});
    await tapTwice(vencida);
    for (const name of ['Em Aberto', 'Vencido']) await page.getByRole('checkbox', {name}).click();
    await expect(vencida).toHaveAttribute('aria-busy', 'true');
    await server.control.release();
    await expect(page.getByText('Situação de pagamento')).toBeVisible();
    expect(await server.control.received('fazerArrasto')).toHaveLength(1);
    await page.getByText('Voltar', {exact: true}).click();
    await expect(vencida).toHaveCount(0);
    // The reissued charge is no longer overdue, so the other filter is selected.
    await expect(page.getByRole('checkbox', {name: 'Em Aberto'})).toBeChecked();
    const [{boleto}] = await server.control.get<Cobranca[]>('123456-7', 'cobrancas');
    await expect(page.getByRole('button', {name: new RegExp(`#${boleto} `)})).toBeVisible();
  });

  test('a slip is issued again once, though its answer got lost', async ({page, server}) => {
    await page.goto(screenAddress('FinanceiroScreen', undefined));
    await page.getByRole('checkbox', {name: 'Vencido'}).click();
    await server.control.fault('fazerArrasto', {end: 'half'});
    await page.getByRole('button', {name: /#7001 /}).click();
    await expect(page.getByText('Linha digitável para pagamento')).toBeVisible();
    expect(await server.control.received('fazerArrasto')).toHaveLength(1);
  });

  test('a slip is issued again once, though the student leaves the list and its new number is not found', async ({
    page,
    server,
  }) => {
    await page.goto(screenAddress('FinanceiroScreen', undefined));
    const vencida = page.getByRole('button', {name: /#7001 /});
    const irAsVencidas = () => page.getByRole('checkbox', {name: 'Vencido'}).click();
    await irAsVencidas();
    await server.control.fault('fazerArrasto', {hold: true});
    await vencida.click();
    await page.getByRole('tab', {name: 'Acordo Online'}).click();
    await page.getByRole('tab', {name: 'Cobranças'}).click();
    await irAsVencidas();
    await expect(vencida).toHaveAttribute('aria-busy', 'true');
    await server.control.release();
    await expect(vencida).not.toHaveAttribute('aria-busy', 'true');

    await server.control.fault('getCobrancasEmAberto', {status: 500, times: 2});
    await vencida.click();
    await page.getByText('Ok', {exact: true}).click();
    await vencida.click();
    await expect(page.getByText('Linha digitável para pagamento')).toBeVisible();
    expect(await server.control.received('fazerArrasto')).toHaveLength(1);
  });

  test('what is overdue shows by itself while nothing else is open, until the student chooses', async ({
    page,
    server,
  }) => {
    const abertas = await server.control.get<Cobranca[]>('123456-7', 'cobrancas');
    const [vencida, aVencer] = [/#7001 /, /#7002 /].map(name => page.getByRole('button', {name}));
    const filtro = (name: string) => page.getByRole('checkbox', {name, exact: true});
    const voltar = async (body: Cobranca[]) => {
      await server.control.set('123456-7', 'cobrancas', body);
      const lidas = async () => (await server.control.received('getCobrancasEmAberto')).length;
      const antes = await lidas();
      await sairEVoltar(page);
      await expect.poll(lidas).toBeGreaterThan(antes);
    };
    await server.control.set('123456-7', 'cobrancas', abertas.slice(0, 1));
    await page.goto(screenAddress('FinanceiroScreen', undefined));
    await expect(filtro('Vencido (1)')).toBeChecked();
    await expect(vencida).toBeVisible();

    // The longer label must not push a filter into a second line, away from under the student's finger.
    const novas = Array.from({length: 9}, (_, posicao) => ({...abertas[0], boleto: 8000 + posicao}));
    await voltar([...abertas.slice(0, 2), ...novas]);
    await expect(filtro('Vencido (10)')).toBeChecked();
    expect((await boxOf(filtro('Pagamentos'))).y).toBe((await boxOf(filtro('Em Aberto'))).y);
    await voltar(abertas.slice(1, 2));
    await expect(filtro('Em Aberto')).toBeChecked();
    await expect(aVencer).toBeVisible();
    await expect(filtro('Vencido')).not.toBeChecked();

    await tapTwice(filtro('Pagamentos'));
    await expect(filtro('Pagamentos')).toBeChecked();
    await filtro('Em Aberto').click();
    await voltar(abertas.slice(0, 1));
    await expect(filtro('Vencido (1)')).not.toBeChecked();
    await expect(page.getByText('Não há pagamentos a serem exibidos no momento')).toBeVisible();
    await page.getByText('Limpar filtros e tentar novamente').click();
    await expect(vencida).toBeVisible();
  });

  test('an expired charge says what to do, whether it has a slip or not', async ({page, server}) => {
    const [BOLETO, PIX] = [0, 9];
    for (const [boleto, tipoPagamento] of [
      [8001, BOLETO],
      [8002, PIX],
    ])
      await server.control.add('123456-7', 'cobrancas', {
        boleto,
        tipoCobranca: 3,
        tipoPagamento,
        expiraEm: -1,
      });
    await page.goto(screenAddress('FinanceiroScreen', undefined));
    await page.getByRole('checkbox', {name: 'Vencido'}).click();
    for (const numero of [/#8001/, /#8002/]) {
      await page.getByRole('button', {name: numero}).click();
      await expect(page.getByText(/^Esta cobrança está expirada/)).toBeVisible();
      await page.getByText('Voltar', {exact: true}).click();
      await expect(page.getByText('Situação de pagamento')).toBeHidden();
    }
  });

  test('a charge that has expired while it lay open says how it can still be paid', async ({
    page,
    server,
  }) => {
    await page.goto(screenAddress('FinanceiroScreen', {cobrancaParaAbrir: '700123'}));
    await page.getByRole('button', {name: 'Pix • à vista'}).click();
    await expect(page.getByText('Pagar com QRCode')).toBeVisible();
    const abertas = await server.control.get<Cobranca[]>('123456-7', 'cobrancas');
    const vencida = {...abertas.find(({boleto}) => boleto === 700_123), expiraEm: -1, permiteArrasto: 'S'};
    await server.control.set('123456-7', 'cobrancas', [vencida]);
    await sairEVoltar(page);
    await expect(page.getByText(/volte e abra-a novamente em “Vencido”/)).toBeVisible();
    await page.getByText('Voltar', {exact: true}).click();
    await page.getByRole('button', {name: /#700123/}).click();
    await expect(page.getByText('Linha digitável para pagamento')).toBeVisible();
  });

  test('a paid charge shows its invoice; a failed list never reads as nothing owed', async ({
    page,
    server,
  }) => {
    await server.control.fault('getCobrancasEmAberto', {status: 500, times: 2});
    await server.control.fault('getExtratoPagamentos', {hold: true, times: null});
    await page.goto(screenAddress('FinanceiroScreen', undefined));
    await expect(page.getByText('Não foi possível carregar os pagamentos.')).toBeVisible();
    await page.getByText('Limpar filtros e tentar novamente').click();
    await page.getByRole('checkbox', {name: 'Pagamentos'}).click();
    // `getByRole` leaves out the screen below, which may be loading, too.
    await expect(page.getByRole('progressbar', {name: 'Carregando'})).toBeVisible();
    await page.getByRole('checkbox', {name: 'Em Aberto'}).click();
    await page.getByRole('checkbox', {name: 'Pagamentos'}).click();
    await server.control.release();
    await page.getByRole('button', {name: /#6990/}).click();
    await expect(page.getByText('Esta cobrança está paga!')).toBeVisible();
    await page.getByRole('link', {name: 'Visualizar NF'}).click();
    await expect.poll(async () => JSON.stringify(await readPort(page))).toContain('nota-fiscal');
  });

  test('a charge that was paid in the bank’s app reads as paid when the student comes back', async ({
    page,
    server,
  }) => {
    await page.goto(screenAddress('FinanceiroScreen', {cobrancaParaAbrir: '700123'}));
    await page.getByRole('button', {name: 'Pix • à vista'}).click();
    await expect(page.getByText('Pagar com QRCode')).toBeVisible();
    await page.evaluate(() => globalThis.norvelPort?.foreground?.(false));
    await fetch(`${server.url}/central-pagamentos/pago/123456-7/700123`);
    await page.evaluate(() => globalThis.norvelPort?.foreground?.(true));
    await expect(page.getByText('Esta cobrança está paga!')).toBeVisible();
    await expect(page.getByText('Pagar com QRCode')).toBeHidden();
    await expect(page.getByRole('button', {name: 'Pix • à vista'})).toHaveCount(0);
  });

  test('a charge to open that comes only after the student has left the app is listed, and doesn’t open', async ({
    page,
    server,
  }) => {
    await page.goto(screenAddress('FinanceiroScreen', {cobrancaParaAbrir: '700999'}));
    await expect(page.getByRole('button', {name: /#700123/})).toBeVisible();
    const [cobranca] = await server.control.get<object[]>('123456-7', 'cobrancas');
    await server.control.add('123456-7', 'cobrancas', {...cobranca, boleto: '700999', expiraEm: 5});
    await sairEVoltar(page);
    await expect(page.getByRole('button', {name: /#700999/})).toBeVisible();
    // An opened charge would cover the filter.
    await page.getByRole('checkbox', {name: 'Vencido'}).click();
  });

  test('a charge that was paid on the payment centre’s page can’t be paid again, one that was not can', async ({
    page,
    server,
  }) => {
    await server.control.change('', 'servicos', {FINANCEIRO_CENTRAL_PGTOS: true});
    await page.goto(screenAddress('FinanceiroScreen', {cobrancaParaAbrir: '700123'}));
    const pix = page.getByRole('button', {name: 'Pix • à vista'});
    const viaWeb = page.getByRole('button', {name: /Via Web/});
    await viaWeb.click();
    const pagina = page.frameLocator('iframe');
    await expect(pagina.getByText('valor: 90')).toBeVisible();
    const fecharPagina = () =>
      expect(async () => {
        await page.mouse.click(200, 20);
        await expect(page.locator('iframe')).toHaveCount(0, {timeout: 2000});
      }).toPass();
    await fecharPagina();
    await pix.click();
    await expect(page.getByText('Pagar com QRCode')).toBeVisible();
    await fecharFolha(page, 'Pagar com QRCode');

    await viaWeb.click();
    // In a frame Playwright doesn't wait until the app accepts touches.
    await expect(async () => {
      const pagar = pagina.getByRole('link', {name: 'Pagar'});
      if (await pagar.count()) await pagar.click({timeout: 1000});
      await expect(pagina.getByText('Pagamento efetuado')).toBeVisible({timeout: 1000});
    }).toPass();
    await fecharPagina();
    await expect(page.getByText('Esta cobrança está paga!')).toBeVisible();
    await expect(pix).toHaveCount(0);
    await page.getByText('Voltar', {exact: true}).click();
    await page.getByRole('checkbox', {name: 'Pagamentos'}).click();
    await expect(page.getByRole('button', {name: /#700123/})).toBeVisible();
  });

  test('what the phone knows of a student’s charges holds for no other student on it', async ({
    page,
    server,
  }) => {
    const botao = (name: string) => page.getByRole('button', {name, exact: true});
    const pix = botao('Pix • à vista');
    const abrirFinanceiro = () => page.getByRole('button', {name: /^Financeiro/}).click();
    const voltar = async () => {
      await page.getByText('Voltar', {exact: true}).click();
      await expect(page.getByText('Situação de pagamento')).toBeHidden();
    };
    const reemitir = async () => {
      await page.getByRole('checkbox', {name: 'Vencido'}).click();
      await page.getByRole('button', {name: /#7001 /}).click();
      await expect(page.getByText('Linha digitável para pagamento')).toBeVisible();
      await voltar();
    };
    await server.control.change('', 'servicos', {FINANCEIRO_CENTRAL_PGTOS: true});
    await page.goto(screenAddress('FinanceiroScreen', {cobrancaParaAbrir: '700123'}));
    await page.getByRole('button', {name: /Via Web/}).click();
    await expect(page.frameLocator('iframe').getByText('valor: 90')).toBeVisible();
    // The app can't know whether the student has paid on that page.
    await page.goto('/');
    await abrirFinanceiro();
    await page.getByRole('button', {name: /#700123/}).click();
    await pix.click();
    await expect(page.getByText(/^Talvez você já tenha feito este pagamento/)).toBeVisible();
    await botao('Não').click();
    await voltar();
    await reemitir();

    await botao('Mais opções').click();
    await page.getByRole('menuitem', {name: 'Sair'}).click();
    await botao('Entrar').click();
    await page.locator('#RATextField').fill('2234561');
    await botao('Próximo').click();
    await page.locator('#SenhaTextField').fill('norvel123');
    await page.locator('#EntrarButton').click();
    await abrirFinanceiro();
    await page.getByRole('button', {name: /#700123/}).click();
    await pix.click();
    await expect(page.getByText('Pagar com QRCode')).toBeVisible();
    await fecharFolha(page, 'Pagar com QRCode');
    await voltar();
    await reemitir();
    expect(await server.control.received('fazerArrasto')).toHaveLength(2);
  });

  test('the web card form asks for the amount on the screen', async ({page, server}) => {
    await server.control.change('', 'servicos', {FINANCEIRO_CENTRAL_PGTOS: true});
    await page.goto(screenAddress('FinanceiroScreen', {cobrancaParaAbrir: '700123'}));
    await page.getByRole('button', {name: /Via Web/}).click();
    await expect(page.frameLocator('iframe').getByText('valor: 90')).toBeVisible();
    const [{body}] = await server.control.received('POST /central-pagamentos/pagamento');
    expect([...new URLSearchParams(body).keys()].join()).toBe(
      'parcelas,aluno,tipoPagamento,token,valor,vencimento,numBoleto,tipoBoleto',
    );
  });

  test('future fees may be paid early, unless that could not be checked', async ({page, server}) => {
    await server.control.change('', 'servicos', {ED_CONTINUADA_ADIANTAR_PGTO: true});
    await page.goto(screenAddress('FinanceiroScreen', undefined));
    const antecipar = page.getByRole('button', {name: /Antecipe com desconto!/});
    await expect(antecipar).toContainText('Você possui 5 mensalidades futuras!');
    await antecipar.click();
    await expect(antecipar).toBeHidden();

    await server.control.fault('checarAntecipacao', {status: 500});
    await page.goto(screenAddress('FinanceiroScreen', undefined));
    await antecipar.click();
    await expect(page.getByText(/Não foi possível verificar as mensalidades futuras/)).toBeVisible();
  });

  test('an offer to negotiate opens by itself once, and never over an open charge', async ({
    page,
    server,
  }) => {
    const oferta = {
      acoes: [{id: 9, has_aparece_norvel: true}],
      contemplacoes: {9: {2: {P: {}}}},
      boletos: [],
    };
    await server.control.set('123456-7', 'renegociacao', oferta);
    await page.goto(screenAddress('FinanceiroScreen', undefined));
    await expect(page.getByText(/No momento estamos em manutenção/)).toBeVisible();
    await page.getByText('Cobranças', {exact: true}).click();
    await expect(page.getByRole('button', {name: /#700123/})).toBeVisible();

    await server.control.fault('dadosCobrancaAluno', {hold: true, times: null});
    await page.goto(screenAddress('FinanceiroScreen', undefined));
    await page.getByRole('button', {name: /#700123/}).click();
    await server.control.release();
    await expect(page.getByText('Linha digitável para pagamento')).toBeVisible();
    await page.getByText('Voltar', {exact: true}).click();
    await expect(page.getByRole('button', {name: /#700123/})).toBeVisible();

    await server.control.fault('dadosCobrancaAluno', {hold: true, times: null});
    await server.control.fault('fazerArrasto', {delay: 1500});
    await page.goto(screenAddress('FinanceiroScreen', undefined));
    await page.getByRole('checkbox', {name: 'Vencido'}).click();
    await page.getByRole('button', {name: /#7001 /}).click();
    await server.control.release();
    await expect(page.getByText('Linha digitável para pagamento')).toBeVisible();
  });

  test('charges stay in their place when the ways to pay by itself arrive', async ({page, server}) => {
    await server.control.fault('consultarFlagPixAutomatico', {hold: true});
    await page.goto(screenAddress('FinanceiroScreen', undefined));
    const cobranca = page.getByRole('button', {name: /#700123/});
    const antes = await boxOf(cobranca);
    await server.control.release();
    await expect(page.getByRole('button', {name: /Pix\s+Automático/})).toBeVisible();
    expect(await boxOf(cobranca)).toEqual(antes);
  });
});
