import {enderecoDaTela} from '../../App/core/navigation/enderecoDaTela';
import {eventosDe, expect, readPort, test} from '../fixtures';

for (const [instituicao, metodo] of [
  ['the university', 'OLD'],
  ['the sister institution', 'NEW'],
]) {
  test.describe(instituicao, () => {
    test.use({login: {username: '123456-7', password: 'norvel123'}});

    test(`a slip of ${instituicao} with its line and its PDF, and Pix`, async ({page, server, context}) => {
      await context.grantPermissions(['clipboard-read', 'clipboard-write']);
      await server.control.set('123456-7', 'renegociacaoKestraboni', metodo);
      await page.goto(enderecoDaTela('FinanceiroScreen', undefined));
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
      await page.mouse.click(200, 10);

      await page.getByRole('button', {name: 'Baixar boleto'}).click();
      // In the browser the file opens by its address alone; the check before it has the headers.
      const doBoleto = async () =>
        (await server.control.received('/download_boleto')).concat(
          await server.control.received('/billet/norvel/'),
        );
      await expect
        .poll(async () => (await doBoleto())[0]?.headers.authorization)
        .toMatch(metodo === 'NEW' ? /^Bearer ./ : /^Basic ./);
      await page.getByText('Voltar', {exact: true}).click();
      await expect(page.getByText('Situação de pagamento')).toBeHidden();
      expect((await eventosDe(server, 'FinanceiroScreen'))[0]).toBe('ACESSO A TELA');
    });
  });
}

test.describe('charges', () => {
  test.use({login: {username: '123456-7', password: 'norvel123'}});

  test('an expired slip is issued again once, and opens under its new number', async ({page, server}) => {
    await page.goto(enderecoDaTela('FinanceiroScreen', undefined));
    await page.getByRole('checkbox', {name: 'Vencido'}).click();
    await server.control.fault('fazerArrasto', {hold: true});
    const vencida = page.getByRole('button', {name: /#7001 /});
    await vencida.dblclick();
    await expect(vencida).toHaveAttribute('aria-busy', 'true');
    await server.control.release();
    await expect(page.getByText('Situação de pagamento')).toBeVisible();
    expect(await server.control.received('fazerArrasto')).toHaveLength(1);
    await page.getByText('Voltar', {exact: true}).click();
    await expect(vencida).toHaveCount(0);
  });

  test('a paid charge shows its invoice; a failed list never reads as nothing owed', async ({
    page,
    server,
  }) => {
    await server.control.fault('getCobrancasEmAberto', {status: 500, times: 2});
    await page.goto(enderecoDaTela('FinanceiroScreen', undefined));
    await expect(page.getByText('Não foi possível carregar os pagamentos.')).toBeVisible();
    await page.getByRole('checkbox', {name: 'Pagamentos'}).click();
    await page.getByRole('button', {name: /#6990/}).click();
    await expect(page.getByText('Esta cobrança está paga!')).toBeVisible();
    await page.getByRole('link', {name: 'Visualizar NF'}).click();
    await expect.poll(async () => JSON.stringify(await readPort(page))).toContain('nota-fiscal');
  });
});
