import type {Page} from '@playwright/test';

import {screenAddress} from '../../App/core/navigation/screenAddress';
import {expect, readPort, tapTwice, test} from '../fixtures';

const botao = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: true});

test.describe('a student without a coupon', () => {
  test.use({login: {username: '473456-1', password: 'norvel123'}});

  test('a coupon is refused, then made once and shared', async ({page, server}) => {
    const recusa = 'Regularize as suas mensalidades para participar.';
    await server.control.change('473456-1', 'cupomPalvinco', {recusa});
    await page.goto('/');
    await botao(page, /^Palvinco,/).click();
    await expect(page.getByText('Olha só como funciona:')).toBeVisible();
    await expect(page.getByText('Gere seu código de desconto aqui')).toBeVisible();
    await botao(page, 'Gerar cupom').click();
    await expect(page.getByText('Atenção', {exact: true})).toBeVisible();
    await expect(page.getByText(recusa)).toBeVisible();
    await botao(page, 'OK').click();

    await server.control.change('473456-1', 'cupomPalvinco', {recusa: ''});
    await tapTwice(botao(page, 'Gerar cupom'));
    await expect(page.getByText('Meu código de \ndesconto')).toBeVisible();
    await expect(page.getByText('GABRIEL473', {exact: true})).toBeVisible();
    expect(await server.control.received('gerarCupomPalvinco')).toHaveLength(2);

    await botao(page, /^Clique aqui para compartilhar com quem quiser/).click();
    await expect
      .poll(async () => (await readPort(page)).filter(({port}) => port === 'share').map(({args}) => args))
      .toEqual([
        [
          'Com este cupom, você pode ir até o polo mais próximo para garantir o seu desconto: \n\nGABRIEL473',
          'Compartilhar Cupom',
        ],
      ]);

    await server.control.fault('buscarCupomPalvinco', {hold: true});
    await page.goto(screenAddress('PalvincoScreen', undefined));
    await expect(page.getByLabel('Carregando').first()).toBeVisible();
    await expect(botao(page, 'Gerar cupom')).toHaveCount(0);
    await server.control.release();
    await expect(page.getByText('GABRIEL473', {exact: true})).toBeVisible();
  });
});

test.describe('a student whose coupon was used', () => {
  test.use({login: {username: '713456-6', password: 'norvel123'}});

  test('the coupon is followed to the months of its discount', async ({page, server}) => {
    await page.goto(screenAddress('PalvincoScreen', undefined));
    await botao(page, 'Acompanhe suas indicações').click();
    await expect(page.getByText('Campanha:  Vestibular de inverno')).toBeVisible();
    await expect(page.getByText('Nome do indicado:  Diana Prates')).toBeVisible();

    await server.control.fault('buscarCuponsMatriculados', {hold: true});
    await server.control.fault('buscarCuponsDescontos', {status: 500});
    await page.getByRole('checkbox', {name: 'Matrículas'}).click();
    await expect(page.getByText('Diana Prates')).toHaveCount(0);
    await page.getByRole('checkbox', {name: 'Descontos'}).click();
    await expect(page.getByText('Ocorreu um erro ao consultar os dados')).toBeVisible();
    await server.control.release();
    await expect
      .poll(async () => (await server.control.received('buscarCuponsMatriculados'))[0].status)
      .toBe(200);
    await botao(page, 'Recarregar').click();
    await expect(page.getByText('% Crédito:  10%')).toBeVisible();
    await expect(page.getByText('Data Baixa')).toHaveCount(0);

    await server.control.fault('buscarDetalheIndicacao', {status: 500});
    await botao(page, /Carlos Eduardo Ramalho/).click();
    await expect(
      page.getByText('Ocorreu um erro ao consultar os dados, por favor, tente novamente.'),
    ).toBeVisible();
    await botao(page, 'Recarregar').click();
    await expect(page.getByRole('heading', {name: 'Cupom BEATRIZ713'})).toBeVisible();
    await expect(page.getByText('Mês/ano:  9/2026')).toBeVisible();
    await expect(page.getByText('Débito:  0%')).toBeVisible();
    await page.goBack();

    await botao(page, /Diana Prates/).click();
    await expect(page.getByText('Não há detalhes para este cupom')).toBeVisible();
  });
});
