import type {Locator, Page} from '@playwright/test';

import {screenAddress} from '../../App/core/navigation/screenAddress';
import type {LocalServer} from '../../local-server/start';
import {atRest, expect, test} from '../fixtures';
import {MEDIDOR, textosIlegiveis} from './textosIlegiveis';

const login = {username: '123456-7', password: 'norvel123'};
test.use({login});

// In parts, so that each ends in time on a busy machine, and in several tabs, which mostly wait for answers.
const PARTES = 8;
const ABAS = 4;

async function lerEnderecos(page: Page, parte: number) {
  const enderecos: string[] = [];
  await page.route(
    url => url.searchParams.has('params'),
    route => {
      enderecos.push(route.request().url());
      // With 204 the browser stays in the gallery.
      return route.fulfill({status: 204});
    },
  );
  await page.goto('/gallery?page=routes');
  const linhas = page.locator('[tabindex="0"]', {hasText: /^\w+(Screen|Component|Escolar|Egresso)/});
  await linhas.first().waitFor();
  for (let posicao = parte; posicao < (await linhas.count()); posicao += PARTES) {
    const pedido = page.waitForRequest(request => request.url().includes('params='));
    await linhas.nth(posicao).click();
    await pedido;
  }
  // The gallery has stored the light appearance, which would also apply to the dark tests.
  await page.evaluate(() => localStorage.removeItem('aparencia'));
  return enderecos;
}

/** Measures again before it reports a text, which may still have been fading in. */
async function medir(page: Page) {
  const achados = await textosIlegiveis(page);
  if (!achados.length) return achados;
  await page.waitForTimeout(1000);
  return textosIlegiveis(page);
}

for (const parte of Array(PARTES).keys()) {
  test(`every text of every screen can be read in both schemes (${parte + 1} of ${PARTES})`, async ({
    page,
    context,
  }) => {
    const enderecos = await lerEnderecos(page, parte);
    expect(enderecos.length).toBeGreaterThan(10);
    const ilegiveis: string[] = [];
    await context.addInitScript(credentials => {
      globalThis.norvelPort ??= {values: {credentials}};
    }, login);
    const abas = Array.from({length: ABAS}, async () => {
      const aba = await context.newPage();
      await aba.addInitScript(MEDIDOR);
      for (let endereco = enderecos.pop(); endereco; endereco = enderecos.pop()) {
        await aba.goto(endereco);
        await aba.waitForLoadState('networkidle');
        for (const colorScheme of ['light', 'dark'] as const) {
          await aba.emulateMedia({colorScheme});
          for (const achado of await medir(aba))
            ilegiveis.push(`${new URL(endereco).pathname.slice(1)}, ${colorScheme}: ${achado}`);
        }
      }
    });
    await Promise.all(abas);
    expect(ilegiveis).toEqual([]);
  });
}

/** Content that the gallery's addresses don't open. Each function gives a part of it to wait for. */
const ABERTURAS: Record<string, (page: Page, server: LocalServer) => Promise<Locator>> = {
  'a chat with its sound': async page => {
    await page.goto(screenAddress('MensageriaListagemScreen'));
    await page.getByRole('button', {name: /RENATA SOUZA LIMA/}).click();
    return page.getByText('0:00 / ');
  },
  'the day of an exam already booked': async (page, server) => {
    await server.control.setClock('2026-05-05T10:00:00-03:00');
    await page.goto(screenAddress('AgendamentoAvaliacaoDigitalScreen'));
    const botao = (name: string | RegExp) => page.getByRole('button', {name, exact: true}).first();
    await botao(/^Agendar, /).click();
    await botao(/vagas/).click();
    await botao('Agendar').click();
    await botao('Sim').click();
    await botao(/^Editar, /).click();
    return botao(/seu agendamento$/);
  },
  'the steps of an application': async page => {
    const screen = 'CaptacaoInscricaoCadastroCandidatoScreen';
    await page.goto(screenAddress('CaptacaoInscricaoWrapperScreen', {screen}));
    return page.getByText('Complementar meus dados');
  },
};

for (const [nome, abrir] of Object.entries(ABERTURAS)) {
  test(`${nome} can be read in both schemes`, async ({page, server}) => {
    await page.addInitScript(MEDIDOR);
    await atRest(await abrir(page, server));
    for (const colorScheme of ['light', 'dark'] as const) {
      await page.emulateMedia({colorScheme});
      expect(await medir(page), colorScheme).toEqual([]);
    }
  });
}
