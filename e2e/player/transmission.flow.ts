import type {Page} from '@playwright/test';

import {expect, readPort, test} from '../fixtures';
import {abrirLista, botao, login, tempoDoVideo, tocaDesde} from './playing';

test.use({login});

/** Its transmission hasn't begun yet. */
const AULA = 818601;
const tentar = (page: Page) => botao(page, 'clique para tentar novamente');

async function abrirAula(page: Page) {
  await abrirLista(page, 'Aulas Extras');
  await botao(page, 'Assistir').nth(1).click();
  await expect(page.getByText('Em breve a transmissão será iniciada')).toBeVisible();
}

test('an extra class can be watched once its transmission has begun', async ({page, server}) => {
  await abrirAula(page);
  await botao(page, 'Tela cheia').click();
  await expect(
    page.getByText('Modo tela cheia não disponível enquanto a aula esteja carregando ou inacessível'),
  ).toBeVisible();
  await tentar(page).click();
  await expect(page.getByText('Aguardando transmissão')).toBeVisible();

  await server.control.change('123456-7', 'statusDeAulas', {[AULA]: 3});
  await tentar(page).click();
  await tocaDesde(page, 1);
  const slider = page.getByRole('slider');
  await slider.focus();
  await page.keyboard.press('End');
  expect(await tempoDoVideo(page)).toBeLessThan(30);
});

test('a transmission at YouTube opens there, and the player closes', async ({page, server}) => {
  await abrirAula(page);
  await server.control.change('123456-7', 'statusDeAulas', {[AULA]: 3});
  await server.control.fault('getTransmissao', {
    status: 200,
    body: [{linkVideoLive1: 'https://um', linkVideoLive3: 'aulaAoVivo1'}],
  });
  await tentar(page).click();
  await expect(botao(page, 'copiar link')).toHaveCount(0);
  const abertos = (await readPort(page)).filter(
    ({port, operation}) => port === 'links' && operation === 'open',
  );
  expect(abertos.map(({args}) => args[0])).toEqual(['https://www.youtube.com/watch?v=aulaAoVivo1']);
  expect(await server.control.get('123456-7', 'posicoesDeAulas')).toEqual([
    {aula: `${AULA}`, cdTipoAula: 'SOB_DEMANDA', dsTempoInicio: '00:00:00', dsTempoFim: '00:00:00'},
  ]);
});
