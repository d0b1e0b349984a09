import type {Page} from '@playwright/test';

import {screenAddress} from '../../App/core/navigation/screenAddress';
import {anexar} from '../anexar';
import {encerrarApp} from '../encerrarApp';
import {expect, tapTwice, test} from '../fixtures';
import {perderRecibo} from './perderRecibo';

const ALUNO = '123456-7';
test.use({login: {username: ALUNO, password: 'norvel123'}});

const botao = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: true});

async function escolher(page: Page, campo: string, opcao: string) {
  await botao(page, new RegExp(`^${campo}`)).click();
  await page.getByRole('menuitem', {name: opcao}).click();
  await expect(page.getByRole('menuitem')).toHaveCount(0);
}

async function abrir(page: Page) {
  await page.goto(screenAddress('MensageriaListagemScreen'));
  await botao(page, 'Nova conversa').click();
}

async function escolherAte(page: Page, categoria: string) {
  await escolher(page, 'Ano', '2026');
  await escolher(page, 'Módulo', '2');
  await escolher(page, 'Disciplina', 'CÁLCULO I');
  await escolher(page, 'Mediador', 'RENATA SOUZA LIMA');
  await escolher(page, 'Categoria', categoria);
}

test('a list that fails is asked for again with the same choices; a subject may have nobody to ask', async ({
  page,
  server,
}) => {
  await abrir(page);
  await escolher(page, 'Ano', '2026');
  await server.control.fault('comboDisciplina', {status: 500});
  await escolher(page, 'Módulo', '2');
  await expect(page.getByText('Não foi possível carregar a listagem de disciplinas')).toBeVisible();
  await botao(page, 'Recarregar').click();
  await escolher(page, 'Disciplina', 'ENGENHARIA DE REQUISITOS');
  await expect(page.getByText('Nenhum mediador disponível')).toBeVisible();
  await expect(botao(page, /^Categoria/)).toHaveCount(0);
  const pedidos = await server.control.received('listarMensagens');
  await botao(page, 'Mensagens').last().click();
  await expect(botao(page, /RENATA SOUZA LIMA/)).toBeVisible();
  expect(await server.control.received('listarMensagens')).toHaveLength(pedidos.length);
});

test('a conversation starts once, with its class, its file and what was typed', async ({page, server}) => {
  await abrir(page);
  await escolherAte(page, 'Financeiro');
  await expect(
    page.getByText(/Assuntos relacionados a T\.I\., Polo, Financeiro e Secretaria\s+devem ser tratados via/),
  ).toBeVisible();
  await expect(botao(page, 'INICIAR CONVERSA')).toHaveCount(0);
  await escolher(page, 'Categoria', 'Dúvida da aula');

  await botao(page, 'INICIAR CONVERSA').click();
  await expect(page.getByText('Por favor, informe uma mensagem ao mediador.')).toBeVisible();
  await botao(page, 'Ok').click();

  await anexar(page, 'PROCURAR', 'duvida.pdf', 'application/pdf', Buffer.from('%PDF-'));
  await expect(page.getByText('duvida.pdf')).toBeVisible();
  await page.getByLabel('Informe a aula').fill('Aula 3');
  await page.getByLabel('Tempo início da dúvida').pressSequentially('001230');
  await page.getByLabel('Tempo final da dúvida').pressSequentially('001500');
  await page.getByLabel('Mensagem', {exact: true}).fill('Por que 1 < 2?');

  await server.control.fault('postMensagem', {status: 500});
  await botao(page, 'INICIAR CONVERSA').click();
  await expect(page.getByText('OCORREU UM ERRO AO INICIAR A CONVERSA.')).toBeVisible();
  await botao(page, 'Ok').click();
  await server.control.fault('postMensagem', {hold: true});
  await tapTwice(botao(page, 'INICIAR CONVERSA'));
  await expect(botao(page, 'AGUARDE...')).toBeDisabled();
  await page.goBack();
  await expect(botao(page, 'AGUARDE...')).toBeVisible();
  await server.control.release();
  await expect(botao(page, 'AGUARDE...')).toHaveCount(0);

  await botao(page, /RENATA SOUZA LIMA/)
    .first()
    .click();
  await expect(page.getByText('Por que 1 < 2?')).toBeVisible();
  await expect(page.getByText('TEMPO FIM DA DÚVIDA: 00:15:00')).toBeVisible();
  await expect(botao(page, 'Baixar duvida.pdf')).toBeVisible();
  const conversas = await server.control.get<{nmDestinatario: string}[]>(ALUNO, 'conversas');
  expect(conversas.filter(({nmDestinatario}) => nmDestinatario === 'RENATA SOUZA LIMA')).toHaveLength(2);
  const eventos = await server.control.get<Record<string, unknown>[]>('', 'eventos');
  expect(eventos.filter(({cdTela}) => cdTela === 'MensageriaScreen')).toEqual([
    expect.objectContaining({
      idTipoEvento: {dsTipoEvento: 'NOVA CONVERSA'},
      cdItemTela: 'INICIOU CONVERSA',
      vlStatus: 1,
    }),
  ]);
});

test('refused is refused, although the same words went there before; a lost receipt starts nothing twice', async ({
  page,
  server,
}) => {
  const mensagens = [{id: 2, text: '<p>Chegou?</p>', date: Date.now()}];
  await server.control.add(ALUNO, 'conversas', {
    id: 1,
    aba: 'ATIVA',
    nmDestinatario: 'RENATA SOUZA LIMA',
    mensagens,
  });
  await abrir(page);
  await escolherAte(page, 'Dúvida de conteúdo');
  await page.getByLabel('Mensagem', {exact: true}).fill('Chegou?');
  await server.control.fault('postMensagem', {status: 400});
  await botao(page, 'INICIAR CONVERSA').click();
  await expect(page.getByText('OCORREU UM ERRO AO INICIAR A CONVERSA.')).toBeVisible();
  await botao(page, 'Ok').click();

  await perderRecibo(page, /\/api\/atendimento$/);
  // The first one, from before sending, is answered as usual.
  await server.control.fault('listarMensagens', {delay: 0});
  await server.control.fault('listarMensagens', {status: 500, times: 2});
  await botao(page, 'INICIAR CONVERSA').click();
  await expect(page.getByText(/Não foi possível confirmar se a operação foi concluída/)).toBeVisible();
  await botao(page, 'Recarregar').click();
  await expect(botao(page, 'Nova conversa')).toBeVisible();
  expect((await server.control.received('postMensagem')).map(({status}) => status)).toEqual([400, 200]);
});

test('a message and its file outlive their category, mediator, form and app until they have arrived', async ({
  page,
  server,
}) => {
  const mensagem = page.getByLabel('Mensagem', {exact: true});
  const arquivo = page.getByText('duvida.pdf');
  const enviadas = async () =>
    (await server.control.received('postMensagem')).map(({body}) => JSON.parse(body));
  await abrir(page);
  await escolherAte(page, 'Dúvida de conteúdo');
  await mensagem.fill('Na questão 3,\npor que 1 < 2?');
  await anexar(page, 'PROCURAR', 'duvida.pdf', 'application/pdf', Buffer.from('%PDF-'));
  await expect(page.getByText('Arquivo carregado')).toBeVisible();
  await escolher(page, 'Categoria', 'Financeiro');
  await expect(mensagem).toHaveCount(0);
  await escolher(page, 'Categoria', 'Dúvida da aula');
  await expect(mensagem).toHaveValue('Na questão 3,\npor que 1 < 2?');
  await encerrarApp(page);
  await abrir(page);
  await escolherAte(page, 'Dúvida de conteúdo');
  await expect(mensagem).toHaveValue('Na questão 3,\npor que 1 < 2?');
  await escolher(page, 'Mediador', 'MARCOS TEIXEIRA');
  await escolher(page, 'Categoria', 'Dúvida de conteúdo');
  await expect(mensagem).toHaveValue('');
  await expect(arquivo).toBeVisible();
  await escolher(page, 'Mediador', 'RENATA SOUZA LIMA');
  await escolher(page, 'Categoria', 'Dúvida da aula');
  await page.getByLabel('Informe a aula').fill('Aula 3');

  await server.control.fault('postMensagem', {hold: true});
  await botao(page, 'INICIAR CONVERSA').click();
  await expect.poll(enviadas).toHaveLength(1);
  await encerrarApp(page);
  await server.control.release();
  await abrir(page);
  await escolherAte(page, 'Dúvida de conteúdo');
  await expect(mensagem).toHaveValue('Na questão 3,\npor que 1 < 2?');
  await expect(arquivo).toBeVisible();
  await botao(page, 'INICIAR CONVERSA').click();
  await expect(botao(page, 'Nova conversa')).toBeVisible();
  expect(await enviadas()).toMatchObject([
    {
      texto: '<p>Na questão 3,<br>por que 1 &lt; 2?</p><p><b>AULA: Aula 3</b></p>',
      nmOriginalArquivo: 'duvida.pdf',
    },
  ]);
  await botao(page, 'Nova conversa').click();
  await escolherAte(page, 'Dúvida de conteúdo');
  await expect(mensagem).toHaveValue('');
  await expect(arquivo).toHaveCount(0);
});

test('a corrected mediator gets the file, and nobody else does', async ({page, server}) => {
  const escolherMediador = async (nome: string) => {
    await escolher(page, 'Mediador', nome);
    await escolher(page, 'Categoria', 'Dúvida de conteúdo');
  };
  const anexarPdf = (nome: string) => anexar(page, 'PROCURAR', nome, 'application/pdf', Buffer.from('%PDF-'));
  const perguntar = async () => {
    await page.getByLabel('Mensagem', {exact: true}).fill('Está certo?');
    await botao(page, 'INICIAR CONVERSA').click();
    await botao(page, 'Nova conversa').click();
  };
  await abrir(page);
  await escolherAte(page, 'Dúvida de conteúdo');
  await server.control.fault('getMensagemAnexo', {hold: true});
  await anexarPdf('lista.pdf');
  await escolherMediador('MARCOS TEIXEIRA');
  await server.control.release();
  await expect(page.getByText('Arquivo carregado')).toBeVisible();

  await encerrarApp(page);
  await abrir(page);
  await escolherAte(page, 'Dúvida de conteúdo');
  await escolher(page, 'Mediador', 'MARCOS TEIXEIRA');
  await escolherMediador('RENATA SOUZA LIMA');
  await expect(botao(page, 'PROCURAR')).toBeVisible();
  await anexarPdf('outra.pdf');
  await expect(page.getByText('Arquivo carregado')).toBeVisible();
  await escolherMediador('MARCOS TEIXEIRA');
  await expect(page.getByText('lista.pdf')).toBeVisible();
  await perguntar();
  await escolherAte(page, 'Dúvida de conteúdo');
  await expect(page.getByText('outra.pdf')).toBeVisible();
  await perguntar();
  await escolherAte(page, 'Dúvida de conteúdo');
  await expect(botao(page, 'PROCURAR')).toBeVisible();
  await escolherMediador('MARCOS TEIXEIRA');
  await perguntar();
  const enviadas = (await server.control.received('postMensagem')).map(({body}) => JSON.parse(body));
  expect(
    enviadas.map(({listaDestinatario: [{nome}], nmOriginalArquivo}) => [nome, nmOriginalArquivo]),
  ).toEqual([
    ['MARCOS TEIXEIRA', 'lista.pdf'],
    ['RENATA SOUZA LIMA', 'outra.pdf'],
    ['MARCOS TEIXEIRA', undefined],
  ]);
});

test('the years are asked for three times before the student has to', async ({page, server}) => {
  await server.control.fault('comboAno', {status: 500, times: 3});
  await abrir(page);
  await expect(page.getByText('Não foi possível carregar a listagem de anos disponíveis')).toBeVisible();
  expect(await server.control.received('comboAno')).toHaveLength(3);
  await botao(page, 'Recarregar').click();
  await escolher(page, 'Ano', '2026');
});

test('the form on a page of its own tells by an alert what is missing', async ({page}) => {
  await page.goto(screenAddress('NovaConversaScreen'));
  await escolherAte(page, 'Dúvida de conteúdo');
  await botao(page, 'INICIAR CONVERSA').click();
  await expect(page.getByText('ATENÇÃO', {exact: true})).toBeVisible();
  await expect(page.getByText('Por favor, informe uma mensagem ao mediador.')).toBeVisible();
  await botao(page, 'OK').click();
  await page.getByLabel('Mensagem', {exact: true}).fill('Oi');
  await botao(page, 'INICIAR CONVERSA').click();
  await expect(page).toHaveURL(/MensageriaListagemScreen/);
});
