import type {Page} from '@playwright/test';

import {expect, readPort, test} from '../fixtures';
import {semOperadora} from '../semOperadora';

const ALUNO = '123456-7';
test.use({login: {username: ALUNO, password: 'norvel123'}});

const patrocinio = async (page: Page) =>
  (await readPort(page)).filter(({port}) => port === 'sponsoredData').map(({operation}) => operation);

async function expectAviso(page: Page, dsMensagem: string) {
  const aviso = page.getByRole('alert');
  await expect(aviso).toContainText('Internet Patrocinada');
  await expect(aviso).toContainText(dsMensagem);
}

test('each opening of the home screen starts or stops sponsored data and says so', async ({page, server}) => {
  const entitled = {flInternet: true, dsMensagem: 'Sua navegação é gratuita.'};
  await server.control.set(ALUNO, 'internetPatrocinada', entitled);
  await page.goto('/');
  await expectAviso(page, entitled.dsMensagem);
  expect(await patrocinio(page)).toEqual(['onStateChange', 'start']);

  const notEntitled = {flInternet: false, dsMensagem: 'Seu plano não participa.'};
  await server.control.set(ALUNO, 'internetPatrocinada', notEntitled);
  await page.getByRole('button', {name: 'Mais opções'}).click();
  await page.getByRole('menuitem', {name: 'Internet Patrocinada'}).click();
  await expect(page.getByText('4. Clique em ok quando aparecer a solicitação de conexão.')).toBeVisible();
  const boxOf = async (name: string) => (await page.getByRole('button', {name}).boundingBox())!;
  await expect(async () => {
    await page.mouse.wheel(0, 5000);
    const [last, menu] = [await boxOf('Reportar erro'), await boxOf('Abrir menu')];
    expect(last.y + last.height).toBeLessThan(menu.y);
  }).toPass();
  await page.getByRole('button', {name: 'Voltar'}).last().click();
  await expect(page).toHaveURL(/HomeScreen/);
  await expectAviso(page, notEntitled.dsMensagem);
  expect(await patrocinio(page)).toEqual(['onStateChange', 'start', 'onStateChange', 'stop']);
});

test('without the operator’s library nobody reads of free data, nor is the university asked', async ({
  page,
  server,
}) => {
  await semOperadora(page);
  const dsMensagem = 'Sua navegação é gratuita.';
  await server.control.set(ALUNO, 'internetPatrocinada', {flInternet: true, dsMensagem});
  await page.goto('/');
  await page.getByRole('button', {name: 'Mais opções'}).click();
  await expect(page.getByRole('menuitem', {name: 'Reportar Erro'})).toBeVisible();
  await expect(page.getByRole('menuitem', {name: 'Internet Patrocinada'})).toHaveCount(0);
  await page.waitForLoadState('networkidle');
  await expect(page.getByText(dsMensagem)).toHaveCount(0);
  expect(await server.control.received('getAutorizaInternetPatrocinada')).toEqual([]);
});
