/*
 * Follows a new ticket from the empty form to the server's list and checks that it is filed
 * exactly once, whatever happens on the way. The helpers fill the form, and two readers look at
 * the server from different sides: `registrados` at the tickets it has stored, `enviados` at the
 * requests it has received. The tests compare the two after failures, lost receipts, slow answers
 * and restarts of the app. Text and files of an unsent ticket are a draft that outlives the form,
 * so several tests leave and come back before they send.
 */
import type {Page} from '@playwright/test';

import {screenAddress} from '../../App/core/navigation/screenAddress';
import type {LocalServer} from '../../local-server/start';
import type {Chamado} from '../../local-server/tickets';
import {encerrarApp} from '../encerrarApp';
import {eventosDe, expect, outlastHold, tapTwice, test} from '../fixtures';
import {lerAviso} from '../lerAviso';
import {perderRecibo} from '../messaging/perderRecibo';
import {ALUNO, botao, escolher, escolherArquivo, foto, fotoEmBase64, login, texto} from './passos';

test.use({login});

const ERRO = 'Não foi possível registrar o Atendimento Eletrônico nesse momento, tente novamente mais tarde.';

/**
 * The notice for the case in which the app can't tell whether the ticket was filed; `ERRO` is for
 * a ticket that it takes as not filed.
 */
const INCERTO = /^Não foi possível confirmar se a operação foi concluída/;

/**
 * New tickets stand at the front of the list, so cutting the last `antes` leaves those that the
 * test has added: of five tickets with `antes` 4, the first one. `antes` must be above 0, because
 * `slice(0, -0)` is always empty.
 */
const registrados = async ({control}: LocalServer, antes: number) =>
  (await control.get<Chamado[]>(ALUNO, 'chamados')).slice(0, -antes);

const descricao = (page: Page) => page.getByLabel('Descrição *', {exact: true});

/**
 * Takes the way through the menu, so it needs a screen that shows `Mais opções`. Going there by
 * address would load the page anew, and the app's state in memory would be lost.
 */
async function abrir(page: Page) {
  await botao(page, 'Mais opções').click();
  await page.getByRole('menuitem', {name: 'Atendimento Eletrônico'}).click();
  await botao(page, 'Novo Pedido').click();
}

/**
 * The description field appears only once a subject is chosen, so this comes before any look at
 * the text, also when a draft is expected to return.
 */
async function escolherAssunto(page: Page) {
  await escolher(page, 'Área *', 'Financeiro');
  await escolher(page, 'Assunto *', 'Reembolso');
}

async function preencher(page: Page, texto: string) {
  await escolherAssunto(page);
  await descricao(page).fill(texto);
}

/**
 * Picks the file and describes it but doesn't add it, which leaves the form in the state where
 * `Salvar` is disabled. The prompt has to vanish first, as a sign that the form has taken the
 * file.
 */
async function escolherAnexo(page: Page, descricaoDoAnexo: string) {
  const procurar = texto(page, 'Clique para procurar um arquivo');
  await escolherArquivo(page, () => procurar.click());
  await expect(procurar).toHaveCount(0);
  await page.getByLabel('Descrição do anexo *').fill(descricaoDoAnexo);
}

/**
 * Waits for the description among the visible texts, so that the upload is over before a test goes
 * on to send.
 */
async function anexar(page: Page, descricaoDoAnexo: string) {
  await escolherAnexo(page, descricaoDoAnexo);
  await botao(page, 'Adicionar arquivo').click();
  await expect(texto(page, descricaoDoAnexo)).toBeVisible();
}

/**
 * Counts attempts, not tickets: a request that was answered with an error or is still held is in
 * here too.
 */
const enviados = async ({control}: LocalServer) =>
  (await control.received('salvaSae')).map(({body}) => JSON.parse(body).descricaoSolicitacao);

test('a ticket arrives once, with its picture, and stands among the student’s own', async ({
  page,
  server,
}) => {
  await page.goto('/');
  await botao(page, 'Mais opções').click();
  await page.getByRole('menuitem', {name: 'Atendimento Eletrônico'}).click();
  await expect(texto(page, 'Estamos modernizando o sistema')).toBeVisible();
  await botao(page, 'Novo Pedido').click();

  await expect(botao(page, 'Salvar')).toBeDisabled();
  await escolher(page, 'Área *', 'Secretaria Acadêmica');
  await expect(descricao(page)).toHaveCount(0);
  await escolher(page, 'Assunto *', 'Aproveitamento de disciplinas');
  await descricao(page).fill('Paguei em dobro: 2 × R$ 10 & <juros>');
  // Another area drops the chosen subject and with it the right to send, but not the text: what
  // was typed under the first subject is what arrives in the end.
  await escolher(page, 'Área *', 'Financeiro');
  await expect(botao(page, 'Salvar')).toBeDisabled();
  await escolher(page, 'Assunto *', 'Reembolso');
  await expect(botao(page, 'Salvar')).toBeEnabled();

  await server.control.fault('uploadArquivoSae', {status: 500});
  await escolherArquivo(page, () => texto(page, 'Clique para procurar um arquivo').click());
  await expect(botao(page, 'Salvar')).toBeDisabled();
  await expect(texto(page, /^Descreva o arquivo escolhido e toque em/)).toBeVisible();
  await page.getByLabel('Descrição do anexo *').fill('Recibo');
  await botao(page, 'Adicionar arquivo').click();
  await lerAviso(page, 'ATENÇÃO!', 'Ops! Tivemos um problema ao fazer o upload do arquivo.');
  // A failure can also come with status 200 and be told only in the body, under the key `sucess`,
  // spelt this way. The form must treat it like the 500 before.
  await server.control.fault('uploadArquivoSae', {status: 200, body: {sucess: false}});
  await botao(page, 'Adicionar arquivo').click();
  await lerAviso(page, 'ATENÇÃO!', 'Ops! Tivemos um problema ao fazer o upload do arquivo.');
  // A ticket mustn't be sent without the file that the form shows.
  await expect(botao(page, 'Salvar')).toBeDisabled();
  // While the upload is held, the ticket must not be sendable either, or it would leave without
  // its file.
  await server.control.fault('uploadArquivoSae', {hold: true});
  await botao(page, 'Adicionar arquivo').click();
  await expect(botao(page, 'Salvar')).toBeDisabled();
  await server.control.release();
  await expect(texto(page, 'Anexos adicionados')).toBeVisible();
  await expect(texto(page, 'Comprovante_de_marco_v2.png')).toBeVisible();
  await expect(texto(page, 'Adicionado por: CAMILA FERREIRA DUARTE')).toBeVisible();
  await expect(page.getByLabel('Descrição do anexo *')).toHaveValue('');

  await tapTwice(botao(page, 'Salvar'));
  // The notice is awaited but not yet closed, because its text holds a number that has to be read
  // from the server first.
  await expect(texto(page, 'SUCESSO!')).toBeVisible();
  const [chamado, outro] = await registrados(server, 4);
  // `tapTwice` must not file a second ticket.
  expect(outro).toBeUndefined();
  await lerAviso(page, 'SUCESSO!', `Protocolo número ${chamado.idSolicitacao}. Atendimento cadastrado.`);
  // After sending, the area stays and the subject is empty, so choosing the subject alone brings
  // back the form, now without text and files.
  await expect(texto(page, 'Escolha o assunto.')).toBeVisible();
  await expect(botao(page, 'Salvar')).toBeDisabled();
  await escolher(page, 'Assunto *', 'Reembolso');
  await expect(descricao(page)).toHaveValue('');
  await expect(texto(page, 'Anexos adicionados')).toHaveCount(0);
  expect(chamado).toMatchObject({
    idAssunto: 12,
    descricaoSolicitacao: 'Paguei em dobro: 2 × R$ 10 & <juros>',
    arquivos: [{descricao: 'Recibo', base64: fotoEmBase64}],
  });
  // Three uploads were received, two of which failed; the last one is the one that counted.
  // `sizeFile` is the number of bytes of the picture itself, not the length of its base64 text.
  const enviado = (await server.control.received('uploadArquivoSae')).at(-1)!;
  expect(JSON.parse(enviado.body)).toEqual({
    codAluno: ALUNO,
    file: `data:image/png;base64,${fotoEmBase64}`,
    nameFile: 'Comprovante_de_marco_v2.png',
    typeFile: 'png',
    sizeFile: foto.buffer.length,
  });

  await page.goBack();
  await botao(page, 'Meus Pedidos').click();
  await botao(page, new RegExp(`^Protocolo: ${chamado.idSolicitacao}`)).click();
  await botao(page, 'Detalhes').click();
  await botao(page, 'Anexos').click();
  await expect(texto(page, `sae/${ALUNO}/Comprovante_de_marco_v2.png`)).toBeVisible();
  await expect
    .poll(() => eventosDe(server, 'SaeScreen'))
    .toEqual(['ACESSO A TELA', 'CLICOU | BOTÃO NOVO ATENDIMENTO', 'CLICOU | BOTÃO PESQUISAR ATENDIMENTO']);
  // The three clicks on adding are the two failed uploads and the held one. The double tap on
  // `Salvar` is logged once.
  await expect
    .poll(() => eventosDe(server, 'NovoSaeScreen'))
    .toEqual([
      'ACESSO A TELA',
      'CLICOU | BOTÃO ADICIONAR ANEXO',
      'CLICOU | BOTÃO ADICIONAR ANEXO',
      'CLICOU | BOTÃO ADICIONAR ANEXO',
      'CLICOU | BOTÃO SALVAR',
    ]);
});

test('a ticket that the server did not take keeps every word and is filed once it is back', async ({
  page,
  server,
}) => {
  await page.goto(screenAddress('NovoSaeScreen'));
  await preencher(page, 'Meu reembolso não chegou.');
  // The connection is cut at each attempt until `clearFaults`, so nothing can reach the list even
  // if the app tries more than once.
  await server.control.fault('salvaSae', {end: 'cut', times: null});
  await botao(page, 'Salvar').click();
  await lerAviso(page, 'ERRO!', ERRO);
  await expect(descricao(page)).toHaveValue('Meu reembolso não chegou.');
  expect(await registrados(server, 4)).toEqual([]);
  await encerrarApp(page);

  await server.control.clearFaults();
  // The app starts anew here, so the text can only come from what was stored on the device.
  await page.goto(screenAddress('NovoSaeScreen'));
  await escolherAssunto(page);
  await expect(descricao(page)).toHaveValue('Meu reembolso não chegou.');
  await botao(page, 'Salvar').click();
  await expect(texto(page, 'SUCESSO!')).toBeVisible();
  expect(await registrados(server, 4)).toHaveLength(1);
});

test('a ticket whose receipt got lost is filed once; one that is meant twice, twice', async ({
  page,
  server,
}) => {
  await page.goto(screenAddress('NovoSaeScreen'));
  await preencher(page, 'Chegou?');
  // The server files the ticket but the app doesn't get the answer. It then has to look for the
  // ticket in the student's list, which is why the next two faults are set on `listaSaeAluno`.
  await perderRecibo(page, /\/sae\/salva-solicitacao$/);
  // The first one, from before sending, is answered as usual.
  await server.control.fault('listaSaeAluno', {delay: 0});
  // Faults on the same request are used up in the order in which they were set: the list before
  // sending is answered, the next two fail. The app is then left without certainty until
  // `Recarregar` asks for a fourth time.
  await server.control.fault('listaSaeAluno', {status: 500, times: 2});
  await botao(page, 'Salvar').click();
  await expect(texto(page, INCERTO)).toBeVisible();
  await botao(page, 'Recarregar').click();
  await expect(texto(page, 'SUCESSO!')).toBeVisible();
  const [chamado] = await registrados(server, 4);
  const sucesso = `Protocolo número ${chamado.idSolicitacao}. Atendimento cadastrado.`;
  await lerAviso(page, 'SUCESSO!', sucesso);
  expect(await registrados(server, 4)).toHaveLength(1);

  // The same subject and the same words again, but after a success: this is a new ticket and must
  // not be taken for the one just filed. The earlier protocol number must therefore not return,
  // and the list grows to two.
  await escolher(page, 'Assunto *', 'Reembolso');
  await descricao(page).fill('Chegou?');
  await botao(page, 'Salvar').click();
  await expect(texto(page, 'SUCESSO!')).toBeVisible();
  await expect(page.getByText(sucesso)).toHaveCount(0);
  expect(await registrados(server, 4)).toHaveLength(2);
});

test('a ticket that a slow server files after all is not filed again, nor from another form', async ({
  page,
  server,
}) => {
  // This matches by a part of the path and so fails what the form needs to open, until the faults
  // are cleared.
  await server.control.fault('/ava/sae/', {status: 500, times: null});
  await page.goto(screenAddress('NovoSaeScreen'));
  await expect(botao(page, 'Recarregar')).toBeVisible();
  await server.control.clearFaults();
  await botao(page, 'Recarregar').click();
  await preencher(page, 'Devagar');
  await anexar(page, 'Recibo');
  await anexar(page, 'Extrato');
  await server.control.fault('salvaSae', {status: 504});
  await botao(page, 'Salvar').click();
  await lerAviso(page, 'ERRO!', ERRO);
  // Loading the page anew gives a form that knows of the failed attempt only through the stored
  // draft. Text and both files must be there.
  await page.goto(screenAddress('NovoSaeScreen'));
  await escolherAssunto(page);
  await expect(descricao(page)).toHaveValue('Devagar');
  await expect(texto(page, 'Recibo')).toBeVisible();
  await expect(texto(page, 'Extrato')).toBeVisible();

  const [chamado] = await server.control.get<Chamado[]>(ALUNO, 'chamados');
  // Plays the late filing by hand: an existing ticket is copied under a new number and with
  // subject 12, the one of `Reembolso`. The next `Salvar` must find number 4711 and report it, so
  // the requests stay at one.
  await server.control.add(ALUNO, 'chamados', {...chamado, idSolicitacao: 4711, idAssunto: 12});
  await botao(page, 'Salvar').click();
  await lerAviso(page, 'SUCESSO!', 'Protocolo número 4711. Atendimento cadastrado.');
  expect(await server.control.received('salvaSae')).toHaveLength(1);
});

test('whoever leaves a ticket that takes too long reads wherever he is how it ended', async ({
  page,
  server,
}) => {
  // The clock has to be installed before the page loads, so that the app's timers run on it and
  // can be moved forward below.
  await page.clock.install();
  await page.goto('/');
  await abrir(page);
  await preencher(page, 'Demora');
  await anexar(page, 'Recibo');
  // Held first and answered with 400 on release: the failure comes only when the student is
  // already on another screen.
  await server.control.fault('salvaSae', {hold: true, status: 400});
  await botao(page, 'Salvar').click();
  await expect.poll(() => server.control.received('salvaSae')).toHaveLength(1);
  await expect(botao(page, 'Abrir menu')).toHaveCount(0);
  // While the ticket is being sent there is no menu, and going back has no effect either.
  await page.goBack();
  await expect(page).toHaveURL(/NovoSaeScreen/);

  // After 20 seconds on the page's clock the screen lets go and the menu is there again, while the
  // request is still open.
  await page.clock.fastForward(20_000);
  await botao(page, 'Abrir menu').click();
  await botao(page, 'Início').click();
  await expect(page).toHaveURL(/HomeScreen|\/$/);
  await server.control.release();
  await expect(page.getByRole('alertdialog')).toContainText(ERRO);
  expect(await registrados(server, 4)).toEqual([]);
  await botao(page, 'OK').click();

  await abrir(page);
  await escolherAssunto(page);
  await expect(descricao(page)).toHaveValue('Demora');
  await expect(texto(page, 'Recibo')).toBeVisible();
  await server.control.fault('salvaSae', {hold: true});
  await botao(page, 'Salvar').click();
  // Both attempts have reached the server with the same words, but the first was refused, so only
  // the second may end up as a ticket.
  await expect.poll(() => enviados(server)).toEqual(['Demora', 'Demora']);
  await outlastHold(page);
  await botao(page, 'Voltar').click();
  await botao(page, 'Novo Pedido').click();
  await escolherAssunto(page);
  // The form opened in the meantime is locked until the earlier ticket is settled. Text typed now
  // could otherwise be mixed up with the draft still on its way.
  await expect(descricao(page)).not.toBeEditable();
  await expect(texto(page, 'Aguarde o envio da solicitação anterior.')).toBeVisible();
  await server.control.release();
  await expect(page.getByRole('alertdialog')).toContainText('Atendimento cadastrado.');
  await botao(page, 'OK').click();
  // The answer unlocks the open form and empties it, since its draft has now arrived.
  await expect(descricao(page)).toBeEditable();
  await expect(descricao(page)).toHaveValue('');
  await expect(texto(page, 'Anexos adicionados')).toHaveCount(0);
  expect(await registrados(server, 4)).toHaveLength(1);
});

test('a half-written ticket outlives its form and the app with its files, for its student alone, until it has arrived', async ({
  page,
  server,
}) => {
  const palavras = 'Paguei em dobro.\nSegue o recibo.';
  await page.goto('/');
  await abrir(page);
  await preencher(page, palavras);
  await anexar(page, 'Recibo');
  await escolherAnexo(page, 'Extrato');
  await botao(page, 'Voltar').click();
  await botao(page, 'Novo Pedido').click();
  // Another area and subject than before: the draft belongs to the student and not to a subject,
  // so its words and files show up here too.
  await escolher(page, 'Área *', 'Secretaria Acadêmica');
  await escolher(page, 'Assunto *', 'Aproveitamento de disciplinas');
  await expect(descricao(page)).toHaveValue(palavras);
  await expect(texto(page, 'Recibo')).toBeVisible();
  // Within the same run of the app even a file that was picked but not added comes back, with its
  // description.
  await expect(page.getByLabel('Descrição do anexo *')).toHaveValue('Extrato');
  await expect(botao(page, 'Salvar')).toBeDisabled();
  await encerrarApp(page);
  await page.goto('/');
  await abrir(page);
  await escolherAssunto(page);
  await expect(descricao(page)).toHaveValue(palavras);
  await expect(texto(page, 'Recibo')).toBeVisible();
  // The other file, picked but not yet added, is gone after the restart.
  await botao(page, 'Adicionar arquivo').click();
  await lerAviso(page, 'ATENÇÃO!', 'Ops! Tivemos um problema ao fazer o upload do arquivo.');
  await expect(botao(page, 'Salvar')).toBeDisabled();
  // `Salvar` stays disabled as long as the lost file is shown, so it has to be taken out before
  // sending.
  await botao(page, 'Remover o arquivo').first().click();

  await server.control.fault('salvaSae', {hold: true});
  await botao(page, 'Salvar').click();
  await expect.poll(() => enviados(server)).toHaveLength(1);
  // The order matters: the app is closed while the request is held, and only then does the server
  // go on and file the ticket. The app can't have seen the answer.
  await encerrarApp(page);
  await server.control.release();
  await expect.poll(() => registrados(server, 4)).toHaveLength(1);
  const [{idSolicitacao}] = await registrados(server, 4);
  await page.goto('/');
  await abrir(page);
  await escolherAssunto(page);
  // The draft is still there, as nobody told the app of the arrival. `Salvar` then reports the
  // number of the ticket already filed, and `enviados` still shows one request.
  await expect(descricao(page)).toHaveValue(palavras);
  await botao(page, 'Salvar').click();
  await lerAviso(page, 'SUCESSO!', `Protocolo número ${idSolicitacao}. Atendimento cadastrado.`);
  await escolher(page, 'Assunto *', 'Reembolso');
  await expect(descricao(page)).toHaveValue('');
  await expect(texto(page, 'Anexos adicionados')).toHaveCount(0);
  expect(await enviados(server)).toEqual([palavras]);

  await descricao(page).fill('Só meu');
  await anexar(page, 'Meu recibo');
  await botao(page, 'Mais opções').click();
  await page.getByRole('menuitem', {name: 'Sair'}).click();
  await botao(page, 'Entrar').click();
  // Another student signs in on the same device and must find neither the words nor the file left
  // unsent just before.
  await page.locator('#RATextField').fill('2234561');
  await botao(page, 'Próximo').click();
  await page.locator('#SenhaTextField').fill(login.password);
  await page.locator('#EntrarButton').click();
  await abrir(page);
  await escolherAssunto(page);
  await expect(descricao(page)).toHaveValue('');
  await expect(texto(page, 'Anexos adicionados')).toHaveCount(0);
});

test('no screen of the desk leads past an access rule', async ({page}) => {
  // Neither of the two menus may be on screen, since both lead to the rest of the app.
  const semSaida = async () => {
    await expect(botao(page, 'Mais opções')).toHaveCount(0);
    await expect(botao(page, 'Abrir menu')).toHaveCount(0);
  };
  // The flag is given to the first screen only; the screens opened from it have to keep the menus
  // away as well.
  await page.goto(screenAddress('SaeScreen', {flOrigemRegraAcesso: true}));
  await expect(botao(page, 'Meus Pedidos')).toBeVisible();
  await semSaida();
  await botao(page, 'Novo Pedido').click();
  // A count of 0 already holds before the new screen is drawn, so its heading is awaited first.
  await expect(texto(page, 'Cadastro de Solicitação')).toBeVisible();
  await semSaida();
  await page.goBack();
  await botao(page, 'Meus Pedidos').click();
  await botao(page, /^Protocolo: 917/).click();
  await semSaida();
  await botao(page, 'Detalhes').click();
  await botao(page, 'Atendimento').click();
  await semSaida();
  await botao(page, 'Avalie o atendimento').click();
  await expect(texto(page, 'Avaliar Atendimento')).toBeVisible();
  await semSaida();
});
