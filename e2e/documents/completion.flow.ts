/*
 * Opens the graduation papers of one student and checks both what the page shows and which form
 * the server got. Each document posts a form whose answer appears in an iframe, so a test presses
 * the document, reads the frame and closes it before the next. The tests also cover an expired
 * token, a missing permission and a failed request for the dates.
 */
import type {Page} from '@playwright/test';

import {screenAddress} from '../../App/core/navigation/screenAddress';
import type {LocalServer} from '../../local-server/start';
import {deixarVencer, expect, test} from '../fixtures';

const abrir = async (page: Page) => {
  await page.goto(screenAddress('ColacaoGrauScreen', undefined));
  await page.getByRole('button', {name: '📄 Certificado de conclusão e Histórico Escolar'}).click();
};
const documento = (page: Page, name: string) => page.getByRole('button', {name});
const pagina = (page: Page) => page.frameLocator('iframe');
/**
 * Waits until the frame is gone, since the next lookup by iframe could otherwise still read the
 * old document.
 */
const fechar = async (page: Page) => {
  await page.getByRole('button', {name: 'Dispensar'}).click({position: {x: 200, y: 20}});
  await expect(page.locator('iframe')).toHaveCount(0);
};
/**
 * Turns each body into name and value pairs in the order sent: 'aluno=1&token=ab' becomes
 * [['aluno', '1'], ['token', 'ab']].
 */
const enviados = async ({control}: LocalServer, endereco: string) =>
  (await control.received(`POST ${endereco}`)).map(({body}) => [...new URLSearchParams(body)]);

test.use({login: {username: '823456-3', password: 'norvel123'}});

test('each document answers its form, also after the token has run out', async ({page, server}) => {
  await abrir(page);
  await expect(page.getByText('Ano Letivo: 2020')).toBeVisible();
  await expect(page.getByText('Data de colação: 18/12/2020')).toBeVisible();
  // Opening the certificate again must post a new form, so the count is 1 after the first round
  // and 2 after the second.
  for (const vezes of [1, 2]) {
    await documento(page, 'Evento: Certificado de conclusão').click();
    await expect(pagina(page).getByText('aluno: 823456-3')).toBeVisible();
    expect(await enviados(server, '/certificadoConclusao.php')).toHaveLength(vezes);
    await fechar(page);
  }
  await documento(page, 'Evento: Histórico Escolar').click();
  await expect(pagina(page).getByRole('heading', {name: 'Histórico Escolar'})).toBeVisible();
  await fechar(page);

  await deixarVencer(page, server);
  await documento(page, 'Evento: Declaração de Conclusão de Curso').click();
  await expect(pagina(page).getByRole('heading', {name: 'Declaração de Conclusão de Curso'})).toBeVisible();

  const campos = [
    ['aluno', '823456-3'],
    ['token', expect.any(String)],
  ];
  const [historico] = await enviados(server, '/historicoEscolar.php');
  const [declaracao] = await enviados(server, '/declaracaoConclusao.php');
  expect([historico, declaracao]).toEqual([campos, campos]);
  // Index 1 is the token pair. Different values show that the form sent after the expiry carried a
  // new token.
  expect(declaracao[1]).not.toEqual(historico[1]);
});

test('without the permission only the certificate opens; missing dates say so', async ({page, server}) => {
  await server.control.change('823456-3', 'permissoes', {VISUALIZAR_HISTORICO_ESCOLAR: false});
  await server.control.fault('getDadosConclusao', {status: 500});
  await abrir(page);
  await expect(page.getByText('Evento: Histórico Indisponível')).toBeVisible();
  await expect(page.getByText('Evento: Declaração Indisponível')).toBeVisible();
  await expect(page.getByText('Ano Letivo: N/A')).toBeVisible();
  await expect(page.getByText('Data de colação: N/A')).toBeVisible();
  // The two unavailable documents still show text that starts with 'Evento', but not as buttons,
  // which leaves the certificate as the single match.
  await expect(page.getByRole('button', {name: /^Evento/})).toHaveCount(1);
});
