import type {Locator, Page} from '@playwright/test';

import {screenAddress} from '../../App/core/navigation/screenAddress';
import {expect, tapAsOnPhone, test} from '../fixtures';
import {abrirTopico, postsCom} from '../messaging/forumPage';
import {escolher} from '../support/passos';

const ALUNO = '123456-7';
test.use({login: {username: ALUNO, password: 'norvel123'}});

const botao = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: true});

/** The page itself waits between the taps, because Playwright could be too late on a busy machine. */
async function tocarDuasVezes(alvo: Locator, intervalo: number) {
  await alvo.tap({trial: true});
  const toques = () =>
    alvo.evaluate((elemento, espera) => {
      const {x, y, width, height} = elemento.getBoundingClientRect();
      const tocar = () => (document.elementFromPoint(x + width / 2, y + height / 2) as HTMLElement).click();
      tocar();
      return new Promise<void>(resolve => {
        setTimeout(() => {
          tocar();
          resolve();
        }, espera);
      });
    }, intervalo);
  await tapAsOnPhone(alvo.page(), toques);
}

const casos = {
  'a payment waits until its summary has been read': {
    endpoint: 'postRealizarPagamentoNuPay',
    abrir: async (page: Page) => {
      await page.goto(screenAddress('FinanceiroScreen', undefined));
      await page.getByRole('button', {name: /#700123 - Mensalidade/}).click();
      await botao(page, 'NuPay').click();
      await botao(page, 'Continuar').click();
      await page.getByRole('radio', {name: /^Saldo da conta/}).click();
      return botao(page, 'Continuar');
    },
    depois: 'Total a pagar',
  },
  'an exam is booked once the question has been read': {
    endpoint: 'postAgendamento',
    abrir: async (page: Page) => {
      await page.goto(screenAddress('AgendamentoAvaliacaoDigitalScreen'));
      await botao(page, /^Agendar, /)
        .first()
        .click();
      await botao(page, /12\/mai/).click();
      return botao(page, 'Agendar').last();
    },
    depois: 'Confirmar agendamento',
  },
  'a ticket isn’t sent from beneath the list that closes': {
    endpoint: 'salvaSae',
    abrir: async (page: Page) => {
      await page.goto(screenAddress('NovoSaeScreen'));
      await escolher(page, 'Área *', 'Financeiro');
      await escolher(page, 'Assunto *', 'Reembolso');
      await page.getByLabel('Descrição *', {exact: true}).fill('Paguei em dobro');
      await botao(page, 'Assunto *, Reembolso').click();
      return page.getByRole('menuitem', {name: 'Reembolso'});
    },
    depois: 'Clique para procurar um arquivo',
  },
};

for (const [nome, {endpoint, abrir, depois}] of Object.entries(casos))
  test(`two taps: ${nome}`, async ({page, server}) => {
    await server.control.set(ALUNO, 'renegociacaoKestraboni', 'NEW');
    await server.control.set(ALUNO, 'autorizacaoNuPay', 'authorized');
    await server.control.setClock('2026-05-05T10:00:00-03:00');
    for (const intervalo of [0, 150, 350]) {
      await tocarDuasVezes(await abrir(page), intervalo);
      await expect(page.getByText(depois).first()).toBeVisible();
      await page.waitForTimeout(500);
      expect(await server.control.received(endpoint)).toEqual([]);
    }
  });

test('two taps on the chevron leave one screen, whatever the phone shows in between', async ({page}) => {
  for (const reducedMotion of ['reduce', 'no-preference'] as const) {
    await page.emulateMedia({reducedMotion});
    for (const intervalo of [0, 150, 350]) {
      await page.goto('/');
      await botao(page, 'Mais opções').click();
      await page.getByRole('menuitem', {name: 'Configurações'}).click();
      await botao(page, 'Notificações').click();
      await expect(page).toHaveURL(/NotificacaoScreen$/);
      await tocarDuasVezes(botao(page, 'Voltar'), intervalo);
      await page.waitForTimeout(500);
      await expect(page).toHaveURL(/ConfiguracaoScreen$/);
    }
  }
});

test('two taps send a comment, and tell no failure', async ({page, server}) => {
  await abrirTopico(page, server);
  await page.getByText('Adicionar comentário').first().click();
  const campo = page.getByPlaceholder('Escreva aqui...');
  for (const dsTexto of ['Concordo.', 'Discordo.']) {
    await campo.fill(dsTexto);
    await tocarDuasVezes(botao(page, 'COMENTAR'), 350);
    await expect(campo).toHaveValue('');
    await page.waitForTimeout(500);
    await expect(page.getByRole('alertdialog')).toHaveCount(0);
    expect(await postsCom(server, dsTexto)).toHaveLength(1);
  }
});
