import type {Page} from '@playwright/test';

import {enderecoDaTela} from '../../App/core/navigation/enderecoDaTela';
import {eventosDe, expect, readPort, test} from '../fixtures';

test.use({login: {username: '123456-7', password: 'norvel123'}});

const botao = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: true});
const fecharFolha = (page: Page) =>
  page.getByRole('button', {name: 'Dispensar'}).click({position: {x: 200, y: 20}});

async function abrir(page: Page, secao: string) {
  const disciplina = {
    cdShortname: 'PVIDA_51_2026',
    nmDisciplina: 'PROJETO DE VIDA',
    dsCaminhoTemplate: 'template-vyra-projeto-de-vida-51',
  };
  await page.goto(enderecoDaTela('DisciplinaScreen', {disciplina}));
  await botao(page, secao).click();
}

test('a section shows its lessons and plays its videos, each when it comes near', async ({page, server}) => {
  await abrir(page, '1. Apresentação');
  const video = page.frameLocator('iframe').locator('video');
  await expect.poll(() => video.evaluate((element: HTMLVideoElement) => element.readyState)).toBe(4);
  await fecharFolha(page);

  await botao(page, '10. Estabelecendo plano de ação').click();
  await expect(page.getByRole('heading', {name: 'Metas que cabem no calendário'})).toBeVisible();
  await expect(page.getByText('10. Estabelecendo plano de ação')).toHaveCount(1);
  const pedidos = async () => (await server.control.received('/aula-download/')).length;
  await expect.poll(pedidos).toBeGreaterThan(1);
  expect(await pedidos()).toBeLessThan(5);
  await page.getByRole('heading', {name: 'Acompanhando o caminho'}).scrollIntoViewIfNeeded();
  await expect.poll(pedidos).toBe(5);

  await expect
    .poll(() => eventosDe(server, 'TemplateVyraComponent'))
    .toEqual(['ACESSO AO ACCORDION | ACCORDION 0', 'ACESSO AO ACCORDION | ACCORDION 9']);
});

test('the poster stands under its lesson and opens in place of the sheet', async ({page}) => {
  await abrir(page, '2. Projeto de Vida - Atividade Avaliativa');
  await expect(page.getByRole('heading', {name: 'Cartaz dos Sonhos'})).toBeVisible();
  await botao(page, /VORTENAPRAXA/).click();
  await expect(page.getByText('Envie a imagem do seu cartaz.')).toBeVisible();
  await expect(page.getByRole('heading', {name: 'Cartaz dos Sonhos'})).toHaveCount(0);
});

test('the files have a way back, and a failed one says so inside the sheet', async ({page, server}) => {
  await abrir(page, 'Arquivos');
  await expect(page.getByText('Plano de ensino')).toHaveCount(0);
  await botao(page, 'Material da disciplina').click();
  await server.control.fault('/files/', {status: 500, times: null});
  await botao(page, /^cronograma/).click();
  await expect(page.getByRole('dialog').getByText('Falha ao baixar.')).toBeVisible();
  await botao(page, 'Voltar de Material da disciplina').click();
  await expect(botao(page, 'Material da disciplina')).toBeVisible();
  expect((await readPort(page)).filter(({port}) => port === 'files')).toEqual([]);
});

test('a topic of the social room opens the forum', async ({page}) => {
  await abrir(page, 'Sala do Café');
  await botao(page, /Conte um sonho seu à turma/).click();
  await expect(page).toHaveURL(/ForumScreen/);
});
