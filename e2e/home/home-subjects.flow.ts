import type {Page} from '@playwright/test';

import type {Disciplina} from '../../local-server/main/subjects/subjects';
import {expect, test} from '../fixtures';

test.use({login: {username: '123456-7', password: 'norvel123'}});

const button = (page: Page, name: string | RegExp) => page.getByRole('button', {name});

test('a subject is found by its name and by its term, and opens', async ({page, server}) => {
  const [calculo, ...others] = await server.control.get<Disciplina[]>('123456-7', 'disciplinas');
  await server.control.set('123456-7', 'disciplinas', [{...calculo, ano: 2024, semestre: 1}, ...others]);
  await server.control.fault('listarDisciplinas', {hold: true});
  await page.goto('/');
  await expect(button(page, 'Matriculadas, carregando...')).toBeVisible();
  await server.control.release();
  await button(page, 'Matriculadas, 4 disciplinas').click();

  const busca = page.getByLabel('Pesquisar');
  await expect(busca).toHaveAttribute('placeholder', 'Busque por nome, ano/modulo');
  await expect(page.getByText('Banco de dados')).toBeVisible();
  for (const text of ['calculo', '2024/1']) {
    await busca.fill(text);
    await expect(page.getByText('Banco de dados')).toHaveCount(0);
    await expect(page.getByText('Cálculo i')).toBeVisible();
  }
  await busca.fill('xyz');
  await expect(page.getByText('Nenhuma disciplina encontrada')).toBeVisible();
  await busca.fill('');
  await expect(page.getByText('Banco de dados')).toBeVisible();

  await server.control.fault('getDisciplinasByShortname', {status: 500});
  await button(page, 'Cálculo i').click();
  await expect(page.getByText('Ocorreu um erro!')).toBeVisible();
  await expect(page.getByText('Não foi possível buscar informações da disciplina')).toBeVisible();

  await server.control.fault('getDisciplinasByShortname', {hold: true});
  await button(page, 'Cálculo i').click();
  await expect(button(page, 'Cálculo i')).toHaveAttribute('aria-busy', 'true');
  await button(page, 'Banco de dados').click();
  await server.control.release();
  await expect(page).toHaveURL(/DisciplinaScreen/);
  await expect(busca).toHaveCount(0);
  const lookups = await server.control.received('getDisciplinasByShortname');
  expect(lookups.map(({path}) => path.split('/').at(-1))).toEqual([calculo.cdShortname, calculo.cdShortname]);
});

test('with an expired token the list of subjects fills after a single renewal', async ({page, server}) => {
  await page.goto('/');
  await expect(button(page, 'Matriculadas, 4 disciplinas')).toBeVisible();
  const [, ...others] = await server.control.get<Disciplina[]>('123456-7', 'disciplinas');
  await server.control.set('123456-7', 'disciplinas', others);
  await server.control.expireTokens('123456-7');
  await button(page, 'Abrir menu').click();
  await button(page, 'Disciplinas').click();
  await expect(page.getByText('Minhas disciplinas')).toBeVisible();
  await expect(button(page, 'Matriculadas, 3 disciplinas')).toBeVisible();
  expect(await server.control.received('/token/renew')).toHaveLength(1);

  await page.reload();
  await expect(button(page, 'Meus Compromissos')).toBeVisible();
});
