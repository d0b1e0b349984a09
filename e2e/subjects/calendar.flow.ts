/*
 * Checks the calendar of a subject on its tab of coming events: paging, a count that fails to
 * load, and the position of the tabs. The tests share one way to that tab and count the events by
 * their text.
 */
import type {Page} from '@playwright/test';

import {screenAddress} from '../../App/core/navigation/screenAddress';
import {boxOf, expect, tapTwice, test} from '../fixtures';

const calculo = {cdShortname: 'CALC1_51_2026', nmDisciplina: 'CÁLCULO I'};

test.use({login: {username: '123456-7', password: 'norvel123'}});

async function abrirProximos(page: Page) {
  await page.goto(screenAddress('DisciplinaScreen', {disciplina: calculo}));
  await page.getByRole('button', {name: /^CÁLCULO I/}).click();
  await page.getByText('Calendário', {exact: true}).click();
  await page.getByRole('checkbox', {name: 'Próximos'}).click();
}

const eventos = (page: Page) => page.getByText(/^semana \d+ - entrega$/);

test('"Ver mais" brings the next events once, until all are there', async ({page, server}) => {
  await abrirProximos(page);
  await expect(eventos(page)).toHaveCount(10);
  // The double tap may load one page: 10 events become 20, not 30.
  await tapTwice(page.getByText('Ver mais'));
  await expect(eventos(page)).toHaveCount(20);
  await page.getByText('Ver mais').click();
  await expect(eventos(page)).toHaveCount(25);
  await expect(eventos(page).last()).toHaveText('semana 25 - entrega');
  await expect(page.getByText('Ver mais')).toHaveCount(0);
  // 25 events in pages of 10 take three requests, and the tab of past events, which wasn't opened,
  // asks for nothing.
  expect(await server.control.received('listarCalendarioProximos')).toHaveLength(3);
  expect(await server.control.received('listarCalendarioEncerrados')).toEqual([]);
});

test('events stay when their number could not be loaded', async ({page, server}) => {
  await server.control.fault('countCalendarioProximos', {status: 500});
  await abrirProximos(page);
  await expect(eventos(page)).toHaveCount(10);
  // Without these two waits the missing "Ver mais" would prove little, as the count might still be
  // on its way.
  await expect.poll(() => server.control.received('countCalendarioProximos')).toHaveLength(1);
  await page.waitForLoadState('networkidle');
  await expect(page.getByText('Ver mais')).toHaveCount(0);
  await expect(eventos(page)).toHaveCount(10);
});

test('the tabs stay where they are, whatever the chosen one holds', async ({page}) => {
  await abrirProximos(page);
  await expect(eventos(page)).toHaveCount(10);
  // Hidden copies of the tab would make the locator ambiguous, so the visible one is picked.
  const aba = page.getByRole('checkbox', {name: 'Hoje'}).filter({visible: true});
  const antes = await boxOf(aba);
  await aba.click();
  // The old events must be gone before the second measurement, or it would describe the tab just
  // left.
  await expect(eventos(page).first()).toBeHidden();
  expect(await boxOf(aba)).toEqual(antes);
});
