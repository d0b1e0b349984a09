import type {Page} from '@playwright/test';

import {expect, readPort, test} from './fixtures';

const ALUNO = '123456-7';
test.use({login: {username: ALUNO, password: 'norvel123'}});

const patrocinio = async (page: Page) =>
  (await readPort(page)).filter(({port}) => port === 'sponsoredData').map(({operation}) => operation);

for (const [nome, acesso, operacao] of [
  ['entitled', {flInternet: true, dsMensagem: 'Sua navegação é gratuita.'}, 'start'],
  ['not entitled', {flInternet: false, dsMensagem: 'Seu plano não participa.'}, 'stop'],
] as const) {
  test(`a student who is ${nome} to sponsored data`, async ({page, server}) => {
    await server.control.set(ALUNO, 'internetPatrocinada', acesso);
    await page.goto('/');
    const aviso = page.getByRole('alert');
    await expect(aviso).toContainText('Internet Patrocinada');
    await expect(aviso).toContainText(acesso.dsMensagem);
    expect(await patrocinio(page)).toEqual(['onStateChange', operacao]);
  });
}

test('the page about sponsored data leads back to a fresh home screen', async ({page, server}) => {
  await page.goto('/');
  await expect(page.getByText('Acesso rápido')).toBeVisible();
  await page.getByRole('button', {name: 'Mais opções'}).click();
  await page.getByRole('menuitem', {name: 'Internet Patrocinada'}).click();
  await expect(page.getByText('4. Clique em ok quando aparecer a solicitação de conexão.')).toBeVisible();
  await page.getByRole('button', {name: 'Voltar'}).last().click();
  await expect(page).toHaveURL(/HomeScreen/);
  await expect.poll(() => server.control.received('getAutorizaInternetPatrocinada')).toHaveLength(2);
  expect(await patrocinio(page)).toEqual(['onStateChange', 'stop', 'onStateChange', 'stop']);
});
