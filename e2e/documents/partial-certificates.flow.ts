/*
 * Checks the page that issues partial certificates for three kinds of student, who choose a
 * subject, a year or a numbered certificate. The usual path is to open the page, pick an option
 * with escolher and press Emitir through emitido, which hands back the browser tab that opens.
 * That tab prints the values it was sent, so the tests read them there. Failed and empty loads are
 * set up on the server before the page asks for the list.
 */
import type {Page} from '@playwright/test';

import {screenAddress} from '../../App/core/navigation/screenAddress';
import {eventosDe, expect, test} from '../fixtures';

const abrir = (page: Page) => page.goto(screenAddress('CertificadoParcialScreen', undefined));
const emitir = (page: Page) => page.getByRole('button', {name: 'Emitir'});

async function escolher(page: Page, opcao: string) {
  await page.getByRole('button', {name: /^Selecione/}).click();
  // The match is exact, so an option whose text merely contains the wanted one is not picked.
  await page.getByRole('menuitem', {name: opcao, exact: true}).click();
}

async function emitido(page: Page) {
  // Waiting starts before the click and is awaited after it. Started later, it could miss a tab
  // that opens at once.
  const aba = page.waitForEvent('popup');
  await emitir(page).click();
  return aba;
}

test.describe('a post-graduate', () => {
  test.use({login: {username: '343456-2', password: 'norvel123'}});

  test('chooses a completed subject; the page gets the newest token', async ({page, server}) => {
    await server.control.fault('getHistoricoAcademicoDisciplinasConcluidas', {status: 500});
    // The first token, for the app's start, must arrive. The new one for the page is held back.
    await server.control.fault('POST /token/create', {delay: 0});
    await server.control.fault('POST /token/create', {hold: true});
    await abrir(page);
    await expect(page.getByText('Ocorreu um problema ao carregar os dados')).toBeVisible();
    await page.getByRole('button', {name: 'Recarregar'}).click();
    await expect(emitir(page)).toBeDisabled();
    await escolher(page, 'METODOLOGIA DA PESQUISA');

    const token = () => page.evaluate(() => localStorage.getItem('token'));
    // Read while the new token is still held back, so it is the old one. Issuing waits until the
    // stored value differs from it.
    const anterior = await token();
    await server.control.release();
    await expect.poll(token).not.toBe(anterior);
    const pagina = await emitido(page);
    await expect(pagina.getByText(`token: ${await token()}`)).toBeVisible();
    await expect(pagina.getByText('certificados: 1')).toBeVisible();
    // The ampersand has to arrive intact. Sent unencoded in a query or form, it would end the
    // value at MET.
    await expect(pagina.getByText('disciplina: MET&PESQ')).toBeVisible();
    // The list must hold this single entry, so the reload may not count as a second visit.
    await expect.poll(() => eventosDe(server, 'CertificadosParciaisScreen')).toEqual(['ACESSO A TELA']);
  });
});

test.describe('an EAD student', () => {
  test.use({login: {username: '123456-7', password: 'norvel123'}});

  test('chooses a year; without a certificate the list says so, and without an answer it does not', async ({
    page,
    server,
  }) => {
    // A success status with a body that is not JSON has to be treated as a failed load, not as an
    // empty list.
    await server.control.fault('getCertificadosParciais', {status: 200, body: '<html></html>'});
    await abrir(page);
    await expect(page.getByText('Ocorreu um problema ao carregar os dados')).toBeVisible();
    await page.getByRole('button', {name: 'Recarregar'}).click();
    await escolher(page, '1º Ano');
    await expect((await emitido(page)).getByText('aluno: 123456-7')).toBeVisible();

    await server.control.set('123456-7', 'certificadosParciais', []);
    await abrir(page);
    await expect(page.getByText('Você não possui certificações parciais disponíveis.')).toBeVisible();
    await server.control.set('123456-7', 'certificadosParciais', [{ano: 3}]);
    // The empty list offers a reload too, and a certificate for year 3 then appears as the option
    // 3º Ano.
    await page.getByRole('button', {name: 'Recarregar'}).click();
    await escolher(page, '3º Ano');
    await expect(emitir(page)).toBeEnabled();
  });
});

test.describe('a vocational student', () => {
  test.use({login: {username: '283456-2', password: 'norvel123'}});

  test('reads that a choice is missing, then issues the second certificate', async ({page}) => {
    await abrir(page);
    await emitir(page).click();
    await expect(page.getByText('Por favor, selecione uma das opções acima!')).toBeVisible();
    await page.getByRole('button', {name: 'Ok', exact: true}).click();
    await escolher(page, '2º Certificado');
    await expect((await emitido(page)).getByText('certificados: 2')).toBeVisible();
  });
});
