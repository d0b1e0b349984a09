import type {Page} from '@playwright/test';

import {screenAddress} from '../../App/core/navigation/screenAddress';
import {eventosDe, expect, linksAbertos, readPort, test} from '../fixtures';

const botao = (page: Page, name: string) => page.getByRole('button', {name, exact: true});
async function abrirNoMenu(page: Page, name: string) {
  await page.goto('/');
  await botao(page, 'Abrir menu').click();
  await page.getByPlaceholder('Buscar itens...').fill(name);
  await botao(page, name).click();
  await expect(page.getByPlaceholder('Buscar itens...')).toHaveCount(0);
}

const NAO_CARREGOU = 'Não foi possível carregar o conteúdo';

test.describe('a student whose course is on the list of the employability portal', () => {
  test.use({login: {username: '473456-1', password: 'norvel123'}});

  test('the office account shows its first password, which no log learns', async ({page, server}) => {
    const registrado: string[] = [];
    page.on('console', message => registrado.push(message.text()));
    await abrirNoMenu(page, 'Office 365');
    await expect(page.getByText('ra473456-1@alunos.norvel.example')).toBeVisible();
    await expect(page.getByText('Senha:')).toBeVisible();
    await expect(page.getByText('Lo54323194897')).toBeVisible();
    await botao(page, 'Acessar Office 365').click();
    await expect
      .poll(() => linksAbertos(page))
      .toEqual(['/parceiros/office/mail/?realm=alunos.norvel.example']);
    await expect
      .poll(() => eventosDe(server, 'Office365Screen'))
      .toEqual(['ACESSO A TELA', 'CLICOU | ACESSAR OFFICE 365']);
    const guardado = await page.evaluate(() => JSON.stringify(localStorage));
    const ditos = JSON.stringify([registrado, await server.control.get('', 'eventos'), await readPort(page)]);
    expect(guardado + ditos).not.toContain('Lo54323194897');
  });

  test('the portal opens with the student’s token, once there is one', async ({page, server}) => {
    await server.control.fault('buscarCarrevoToken', {status: 500});
    await abrirNoMenu(page, 'Drovenalia Carreiras');
    await expect(page.getByText('Bem-vindo(a) à Drovenalia Carreiras!')).toBeVisible();
    await expect(page.getByText(NAO_CARREGOU)).toBeVisible();
    await expect(botao(page, 'Drovenalia Carreiras')).toBeDisabled();

    await botao(page, 'Recarregar').click();
    await expect(page.getByText(NAO_CARREGOU)).toHaveCount(0);
    await botao(page, 'Drovenalia Carreiras').click();
    await expect
      .poll(() => linksAbertos(page))
      .toEqual(['/parceiros/carrevo/HEstAutenticacao.aspx?aluno=473456-1&chave=Zm9v+YmFy/==']);
  });
});

test.describe('a student of another course, on the campus', () => {
  test.use({login: {username: '223456-1', password: 'norvel123'}});

  test('the older portal opens after a notice, unless the student goes back', async ({page, server}) => {
    const aviso = page.getByText('Você será redirecionado para uma página externa');
    await page.clock.install();
    await server.control.fault('/parametro/autorizacao', {hold: true});
    await page.goto(screenAddress('EmpregabilidadeScreen', undefined));
    await expect(botao(page, 'Voltar')).toBeVisible();
    // With the clock paused, the notice stays until the test moves the time on.
    await page.clock.pauseAt(Date.now() + 60_000);
    await server.control.release();
    await expect(aviso).toBeVisible();
    // The screen has to slide in first.
    await page.clock.runFor(1000);
    await botao(page, 'Voltar').click();
    await page.clock.runFor(800);
    await expect(aviso).toHaveCount(0);
    await page.clock.runFor(3000);
    expect(await linksAbertos(page)).toEqual([]);

    await page.clock.resume();
    await page.goto(screenAddress('EmpregabilidadeScreen', undefined));
    await expect.poll(() => linksAbertos(page)).toEqual(['/parceiros/brota/']);
    await expect(botao(page, 'Voltar')).toHaveCount(0);
    await expect(page.getByText('Acesso rápido')).toBeVisible();
  });

  test('the academic guide opens outside, and the app shows home', async ({page, server}) => {
    await server.control.fault('buscaInstituicaoAlunoELinkGuia', {status: 500});
    await abrirNoMenu(page, 'Guia Acadêmico');
    await expect(page.getByText(NAO_CARREGOU)).toBeVisible();
    await botao(page, 'Recarregar').click();
    await expect.poll(() => linksAbertos(page)).toEqual(['/parceiros/guia/campus-central']);
    await expect(botao(page, 'Voltar')).toHaveCount(0);
    await expect.poll(() => eventosDe(server, 'GuiaAcademicoScreen')).toEqual(['ACESSO A TELA']);
  });
});
