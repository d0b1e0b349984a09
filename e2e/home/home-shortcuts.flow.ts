import type {Page} from '@playwright/test';

import {boxOf, expect, readPort, test} from '../fixtures';

const ALUNO = '123456-7';
test.use({login: {username: ALUNO, password: 'norvel123'}});

const PERGUNTAS = [
  'getControleServicoByPlataforma',
  'getBibliotecaValidarUsuarioAtivo',
  '/permissao/autorizacao',
];
const FINANCEIRO = 'Financeiro, cobranças em aberto: 3';
const PROPRIA = ['Biblioteca', FINANCEIRO, 'Carteirinha', 'Serviços', 'Notas'];

const expectAtalhos = (page: Page, esperados: string[]) =>
  expect
    .poll(() =>
      page
        .getByTestId('atalhos')
        .getByRole('button')
        .evaluateAll(all => all.map(one => one.getAttribute('aria-label'))),
    )
    .toEqual(esperados);

const ordensGuardadas = async (page: Page) =>
  (await readPort(page)).filter(({operation, args}) => operation === 'set' && args[0] === `menu_${ALUNO}`);

async function arrastar(page: Page, titulo: string, linhas: number) {
  const alca = page.getByRole('slider', {name: `Posição de ${titulo}`});
  const {x, y, width, height} = await boxOf(alca);
  const [meio, topo] = [x + width / 2, y + height / 2];
  await page.mouse.move(meio, topo);
  await page.mouse.down();
  await page.mouse.move(meio, topo + linhas * height, {steps: 10});
  await page.mouse.up();
}

test("the student's own order survives slow, failing and changed back ends", async ({page, server}) => {
  await page.goto('/');
  await expectAtalhos(page, [FINANCEIRO, 'Carteirinha', 'Serviços', 'Notas', 'Biblioteca']);
  await page.getByRole('button', {name: 'Editar atalhos'}).click();
  await expect(page.getByText(/#5\. +Biblioteca/)).toBeVisible();
  // The two writes are the default order and the second drag. The first one moves nothing.
  await arrastar(page, 'Notas', 0);
  await arrastar(page, 'Biblioteca', -4);
  await expect(page.getByText(/#1\. +Biblioteca/)).toBeVisible();
  expect(await ordensGuardadas(page)).toHaveLength(2);
  await page.getByRole('button', {name: 'Fechar'}).last().click();
  await expectAtalhos(page, PROPRIA);

  for (const pergunta of PERGUNTAS) await server.control.fault(pergunta, {delay: 700});
  await page.reload();
  await expectAtalhos(page, PROPRIA);

  for (const pergunta of PERGUNTAS) await server.control.fault(pergunta, {status: 500, times: null});
  await page.reload();
  await expect(page.getByRole('button', {name: 'Serviços'})).toBeVisible();
  await server.control.clearFaults();

  await server.control.change(ALUNO, 'permissoes', {MENU_LATERAL_ALUNO_MEU_CURSO_BOLETIM: false});
  // Only every second start asks for the permissions. The others use the stored ones.
  await page.reload();
  await expect(page.getByRole('button', {name: 'Biblioteca'})).toBeVisible();
  await page.reload();
  await expectAtalhos(page, [...PROPRIA.slice(0, 4), 'Acordo Online']);
});
