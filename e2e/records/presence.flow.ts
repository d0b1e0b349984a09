import type {Page} from '@playwright/test';

import {enderecoDaTela} from '../../App/core/navigation/enderecoDaTela';
import type {LocalServer} from '../../local-server/start';
import {expect, test} from '../fixtures';

test.use({login: {username: '223456-1', password: 'norvel123'}});

const botao = (page: Page) => page.getByRole('button', {name: 'Registrar presença'});
const registros = async (server: LocalServer) =>
  (await server.control.received('postRegistraFrequenciaAluno')).map(({body}) => JSON.parse(body));

async function abrirAnatomia(page: Page) {
  await page.goto(enderecoDaTela('PresencaScreen', undefined));
  await expect(page.getByText('Selecione uma disciplina para registrar presença')).toBeVisible();
  await page.getByRole('button', {name: /Selecione a disciplina/}).click();
  await page.getByText('T1 | Anatomia').click();
  await expect(page.getByText('Momento 4')).toBeVisible();
}

test('a presence is registered once, whatever the finger does, and the log never learns the class token', async ({
  page,
  server,
}) => {
  await page.context().grantPermissions(['geolocation']);
  await page.context().setGeolocation({latitude: -23.4, longitude: -51.9});
  await abrirAnatomia(page);
  await expect(page.getByText('Momento 1')).toHaveCount(0);
  await expect(botao(page)).toBeDisabled();
  await page.getByRole('checkbox', {name: 'Momento 2'}).click();
  await page.getByLabel('Token para registro de presença').fill('ANATO26');
  await botao(page).dblclick();
  await expect(page.getByText('Frequência registrada com sucesso.')).toBeVisible();
  await page.getByRole('button', {name: 'Ok'}).click();
  await expect(page.getByRole('checkbox', {name: 'Momento 2'})).toBeChecked();
  await expect(botao(page)).toBeDisabled();

  expect(await registros(server)).toMatchObject([{aula2: 'PRESENTE', latitude: -23.4, token: 'ANATO26'}]);
  // One for the subjects, one for each of the two classes read, one for the registration.
  expect(await server.control.received('postProfessorAuth')).toHaveLength(4);
  const eventos = JSON.stringify(await server.control.get('', 'eventos'));
  expect(eventos).toContain('REGISTRO PRESENÇA');
  expect(eventos).not.toContain('ANATO26');
});

test('without a position, with a wrong token, without a mark: each message says what happened', async ({
  page,
  server,
}) => {
  await page.addInitScript(() => {
    globalThis.norvelPort = {
      ...globalThis.norvelPort,
      values: {
        ...globalThis.norvelPort?.values,
        permissions: {'android.permission.ACCESS_FINE_LOCATION': 'denied'},
      },
    };
  });
  await abrirAnatomia(page);
  await page.getByRole('checkbox', {name: 'Momento 4'}).click();
  const token = page.getByLabel('Token para registro de presença');
  await token.fill('ERRADO');
  await botao(page).click();
  await expect(
    page.getByText('Não foi possível registrar a frequência, tente novamente. Token inválido'),
  ).toBeVisible();
  await page.getByRole('button', {name: 'Ok'}).click();
  await expect(page.getByRole('checkbox', {name: 'Momento 4'})).toBeChecked();

  await token.fill('ANATO26');
  await botao(page).click();
  await expect(page.getByText('Frequência registrada com sucesso.')).toBeVisible();
  await page.getByRole('button', {name: 'Ok'}).click();
  expect((await registros(server)).at(-1)).toMatchObject({aula4: 'PRESENTE', latitude: '', longitude: ''});

  await page.getByRole('checkbox', {name: 'Momento 4'}).click();
  await token.fill('ANATO26');
  await botao(page).click();
  await expect(page.getByText('Nenhum momento foi marcado como presente.')).toBeVisible();
  await page.getByRole('button', {name: 'Ok'}).click();
  await expect(token).toHaveValue('ANATO26');
});
