import type {Page} from '@playwright/test';

import {screenAddress} from '../../App/core/navigation/screenAddress';
import {expect, test} from '../fixtures';

const botao = (page: Page, name: string) => page.getByRole('button', {name, exact: true});
const aba = (page: Page, name: string) => page.getByRole('tab', {name, exact: true});
const abrir = (page: Page) => page.goto(screenAddress('PsicometricoScreen', undefined));
const nivel = (page: Page) => page.getByRole('progressbar', {name: 'Nível do Aluno'});

test.describe('a student whose competences were measured', () => {
  test.use({login: {username: '717456-2', password: 'norvel123'}});

  test('reads the learning competences, then what they come from', async ({page}) => {
    await abrir(page);
    await expect(page.getByRole('heading', {name: 'Competências Aprendizagem'})).toBeVisible();
    await expect(page.getByRole('heading', {name: 'Interpretação'})).toBeVisible();
    await expect(nivel(page)).toHaveText('57%');
    await aba(page, '2 RL').click();
    await expect(page.getByRole('heading', {name: 'Raciocínio Lógico'})).toBeVisible();
    await expect(nivel(page)).toHaveText('81%');
    await expect(page.getByText('CONHECEDOR', {exact: true})).toBeVisible();
    await expect(page.getByRole('img', {name: /^Gráfico/})).toHaveAccessibleName(
      'Gráfico. Raciocínio Lógico, 2025/51: 70%, 2025/52: 78%, 2025/53: 95%. ' +
        'Interpretação, 2025/52: 48%, 2025/53: 66%',
    );

    await botao(page, 'VER DISCIPLINAS RELACIONADAS').click();
    await expect(page.getByRole('heading', {name: 'Disciplinas Cursadas'})).toBeVisible();
    await expect(page.getByText('MÉDIA INTERPRETAÇÃO: 57.00% - Explorador')).toBeVisible();
    await expect(page.getByText('MÉDIA RACIOCÍNIO LÓGICO: 81.25% - Conhecedor')).toBeVisible();
    await expect(page.getByText('80.00% - Alto')).toBeVisible();
    await botao(page, 'Voltar').click();

    await aba(page, 'Profissionais').click();
    await expect(page.getByRole('heading', {name: 'Comunicacao'})).toBeVisible();
    await expect(nivel(page)).toHaveText('72%');
    await botao(page, 'VER DISCIPLINAS RELACIONADAS').click();
    await expect(page.getByRole('heading', {name: 'Simulados Realizados'})).toBeVisible();
    await expect(page.getByText('PENSAMENTO CRITICO:').first()).toBeVisible();
    await expect(page.getByText(/^MÉDIA/)).toHaveCount(0);
  });

  test('sees for each tab by itself whether it loads, has failed or is there', async ({page, server}) => {
    await server.control.fault('getPsicometrico', {status: 500});
    await server.control.fault('getProfissiograficas', {hold: true});
    await abrir(page);
    await expect(page.getByText('Ocorreu um problema ao carregar os dados')).toBeVisible();
    await expect(page.getByRole('heading', {name: 'Competências Aprendizagem'})).toBeVisible();
    await aba(page, 'Profissionais').click();
    await expect(page.getByRole('progressbar', {name: 'Carregando'}).first()).toBeVisible();
    await server.control.release();
    await expect(nivel(page)).toHaveText('72%');
    await aba(page, 'Aprendizagem').click();
    await botao(page, 'Recarregar').click();
    await expect(nivel(page)).toHaveText('57%');
  });
});

test.describe('a student without results', () => {
  test.use({login: {username: '123456-7', password: 'norvel123'}});

  test('reads what to wait for', async ({page}) => {
    await abrir(page);
    await expect(page.getByText('Em breve seus dados serão exibidos!')).toBeVisible();
    await expect(
      page.getByText('Por favor, aguarde o resultado das avaliações para a apresentação das informações.'),
    ).toBeVisible();
    await aba(page, 'Profissionais').click();
    await expect(page.getByText(/^Por favor, aguarde o resultado dos simulados/)).toBeVisible();
  });
});
