import type {Page} from '@playwright/test';

import {screenAddress} from '../../App/core/navigation/screenAddress';
import type {LocalServer} from '../../local-server/start';
import {expect, outlastHold, readPort, tapAsOnPhone, tapTwice, test} from '../fixtures';
import {semOperadora} from '../semOperadora';

const VETERANA = '727456-6';
const login = (username: string) => ({login: {username, password: 'norvel123'}});
const abrir = (page: Page) => page.goto(screenAddress('CartaviaScreen', undefined));
const botao = (page: Page, name: string) => page.getByRole('button', {name, exact: true});
const opcoes = (page: Page) => page.getByRole('button', {name: /Livros enviados e acompanhamento$/});
const recarregar = (page: Page) => botao(page, 'Recarregar').click();
const escolhas = async ({control}: LocalServer, cdUsuario: string) =>
  (await control.get<{dsResposta: string}[]>(cdUsuario, 'escolhasCartavia')).map(
    ({dsResposta}) => dsResposta,
  );

async function abrirLista(page: Page, nome: string) {
  await opcoes(page).click();
  await botao(page, nome).click();
}

test.describe('a student who gets printed books', () => {
  test.use(login(VETERANA));

  test('changes the choice, the second time with success', async ({page, server}) => {
    const {control} = server;
    await page.goto('/');
    await botao(page, 'Abrir menu').click();
    await control.fault('getUltimaEscolhaCartavia', {hold: true});
    await botao(page, 'Cartavia').click();
    await expect(page.getByText('Vamos impactar o mundo positivamente?')).toBeVisible();
    await expect.poll(async () => (await control.received('getUltimaEscolhaCartavia')).length).toBe(1);
    await expect(page.getByRole('radio')).toHaveCount(0);
    await control.release();
    await expect(page.getByText('Olá Aluno!')).toBeVisible();
    await expect(page.getByText('A sua escolha atual é Livro Impresso.')).toBeVisible();
    await expect(page.getByRole('radio')).toHaveCount(0);

    await control.fault('postEscolhaCartavia', {status: 500});
    await botao(page, 'Sim, eu aceito').click();
    await expect(page.getByRole('heading', {name: 'ATENÇÃO!'})).toBeVisible();
    await expect(
      page.getByText(
        'Não foi possível confirmar a sua escolha. Confira a escolha atual antes de tentar novamente.',
      ),
    ).toBeVisible();
    await botao(page, 'Ok').click();
    await expect(page.getByText('A sua escolha atual é Livro Impresso.')).toBeVisible();
    expect(await escolhas(server, VETERANA)).toHaveLength(3);

    await tapTwice(botao(page, 'Sim, eu aceito'));
    await expect(page.getByRole('heading', {name: 'SUCESSO!'})).toBeVisible();
    await expect(page.getByText('As informações foram salvas!')).toBeVisible();
    await botao(page, 'Ok').click();
    await expect(page.getByText('A sua escolha atual é Internet Patrocinada.')).toBeVisible();
    expect(await escolhas(server, VETERANA)).toEqual([
      'Internet Patrocinada',
      'Livro Impresso',
      'Internet Patrocinada',
      'Livro Impresso',
    ]);
    await botao(page, 'Voltar').click();
    await expect(page.getByTestId('atalhos')).toBeVisible();
  });

  test('reads what was sent and chosen before; what could not be loaded can be tried again', async ({
    page,
    server,
  }) => {
    await abrir(page);
    await expect(page.getByText('A sua escolha atual é Livro Impresso.')).toBeVisible();
    await abrirLista(page, 'Livros Enviados');
    await expect(page.getByText('Confira aqui todos os livros enviados!')).toBeVisible();
    await expect(page.getByText('Disponível para retirada no polo')).toBeVisible();
    await expect(page.getByText('Disciplina: GEO_URB')).toBeVisible();
    await page.getByRole('button', {name: 'Dispensar'}).click({position: {x: 200, y: 20}});

    await server.control.fault('getCartaviaAcompanhamento', {status: 500});
    await abrirLista(page, 'Acompanhamento');
    await expect(page.getByText('Ocorreu um problema ao carregar os dados')).toBeVisible();
    await recarregar(page);
    await expect(page.getByText('Histórico de Solicitações')).toBeVisible();
    const situacoes = page.getByText(/^Status: /);
    await expect(situacoes).toHaveText(['Status: ATIVO', 'Status: ENCERRADO', 'Status: ENCERRADO']);
    await expect(page.getByText('Horário de Aderência: 23:40')).toHaveCount(3);

    await page.getByRole('dialog').getByRole('button', {name: 'Sim, eu aceito'}).click();
    await expect(page.getByText('As informações foram salvas!')).toBeVisible();
    await botao(page, 'Ok').click();
    await expect(page.getByText('A sua escolha atual é Internet Patrocinada.')).toBeVisible();
    await expect(page.getByText('Histórico de Solicitações')).toHaveCount(0);
  });

  test('learns that a choice may have failed, though the list that it was made in has been closed', async ({
    page,
    server,
  }) => {
    await page.clock.install();
    await abrir(page);
    await abrirLista(page, 'Acompanhamento');
    await server.control.fault('postEscolhaCartavia', {hold: true, status: 500});
    await page.getByRole('dialog').getByRole('button', {name: 'Sim, eu aceito'}).click();
    await expect.poll(async () => (await server.control.received('postEscolhaCartavia')).length).toBe(1);
    await page.goBack();
    await expect(page.getByRole('dialog')).toHaveCount(1);
    await outlastHold(page);
    await page.goBack();
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await server.control.release();
    await expect(page.getByText(/^Não foi possível confirmar a sua escolha\./)).toBeVisible();
  });

  test('who leaves while the choice is on its way finds it on coming back', async ({page, server}) => {
    await page.clock.install();
    await abrir(page);
    await server.control.fault('postEscolhaCartavia', {hold: true});
    await botao(page, 'Sim, eu aceito').click();
    await expect.poll(async () => (await server.control.received('postEscolhaCartavia')).length).toBe(1);
    await outlastHold(page);
    await botao(page, 'Voltar').click();
    await botao(page, 'Abrir menu').click();
    await botao(page, 'Cartavia').click();
    await expect(page.getByText('A sua escolha atual é Livro Impresso.')).toBeVisible();
    await server.control.release();
    await expect(page.getByText('As informações foram salvas!')).toBeVisible();
    await botao(page, 'OK').click();
    await expect(page.getByText('A sua escolha atual é Internet Patrocinada.')).toBeVisible();
  });

  for (const pausa of [150, 400, 700])
    test(`a second tap ${pausa} ms after the first saves no opposite choice`, async ({page, server}) => {
      await abrir(page);
      await tapAsOnPhone(page, async () => {
        await botao(page, 'Sim, eu aceito').click();
        await page.waitForTimeout(pausa);
        // At the place of the first tap.
        await page.mouse.down();
        await page.mouse.up();
      });
      await expect(page.getByText('A sua escolha atual é Internet Patrocinada.')).toBeVisible();
      await page.waitForTimeout(1000);
      expect(await server.control.received('postEscolhaCartavia')).toHaveLength(1);
    });

  test('is not told that nothing is open while nobody knows', async ({page, server}) => {
    await server.control.fault('getPeriodoVigente', {status: 500, times: null});
    await abrir(page);
    await expect(page.getByText('Ocorreu um erro ao buscar seus dados.')).toBeVisible();
    await expect(page.getByText('Sem período cadastrado.')).toHaveCount(0);
    expect(await server.control.received('getProximoPeriodo')).toEqual([]);
    await server.control.clearFaults();
    await server.control.fault('getUltimaEscolhaCartavia', {status: 200, body: '<html>Em manutenção</html>'});
    await recarregar(page);
    await expect(page.getByText('Ocorreu um erro ao buscar seus dados.')).toBeVisible();
    await recarregar(page);
    await expect(page.getByText('A sua escolha atual é Livro Impresso.')).toBeVisible();
  });

  test('reads when the next window opens', async ({page, server}) => {
    await server.control.change('', 'janelasCartavia', {
      vigente: null,
      proxima: {
        nrAno: 2031,
        nrSemestre: 53,
        dtInicio: '2031-03-01T00:00:00-03:00',
        dtFim: '2031-03-15T00:00:00-03:00',
      },
    });
    await abrir(page);
    await expect(page.getByText('Sem período cadastrado.')).toBeVisible();
    await expect(
      page.getByText(/físico no módulo 53\/2031 entre os dias 01\/03\/2031 e 15\/03\/2031\.$/),
    ).toBeVisible();
  });
});

test.describe('a newcomer before the first module', () => {
  test.use(login('737456-9'));

  test('cannot choose yet, not even when the registration data failed at first', async ({page, server}) => {
    await server.control.fault('/aluno/dados_cadastrais', {status: 500});
    await abrir(page);
    await expect(page.getByText('Ocorreu um erro ao buscar seus dados.')).toBeVisible();
    await recarregar(page);
    await expect(page.getByText('Qual marca você quer deixar no mundo?')).toBeVisible();
    await expect(page.getByText(/^Ops, ainda não está disponível/)).toBeVisible();
    await expect(page.getByRole('radio')).toHaveCount(0);
    await page.getByRole('button', {name: /consulte o regulamento/}).click();
    await expect
      .poll(async () => (await readPort(page)).filter(({port}) => port === 'links').map(({args}) => args[0]))
      .toEqual([expect.stringContaining('/documentos/cartavia/REG1.99-CARTAVIA.pdf')]);
  });
});

test.describe('a newcomer whose first module has come', () => {
  test.use(login('747456-3'));

  test('chooses the digital material', async ({page, server}) => {
    await abrir(page);
    await expect(botao(page, 'Enviar')).toBeDisabled();
    await page.getByRole('radio', {name: /^Sim\. Quero ter acesso/}).click();
    await botao(page, 'Enviar').click();
    await expect(page.getByText('As informações foram salvas!')).toBeVisible();
    await botao(page, 'Ok').click();
    await expect(page.getByText('A sua escolha atual é Internet Patrocinada.')).toBeVisible();
    expect(await escolhas(server, '747456-3')).toEqual(['Internet Patrocinada']);
    await abrirLista(page, 'Livros Enviados');
    await expect(page.getByText('Sem informações a serem exibidas.')).toBeVisible();
  });
});

test.describe('a student whose course is outside the programme', () => {
  test.use(login('757456-7'));

  test('finds the rules only', async ({page}) => {
    await abrir(page);
    await expect(page.getByText(/não está habilitado para o seu curso\/polo\.$/)).toBeVisible();
    await expect(page.getByRole('button', {name: /consulte o regulamento/})).toBeVisible();
    await expect(opcoes(page)).toHaveCount(0);
    await expect(page.getByText(/Você poderá fazer sua escolha/)).toHaveCount(0);
  });
});

for (const [quem, aluno] of [
  ['a student who gets printed books', VETERANA],
  ['a newcomer', '747456-3'],
])
  test.describe(`without the operator’s library ${quem}`, () => {
    test.use(login(aluno));

    test('is promised no free data for going without them', async ({page}) => {
      const promessa = page.getByText(/internet|dados móveis/i);
      const digital = page.getByRole('radio', {name: 'Sim. Quero estudar com o material digital'});
      const aceitar = botao(page, 'Sim, eu aceito');
      await semOperadora(page);
      await abrir(page);
      await expect(digital.or(aceitar)).toBeVisible();
      await expect(promessa).toHaveCount(0);
      if (await digital.isVisible()) {
        await digital.click();
        await botao(page, 'Enviar').click();
      } else await aceitar.click();
      await botao(page, 'Ok').click();
      await expect(page.getByText('A sua escolha atual é Livro Digital.')).toBeVisible();
      await abrirLista(page, 'Acompanhamento');
      await expect(page.getByText('Opção Escolhida: Livro Digital').first()).toBeVisible();
      await expect(promessa).toHaveCount(0);
    });
  });
