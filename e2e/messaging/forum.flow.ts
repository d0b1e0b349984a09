import type {Locator, Page} from '@playwright/test';

import {screenAddress} from '../../App/core/navigation/screenAddress';
import {anexar} from '../anexar';
import {eventosDe, expect, outlastHold, readPort, tapTwice, test} from '../fixtures';
import {abrirTopico, aluna, button, cartoes, postsCom} from './forumPage';

test.use({login: aluna});

const campo = (page: Page) => page.getByLabel('Resposta', {exact: true});
const RAMPA = 'Na inclinação de uma rampa.';

test('a student answers a graded topic, and a topic of another subject opens on its own page', async ({
  page,
  server,
}) => {
  const disciplina = {cdShortname: 'CALC1_51_2026', nmDisciplina: 'CÁLCULO I'};
  await page.goto(screenAddress('DisciplinaScreen', {disciplina}));
  await button(page, 'Fórum').click();
  await expect(page.getByText('Não há tópicos neste fórum no momento.')).toBeVisible();
  await tapTwice(page.getByText('Onde os limites aparecem no dia a dia?'));
  await expect(page).toHaveURL(/ForumScreen/);

  await expect(page.getByText(/^Valendo 50% da nota até \d+ de \S+ de \d{4} - 23:59$/)).toBeVisible();
  await expect(page.getByText(/^Valendo 50% da nota até \d+ de \S+ de \d{4} 23:59 $/)).toBeVisible();
  await expect(page.getByText('Leia o material da semana')).toBeVisible();
  await expect(button(page, 'Enviar')).toBeDisabled();
  await campo(page).fill('😀');
  await expect(campo(page)).toHaveValue('');
  await expect(button(page, 'Enviar')).toBeDisabled();

  await campo(page).fill('Na órbita 😀 de um satélite.');
  await tapTwice(button(page, 'Enviar'));
  await expect(cartoes(page, 'Na órbita')).toHaveCount(2);
  await expect(cartoes(page, 'Na órbita').first()).toContainText(/CAMILA DUARTERespondido em \d\d\/\d\d/);
  await expect(campo(page)).toHaveValue('');
  const discussoes = page.getByText('DISCUSSÕES').locator('xpath=following::*[@role="article"][1]');
  await expect(discussoes).toContainText('Na órbita');
  expect(await postsCom(server, 'satélite')).toMatchObject([
    {dsTexto: 'Na órbita  de um satélite.', idTopico: 711},
  ]);
  await expect
    .poll(() => eventosDe(server, 'ForumComponent'))
    .toEqual(['ACESSO A TELA', 'CLICOU | 71 | 711']);
  await expect
    .poll(() => eventosDe(server, 'ForumScreen'))
    .toEqual(['ACESSO AO TÓPICO | 711', 'RESPONDEU | BOTÃO RESPONDER | 711']);

  await button(page, 'Abrir menu').click();
  await button(page, 'Disciplinas').click();
  await button(page, 'Matriculadas, 4 disciplinas').click();
  await button(page, /Banco de dados/).click();
  await button(page, 'Fórum').click();
  await page.getByText('Quando vale a pena desnormalizar?').click();
  await expect(cartoes(page, 'Em relatórios que só leem.')).toBeVisible();
  await expect(cartoes(page, 'Na órbita')).toHaveCount(0);
});

test.describe('west of Brasília', () => {
  test.use({timezoneId: 'America/Manaus'});

  test('a graded topic says whose clock it closes by', async ({page, server}) => {
    await abrirTopico(page, server);
    await expect(page.getByText(/^Valendo 50% .* - 23:59 \(Horário de Brasília\)$/)).toBeVisible();
    await expect(page.getByText(/^Valendo 50% .* \d{4} 23:59 \(Horário de Brasília\) $/)).toBeVisible();
  });
});

test('the menu button leaves its corner to what is being typed; the open menu keeps it', async ({
  page,
  server,
}) => {
  const tela = (height: number) => page.setViewportSize({width: 360, height});
  await tela(640);
  await abrirTopico(page, server);
  await campo(page).fill(
    'Na inclinação de uma rampa, na velocidade de um carro e no custo de mais uma peça.',
  );
  await expect(button(page, 'Abrir menu')).toBeVisible();
  await tela(360);
  await expect(button(page, 'Abrir menu')).toHaveCount(0);
  await tela(640);
  await button(page, 'Abrir menu').click();
  await page.getByPlaceholder('Buscar itens...').click();
  await tela(360);
  await expect(button(page, 'Fechar menu')).toBeInViewport();
  await button(page, 'Fechar menu').click();
  await expect(button(page, 'Abrir menu')).toBeVisible();
});

test('a comment is written, changed and deleted', async ({page, server}) => {
  await server.control.fault('getForumMinhasParticipacoes', {hold: true});
  await abrirTopico(page, server);
  await button(page, 'Ver mais').click();
  const resposta = cartoes(page, RAMPA);
  const conta = (n: number) =>
    expect(resposta.getByRole('button', {name: `Comentários: ${n}`})).toBeVisible();
  await conta(0);
  await resposta.getByText('Adicionar comentário').click();
  await expect(page.getByText('Não use comentário para responder o fórum.')).toBeVisible();

  await page.getByPlaceholder('Escreva aqui...').fill('Concordo com você!');
  await tapTwice(button(page, 'COMENTAR'));
  await conta(1);
  await expect(cartoes(page, 'Concordo com você!')).toContainText('Comentado em');
  await expect(page.getByPlaceholder('Escreva aqui...')).toHaveValue('');
  await server.control.release();
  await expect(cartoes(page, 'Na soma 1/2')).toHaveCount(2);
  await button(page, 'COMENTAR').click();
  await expect(page.getByRole('alertdialog')).toContainText('Não foi possível cadastrar o comentário');
  await button(page, 'OK').click();
  expect(await postsCom(server, 'Concordo')).toMatchObject([{idRespostaPai: 7003}]);

  await resposta.getByRole('button', {name: 'Comentários: 1'}).click();
  await expect(cartoes(page, 'Concordo com você!')).toHaveCount(3);
  await button(page, 'Editar o comentário').click();
  await page.getByLabel('Comentário', {exact: true}).fill('');
  await button(page, 'EDITAR').click();
  await expect(page.getByRole('alertdialog')).toContainText('Ops! campo Comentário obrigatório!');
  await button(page, 'OK').click();
  await page.getByLabel('Comentário', {exact: true}).fill('A ação da gravidade, não?');
  await button(page, 'EDITAR').click();
  await expect(cartoes(page, 'A ação da gravidade, não?')).toHaveCount(3);
  await expect(button(page, 'EDITAR')).toHaveCount(0);

  await button(page, 'Excluir o comentário').click();
  await expect(page.getByRole('alertdialog')).toContainText('Deseja realmente excluir o comentário?');
  await expect(page.getByRole('alertdialog').getByRole('button')).toHaveText(['Não', 'Confirmar']);
  await button(page, 'Confirmar').click();
  await expect(cartoes(page, 'A ação da gravidade')).toHaveCount(0);
  await conta(0);
  expect(await postsCom(server, 'gravidade')).toEqual([]);
  const eventos = (await eventosDe(server, 'ForumScreen')).slice(1);
  expect(eventos.map(evento => evento.replace(/ \| \d+$/, ''))).toEqual([
    'COMENTOU',
    'INICIOU EDIÇÃO | BOTÃO EDITAR',
    'FINALIZOU EDIÇÃO',
    'REMOVEU | BOTÃO REMOVER',
  ]);
});

test.describe('without a network', () => {
  test.use({allowedErrors: [/ERR_INTERNET_DISCONNECTED/]});

  test('an answer and its file outlast a send without a network, and arrive once', async ({page, server}) => {
    await abrirTopico(page, server);
    await campo(page).fill('Na derivada de uma planilha.');
    const chooser = page.waitForEvent('filechooser');
    await button(page, 'PROCURAR').click();
    await (
      await chooser
    ).setFiles({name: 'Planilha nº 1.csv', mimeType: 'text/csv', buffer: Buffer.from('x;y\n1;2')});
    await expect
      .poll(async () => (await server.control.received('saveForumRespostaAnexo')).map(({status}) => status))
      .toEqual([200]);
    await expect(button(page, 'Enviar')).toBeEnabled();

    await page.context().setOffline(true);
    await button(page, 'Enviar').click();
    await expect(page.getByRole('alertdialog')).toContainText('Não foi possível inserir a resposta');
    await button(page, 'OK').click();
    await expect(campo(page)).toHaveValue('Na derivada de uma planilha.');
    await expect(page.getByText('Planilha_n__1.csv')).toBeVisible();

    await page.context().setOffline(false);
    for (const endpoint of ['saveForumResposta', 'vincularAnexo'])
      await server.control.fault(endpoint, {end: 'half'});
    await button(page, 'Enviar').click();
    await expect(cartoes(page, 'planilha')).toHaveCount(2);
    expect(await postsCom(server, 'planilha')).toMatchObject([
      {respostaAnexoList: [{idCentralArquivo: {nmOriginalArquivo: 'Planilha_n__1.csv'}}]},
    ]);

    await cartoes(page, 'planilha')
      .last()
      .getByRole('button', {name: 'Planilha_n__1.csv', exact: true})
      .click();
    await expect
      .poll(async () =>
        (await readPort(page)).filter(({port, operation}) => port === 'files' && operation === 'open'),
      )
      .toHaveLength(1);
  });
});

test('a file that fails to arrive says so, and one that arrived can be removed', async ({page, server}) => {
  await abrirTopico(page, server);
  const dialogo = page.getByRole('alertdialog');
  const escolher = async () => {
    const chooser = page.waitForEvent('filechooser');
    await button(page, 'PROCURAR').click();
    await (await chooser).setFiles({name: 'a.csv', mimeType: 'text/csv', buffer: Buffer.from('x')});
  };
  await campo(page).fill('Com a planilha.');
  await server.control.fault('saveForumRespostaAnexo', {status: 500});
  await escolher();
  await expect(dialogo).toContainText('Ops! Tivemos um problema ao fazer o upload do arquivo.');
  await button(page, 'OK').click();
  await escolher();
  await expect(button(page, 'PROCURAR')).toHaveCount(0);
  await server.control.fault('vincularAnexo', {status: 500});
  await button(page, 'Enviar').click();
  await expect(dialogo).toContainText('Sua resposta foi enviada, mas o arquivo não foi anexado.');
  await button(page, 'OK').click();

  await cartoes(page, 'Com a planilha.').first().getByRole('button', {name: 'Editar a participação'}).click();
  await expect(campo(page)).toHaveValue('Com a planilha.');
  await campo(page).fill('Agora com a planilha.');
  await escolher();
  await expect(button(page, 'PROCURAR')).toHaveCount(0);
  await button(page, 'Enviar').click();
  const removers = button(page, 'Remover o anexo a.csv');
  await expect(removers).toHaveCount(2);
  for (const [status, texto] of [
    [204, 'Não foi possível remover o anexo, por favor, tente novamente mais tarde'],
    [undefined, 'SUCESSOAnexo removido com sucesso'],
  ] as const) {
    if (status) await server.control.fault('deleteAnexoResposta', {status});
    await removers.first().click();
    await expect(dialogo).toContainText('Tem certeza que deseja remover o anexo?');
    await button(page, 'Sim').click();
    await expect(dialogo).toContainText(texto);
    await button(page, 'OK').click();
    await expect(removers).toHaveCount(status ? 2 : 0);
  }
  expect(await postsCom(server, 'planilha')).toMatchObject([{respostaAnexoList: []}]);
});

test('refused likes and deletions leave everything as it was', async ({page, server}) => {
  await abrirTopico(page, server);
  const proprias = cartoes(page, 'Na soma 1/2');
  await expect(proprias).toHaveCount(2);
  const curtir = proprias.last().getByRole('button', {name: /curtidas/i});

  await server.control.fault('saveRespostaCurtida', {status: 500, hold: true});
  await curtir.click();
  await expect(curtir).toBeDisabled();
  await server.control.release();
  await expect(curtir).toBeEnabled();
  await expect(curtir).toHaveAccessibleName('Curtir, curtidas: 0');

  // The reloaded replies already contain the like, whose answer arrives later. It must count once.
  const entrega = Promise.withResolvers<void>();
  await page.route(/\/resposta-curtida/, async route => {
    const response = await route.fetch();
    await entrega.promise;
    await route.fulfill({response});
  });
  await tapTwice(curtir);
  await expect.poll(() => server.control.received('saveRespostaCurtida')).toHaveLength(2);
  await button(page, 'Atualizar as respostas').click();
  await expect.poll(() => server.control.received('getForumDiscussoes')).toHaveLength(2);
  await expect(proprias).toHaveCount(2);
  entrega.resolve();
  for (const cartao of await proprias.all())
    await expect(cartao.getByRole('button', {name: 'Descurtir, curtidas: 1'})).toBeVisible();

  await server.control.fault('deleteForumResposta', {status: 500});
  await proprias.last().getByRole('button', {name: 'Excluir a resposta'}).click();
  await button(page, 'Confirmar').click();
  await expect(page.getByRole('alertdialog')).toContainText(
    'Não foi possível excluir, por favor, tente novamente mais tarde',
  );
  await button(page, 'OK').click();
  await expect(proprias).toHaveCount(2);
  await expect
    .poll(() => eventosDe(server, 'ForumScreen'))
    .toEqual(['ACESSO AO TÓPICO | 711', 'CURTIU | BOTÃO CURTIR | 7007']);

  // The deletion moves the fourth reply to the first page. The app must still load it.
  await server.control.fault('deleteForumResposta', {end: 'lost'});
  await proprias.first().getByRole('button', {name: 'Excluir a participação'}).click();
  await button(page, 'Confirmar').click();
  await expect(proprias).toHaveCount(0);
  for (const texto of ['No resfriamento do café', 'No velocímetro']) {
    await button(page, 'Ver mais').click();
    await expect(cartoes(page, texto)).toBeVisible();
  }
  await expect(cartoes(page, RAMPA)).toBeVisible();
});

test('pinned replies: one that is unpinned stays on screen, and no other is skipped', async ({
  page,
  server,
}) => {
  await abrirTopico(page, server);
  await button(page, 'Ver mais').click();
  await expect(cartoes(page, RAMPA)).toBeVisible();
  const textos = ['Na soma 1/2', 'Na aproximação de π', 'Na dose de um remédio', 'No resfriamento do café'];
  for (const texto of textos) {
    await cartoes(page, texto).last().getByRole('button', {name: 'Marcar', exact: true}).click();
    await expect(cartoes(page, texto).last().getByRole('button', {name: 'Desmarcar'})).toBeVisible();
  }
  await button(page, 'Exibir somente as marcadas').click();
  await expect(cartoes(page, textos[2])).toHaveCount(2);
  await expect(cartoes(page, RAMPA)).toHaveCount(0);
  await cartoes(page, textos[2]).last().getByRole('button', {name: 'Desmarcar'}).click();
  await expect(
    cartoes(page, textos[2]).last().getByRole('button', {name: 'Marcar', exact: true}),
  ).toBeVisible();
  await button(page, 'Ver mais').click();
  await expect(cartoes(page, textos[3])).toBeVisible();
  await expect(cartoes(page, textos[2])).toHaveCount(2);

  await button(page, 'Exibir todas as respostas').click();
  await expect(cartoes(page, textos[3])).toHaveCount(0);
  await expect
    .poll(async () => (await eventosDe(server, 'ForumScreen')).slice(5))
    .toEqual([
      'FILTROU MARCADAS | BOTÃO FILTRAR',
      'DESMARCOU | BOTÃO MARCAR | 7005',
      'DESFILTROU MARCADAS | BOTÃO FILTRAR',
    ]);
});

test('an own reply is changed in the composer; after "Limpar" the next answer is a new one', async ({
  page,
  server,
}) => {
  await abrirTopico(page, server);
  const editar = cartoes(page, 'Na soma 1/2').first().getByRole('button', {name: 'Editar a participação'});
  await editar.click();
  await expect(campo(page)).toHaveValue(/Na soma 1/);
  await expect(campo(page)).toBeFocused();
  await expect(campo(page)).toBeInViewport({ratio: 1});
  await expect(button(page, 'Enviar')).toBeDisabled();
  await button(page, 'Limpar').click();
  await expect(campo(page)).toHaveValue('');
  await campo(page).fill('Outra resposta, nova.');
  await button(page, 'Enviar').click();
  await expect(cartoes(page, 'Outra resposta, nova.')).toHaveCount(2);
  expect(await postsCom(server, 'Na soma 1/2')).toHaveLength(1);

  await campo(page).fill('Ainda não terminei.');
  await editar.click();
  await expect(campo(page)).toHaveValue(/Na soma 1/);
  await campo(page).fill('Na soma de Zenão.');
  await server.control.fault('saveForumRespostaUpdate', {hold: true, end: 'half'});
  await button(page, 'Enviar').click();
  await button(page, 'Voltar').click();
  await server.control.release();
  await expect(cartoes(page, 'Na soma de Zenão.')).toHaveCount(2);
  await expect(cartoes(page, 'Na soma 1/2')).toHaveCount(0);
  await expect(campo(page)).toHaveValue('Ainda não terminei.');
  await expect(button(page, 'Enviar')).toBeEnabled();
  expect(await postsCom(server, 'Zenão')).toMatchObject([{id: 7007}]);
  await expect
    .poll(async () => (await eventosDe(server, 'ForumScreen')).slice(1))
    .toEqual([
      'INICIOU EDIÇÃO | BOTÃO EDITAR | 7007',
      'LIMPAR CAMPO RESPOSTA | BOTÃO LIMPAR',
      'RESPONDEU | BOTÃO RESPONDER | 711',
      'INICIOU EDIÇÃO | BOTÃO EDITAR | 7007',
      'FINALIZOU EDIÇÃO | 7007',
    ]);
});

test('closed topics and forums without answers offer no field', async ({page, server}) => {
  await abrirTopico(page, server, 713);
  await expect(page.getByText('Prazo encerrado para adicionar resposta a este tópico.')).toBeVisible();
  await expect(page.getByText('Seja o primeiro a comentar')).toBeVisible();
  await expect(campo(page)).toHaveCount(0);

  await abrirTopico(page, server, 721);
  await expect(page.getByText('Não é possível responder este tópico.')).toBeVisible();
  await expect(page.getByText('DISCUSSÕES')).toHaveCount(0);
  await expect.poll(() => eventosDe(server, 'ForumScreen')).toEqual(['ACESSO AO TÓPICO | 713']);
  expect(await server.control.received('getForumMinhasParticipacoes')).toHaveLength(1);
});

test('an answer that is refused after its page was left comes back with the topic', async ({
  page,
  server,
}) => {
  await page.clock.install();
  await abrirTopico(page, server);
  await campo(page).fill('Não me perca!');
  await server.control.fault('saveForumResposta', {hold: true, status: 500});
  await button(page, 'Enviar').click();
  await button(page, 'Voltar').click();
  await expect(campo(page)).toHaveValue('Não me perca!');
  await page.clock.fastForward(20_000);
  await button(page, 'Abrir menu').click();
  await button(page, 'Início').click();
  await expect(button(page, 'Matriculadas, 4 disciplinas')).toBeVisible();
  await button(page, 'Matriculadas, 4 disciplinas').click();
  await button(page, /Cálculo i/).click();
  await button(page, 'Fórum').click();
  await page.getByText('Onde os limites').click();
  await expect(campo(page)).toHaveValue('Não me perca!');
  await expect(campo(page)).not.toBeEditable();
  await server.control.release();
  await expect(page.getByRole('alertdialog')).toContainText('Não foi possível inserir a resposta');
  await button(page, 'OK').click();
  await campo(page).fill('Não me perca! Nem isto.');
  await page.getByText('Adicionar comentário').first().click();
  await page.getByPlaceholder('Escreva aqui...').fill('Nem a mim.');

  await button(page, 'Voltar').click();
  await button(page, 'Fórum').click();
  await page.getByText('Onde os limites').click();
  await expect(campo(page)).toHaveValue('Não me perca! Nem isto.');
  await page.getByText('Adicionar comentário').first().click();
  await expect(page.getByPlaceholder('Escreva aqui...')).toHaveValue('Nem a mim.');
  await button(page, 'Enviar').click();
  await expect(cartoes(page, 'Não me perca!')).toHaveCount(2);
  expect(await postsCom(server, 'Não me perca!')).toHaveLength(1);
});

test('an answer with its file and a comment that are being typed outlive the app, until they have arrived', async ({
  page,
  server,
}) => {
  const comentario = page.getByPlaceholder('Escreva aqui...');
  const encerrar = async () => {
    await page.evaluate(() => globalThis.norvelPort?.foreground?.(false));
    await page.goto('about:blank');
  };
  const comentar = (texto: string) =>
    cartoes(page, texto).last().getByText('Adicionar comentário', {exact: true}).click();
  await abrirTopico(page, server);
  await campo(page).fill('Na velocidade média.');
  await anexar(page, 'PROCURAR', 'lista.csv', 'text/csv', Buffer.from('x'));
  await expect(page.getByText('Arquivo carregado')).toBeVisible();
  await comentar('Na aproximação de π');
  await comentario.fill('Concordo.');
  await cartoes(page, 'Na soma 1/2').first().getByRole('button', {name: 'Editar a participação'}).click();
  await campo(page).fill('Na soma de Zenão.');
  await button(page, 'Enviar').click();
  await expect(cartoes(page, 'Na soma de Zenão.')).toHaveCount(2);
  await encerrar();

  await abrirTopico(page, server, 712);
  await expect(page.getByText('Seja o primeiro a comentar')).toBeVisible();
  await expect(campo(page)).toHaveValue('');
  await campo(page).fill('Por engano.');
  await button(page, 'Limpar').click();
  await expect(campo(page)).toHaveValue('');
  await abrirTopico(page, server);
  await expect(campo(page)).toHaveValue('Na velocidade média.');
  await expect(page.getByText('lista.csv')).toBeVisible();
  await comentar('Na soma de Zenão.');
  await expect(comentario).toHaveValue('');
  await comentar('Na aproximação de π');
  await expect(comentario.last()).toHaveValue('Concordo.');

  await server.control.fault('saveForumResposta', {hold: true, times: 2});
  await button(page, 'Enviar').click();
  await expect.poll(() => server.control.received('saveForumResposta')).toHaveLength(1);
  await encerrar();
  await server.control.release();
  await abrirTopico(page, server);
  await expect(cartoes(page, 'Na velocidade média.')).toHaveCount(2);
  await expect(campo(page)).toHaveValue('Na velocidade média.');
  await button(page, 'Enviar').click();
  await expect(campo(page)).toHaveValue('');
  await expect(button(page, 'PROCURAR')).toBeVisible();
  expect(await postsCom(server, 'Na velocidade média.')).toMatchObject([
    {respostaAnexoList: [{idCentralArquivo: {nmOriginalArquivo: 'lista.csv'}}]},
  ]);
  expect(await server.control.received('vincularAnexo')).toHaveLength(1);
});

test('a slow comment stays locked for whoever leaves and comes back, and then its field is empty', async ({
  page,
  server,
}) => {
  await page.clock.install();
  await abrirTopico(page, server);
  const comentario = page.getByPlaceholder('Escreva aqui...');
  await page.getByText('Adicionar comentário').first().click();
  await comentario.fill('Devagar.');
  await server.control.fault('saveForumResposta', {hold: true});
  await button(page, 'COMENTAR').click();
  await expect.poll(() => server.control.received('saveForumResposta')).toHaveLength(1);
  await outlastHold(page);
  await button(page, 'Voltar').click();
  await button(page, 'Matriculadas, 4 disciplinas').click();
  await button(page, /Cálculo i/).click();
  await button(page, 'Fórum').click();
  await page.getByText('Onde os limites').click();
  await page.getByText('Adicionar comentário').first().click();
  await expect(comentario).toHaveValue('Devagar.');
  await expect(comentario).not.toBeEditable();
  await server.control.release();
  await expect(page.getByRole('alertdialog')).toContainText('Comentário enviado');
  await button(page, 'OK').click();
  await expect(comentario).toHaveValue('');
});

test('an answer and a comment whose receipts got lost stay in their fields, and arrive once', async ({
  page,
  server,
}) => {
  await abrirTopico(page, server);
  // The first load of the student's own posts must end before the faults are set.
  await expect(
    cartoes(page, 'Na soma 1/2').first().getByRole('button', {name: 'Editar a participação'}),
  ).toBeVisible();
  const enviarDuasVezes = async (botao: string, field: Locator, dsTexto: string) => {
    await field.fill(dsTexto);
    await server.control.fault('saveForumResposta', {end: 'half'});
    await server.control.fault('getForumMinhasParticipacoes', {status: 500, times: null});
    await button(page, botao).click();
    await expect(page.getByRole('alertdialog')).toContainText('Não foi possível confirmar');
    await button(page, 'Fechar').click();
    await server.control.clearFaults();
    await expect(field).toHaveValue(dsTexto);
    await button(page, botao).click();
    await expect(field).toHaveValue('');
    await expect(page.getByRole('alertdialog')).toHaveCount(0);
    expect(await postsCom(server, dsTexto)).toHaveLength(1);
  };
  await enviarDuasVezes('Enviar', campo(page), 'Na primeira versão.');
  await expect(cartoes(page, 'Na primeira versão.')).toHaveCount(2);

  await page.getByText('Adicionar comentário').first().click();
  await enviarDuasVezes('COMENTAR', page.getByPlaceholder('Escreva aqui...'), 'Um comentário.');
  await expect(cartoes(page, 'Um comentário.')).toHaveCount(1);
  await expect(
    cartoes(page, 'Na primeira versão.').getByRole('button', {name: 'Comentários: 1'}),
  ).toHaveCount(1);
});

test('an answer whose receipt got lost stands once, although the own posts could not be read before', async ({
  page,
  server,
}) => {
  await server.control.fault('getForumMinhasParticipacoes', {status: 500, times: null});
  await abrirTopico(page, server);
  await button(page, 'OK').click();
  await campo(page).fill('Uma vez só.');
  await server.control.fault('saveForumResposta', {end: 'half'});
  await button(page, 'Enviar').click();
  await expect(page.getByRole('alertdialog')).toContainText('Não foi possível confirmar');
  await server.control.clearFaults();
  await button(page, 'Recarregar').click();
  await expect(campo(page)).toHaveValue('');
  await expect(cartoes(page, 'Uma vez só.')).toHaveCount(2);
  expect(await postsCom(server, 'Uma vez só.')).toHaveLength(1);
});

test('an own reply is not deleted together with a comment that came in meanwhile', async ({page, server}) => {
  await abrirTopico(page, server);
  const propria = cartoes(page, 'Na soma 1/2').first();
  const excluir = propria.getByRole('button', {name: 'Excluir a participação'});
  await expect(excluir).toBeVisible();
  const comentario = {idTopico: 711, idRespostaPai: 7007, dsTexto: 'Zenão!'};
  await server.control.add(aluna.username, 'postsDoForum', comentario);
  await excluir.click();
  await button(page, 'Confirmar').click();
  await expect(page.getByRole('alertdialog')).toContainText('Não foi possível excluir');
  await button(page, 'OK').click();

  await button(page, 'Atualizar as respostas').click();
  await expect(page.getByRole('button', {name: 'Comentários: 1'})).toHaveCount(2);
  await excluir.click();
  await expect(page.getByRole('alertdialog')).toContainText('Ops! Já temos comentários para esta resposta!');
});

test('an answer that the server is silent about holds up none in another topic', async ({page, server}) => {
  await page.clock.install();
  await abrirTopico(page, server);
  await server.control.fault('saveForumResposta', {end: 'never'});
  await campo(page).fill('No ar');
  await button(page, 'Enviar').click();
  await expect.poll(() => server.control.received('saveForumResposta')).toHaveLength(1);
  await page.clock.fastForward(20_000);
  await button(page, 'Abrir menu').click();
  await button(page, 'Disciplinas').click();
  await button(page, 'Matriculadas, 4 disciplinas').click();
  await button(page, /Banco de dados/).click();
  await button(page, 'Fórum').click();
  await page.getByText('Quando vale a pena desnormalizar?').click();
  await page.getByRole('textbox', {name: 'Resposta'}).fill('Quando se lê muito.');
  await button(page, 'Enviar').click();
  await expect(cartoes(page, 'Quando se lê muito.')).toHaveCount(2);
});

test('an answer that was on its way at a sign-out is told to nobody else, and can be sent again', async ({
  page,
  server,
}) => {
  const entrar = async (ra: string) => {
    await button(page, 'Mais opções').click();
    await page.getByRole('menuitem', {name: 'Sair'}).click();
    await button(page, 'Entrar').click();
    await page.locator('#RATextField').fill(ra);
    await button(page, 'Próximo').click();
    await page.locator('#SenhaTextField').fill(aluna.password);
    await page.locator('#EntrarButton').click();
    await expect(button(page, 'Mensagens')).toBeVisible();
  };
  await page.clock.install();
  await abrirTopico(page, server);
  await campo(page).fill('Devagar.');
  await server.control.fault('saveForumResposta', {hold: true, status: 500});
  await button(page, 'Enviar').click();
  await expect.poll(() => server.control.received('saveForumResposta')).toHaveLength(1);
  await outlastHold(page);
  await entrar('2234561');
  await server.control.release();
  await page.clock.fastForward(5000);
  await expect(page.getByRole('alertdialog')).toHaveCount(0);

  await entrar('1234567');
  await button(page, 'Matriculadas, 4 disciplinas').click();
  await button(page, /Cálculo i/).click();
  await button(page, 'Fórum').click();
  await page.getByText('Onde os limites').click();
  await expect(campo(page)).toHaveValue('Devagar.');
  await button(page, 'Enviar').click();
  await expect(cartoes(page, 'Devagar.')).toHaveCount(2);
  expect(await postsCom(server, 'Devagar.')).toHaveLength(1);
});
