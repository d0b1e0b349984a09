import type {Page} from '@playwright/test';

import {regrasProntas} from '../../local-server/main/accessRules';
import {atRest, boxOf, expect, readPort, tapAsOnPhone, test} from '../fixtures';

const ALUNO = '123456-7';
test.use({login: {username: ALUNO, password: 'norvel123'}});

const aviso = (page: Page) => page.getByRole('button', {name: 'Aviso da universidade'});
const abertos = async (page: Page) =>
  (await readPort(page))
    .filter(({port, operation}) => port === 'links' && operation === 'open')
    .map(({args}) => String(args[0]));

test('each banner shows its own picture; one without a picture drops out', async ({page, server}) => {
  await page.emulateMedia({reducedMotion: 'no-preference'});
  const banner = (dsImagemApp: string | null) => ({dsImagemApp, dsLink: null});
  await server.control.set('', 'banners', [null, 'lenta.png', 'quebrada.png', 'rapida.png'].map(banner));
  await server.control.fault('arquivo-banner-app/lenta.png', {delay: 400});
  await server.control.fault('arquivo-banner-app/quebrada.png', {status: 500, times: null});
  await page.goto('/');
  const imagens = page.locator('img[src*="arquivo-banner-app"]');
  await expect(imagens).toHaveCount(2);
  const enderecos = await imagens.evaluateAll(all => all.map(one => one.getAttribute('src')));
  expect(enderecos.map(endereco => endereco?.split('/').pop())).toEqual(['lenta.png', 'rapida.png']);
  await expect(page.getByLabel('Página 2 de 2')).toBeVisible({timeout: 10_000});
});

test('a press right after the notices have arrived counts, since they move nothing', async ({
  page,
  server,
}) => {
  await server.control.set('', 'banners', [{dsImagemApp: 'aviso.png', dsLink: null}]);
  await server.control.fault('getNovoMuralAvisosPaginaInicial', {hold: true});
  await page.goto('/');
  const {x, y} = await boxOf(page.getByRole('button', {name: /^Matriculadas/}));
  await tapAsOnPhone(page, async () => {
    await server.control.release();
    await aviso(page).waitFor();
    await page.mouse.click(x + 20, y + 20);
  });
  await expect(page.getByText('Banco de dados')).toBeVisible({timeout: 5000});
});

test('without notices the content below moves up, and takes no press meanwhile', async ({page, server}) => {
  await server.control.set('', 'banners', []);
  await server.control.fault('getNovoMuralAvisosPaginaInicial', {hold: true});
  await page.goto('/');
  await atRest(page.getByRole('button', {name: /^Matriculadas/}));
  await tapAsOnPhone(page, async () => {
    await server.control.release();
    await page.getByTestId('touch-pane').waitFor({state: 'attached'});
  });
});

for (const [nome, dsLink] of [
  ['out of the university', 'outside:/site/semana-academica'],
  ['without its "https://"', 'www.norvel.example/semana'],
  ['to the evaluation in the portal', '/portal/#!/cpa/redirect'],
]) {
  test(`a notice's link ${nome} opens once`, async ({page, server}) => {
    await server.control.set('', 'banners', [{dsImagemApp: 'aviso.png', dsLink}]);
    await page.goto('/');
    await aviso(page).click();
    await aviso(page).click();
    await page.waitForTimeout(300);
    expect(await abertos(page)).toHaveLength(1);
    await expect(page).toHaveURL(/HomeScreen/);
  });
}

test("a notice's link into the portal only shows what is to be done first", async ({page, server}) => {
  await server.control.set('', 'banners', [{dsImagemApp: 'aviso.png', dsLink: '/portal/#!/matricula'}]);
  await page.goto('/');
  await expect(aviso(page)).toBeVisible();
  const semRegras = page.waitForResponse(/\/usuario-regra/);
  await aviso(page).click();
  await (await semRegras).finished();
  await expect(page).toHaveURL(/HomeScreen/);

  await server.control.add(ALUNO, 'regras', regrasProntas.atualizarCadastro);
  await aviso(page).click();
  await expect(page).toHaveURL(/RegrasAcessoScreen/);
  expect(await abertos(page)).toEqual([]);
});

test('without the banner service the notices for the home page show, by title without their picture', async ({
  page,
  server,
}) => {
  await server.control.set('', 'servicos', {LAB_VIRTUAL: true});
  await server.control.fault('/files/mural/', {status: 404, times: null});
  await page.goto('/');
  await expect(page.getByText('Bem-vindos, calouros!')).toBeVisible();
  expect(await server.control.received('getNovoMuralAvisosPaginaInicial')).toEqual([]);
});
