/*
 * Drives the conversation screen from the list of messages through writing, attaching, sending and
 * closing, and compares what the student sees with the conversation stored on the server. Many
 * flows hold, refuse or lose an answer at a chosen moment and then leave, reload or close the app,
 * since a text or file may neither vanish nor arrive twice. abrir loads the app anew, while Voltar
 * and a tap in the list stay in the running app, so the two ways test different kinds of memory. A
 * fault must be set before the request it is meant to hit.
 */
import type {Page} from '@playwright/test';

import type {MensagemConversa} from '../../App/api/main/atendimentoTypes';
import {screenAddress} from '../../App/core/navigation/screenAddress';
import type {LocalServer} from '../../local-server/start';
import {anexar} from '../anexar';
import {encerrarApp} from '../encerrarApp';
import {expect, linksAbertos, outlastHold, readPort, sairEVoltar, tapTwice, test} from '../fixtures';
import {perderRecibo} from './perderRecibo';

const ALUNO = '123456-7';
const CONVERSA = /\/conversa\/\d+$/;
test.use({login: {username: ALUNO, password: 'norvel123'}});

/**
 * The part of a stored conversation that the flows look at. aba becomes HISTORICO when the
 * conversation is closed, and the two marks come from its survey.
 */
interface Atendimento {
  id: number;
  aba: string;
  nmDestinatario: string;
  solicitaFinalizar: boolean;
  nota?: number;
  nota2?: number;
  mensagens: MensagemConversa[];
}

const botao = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: true});
const campo = (page: Page) => page.getByPlaceholder('Digite sua mensagem');

/**
 * Reads the server's state anew on each call, so it has to be called again after a change. An
 * unknown name gives undefined despite the assertion and fails where the result is used.
 */
async function conversaCom(server: LocalServer, nome: string) {
  const todas = await server.control.get<Atendimento[]>(ALUNO, 'conversas');
  return todas.find(({nmDestinatario}) => nmDestinatario === nome)!;
}

async function abrir(page: Page, nome: string) {
  await page.goto(screenAddress('MensageriaListagemScreen'));
  await botao(page, new RegExp(nome)).click();
}

async function anexarLista(page: Page) {
  await botao(page, 'Anexar arquivo').click();
  await anexar(page, 'PROCURAR', 'lista.pdf', 'application/pdf', Buffer.from('%PDF-'));
}

test('a refused message keeps its text and file, and then goes out once with both', async ({
  page,
  server,
}) => {
  await abrir(page, 'RENATA SOUZA LIMA');
  await expect(botao(page, 'Enviar')).toBeDisabled();
  await campo(page).fill('Segue a minha <solução> \u{1F621}');
  // The field drops the emoji but keeps the accents, the angle brackets and the space before the
  // emoji.
  await expect(campo(page)).toHaveValue('Segue a minha <solução> ');

  await botao(page, 'Anexar arquivo').click();
  const chooser = page.waitForEvent('filechooser');
  await botao(page, 'PROCURAR').click();
  // Set between opening the chooser and handing over the file, so the upload is still pending when
  // the form is closed; the message can't be sent until the release.
  await server.control.fault('getMensagemAnexo', {hold: true});
  await (
    await chooser
  ).setFiles({name: 'solução.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF-')});
  await expect(page.getByText('solucao.pdf')).toBeVisible();
  await page.getByRole('dialog').getByRole('button', {name: 'Enviar'}).click();
  await expect(botao(page, 'Enviar')).toBeDisabled();
  await server.control.release();

  await server.control.fault('postConversa', {status: 500});
  await botao(page, 'Enviar').click();
  await expect(page.getByText('Erro ao enviar mensagem')).toBeVisible();
  await botao(page, 'OK').click();
  await expect(campo(page)).toHaveValue('Segue a minha <solução> ');

  // The second tap must not send the message again; the comparison below accepts exactly one.
  await tapTwice(botao(page, 'Enviar'));
  await expect(page.getByText('Segue a minha <solução>')).toBeVisible();
  await expect(botao(page, 'Baixar solucao.pdf')).toBeVisible();
  await expect(campo(page)).toHaveValue('');
  await expect(botao(page, 'Anexar arquivo')).toBeVisible();

  const {mensagens} = await conversaCom(server, 'RENATA SOUZA LIMA');
  expect(mensagens.filter(({text}) => text?.startsWith('Segue'))).toEqual([
    expect.objectContaining({
      text: 'Segue a minha <solução> ',
      nmOriginalArquivo: 'solucao.pdf',
      idCentralAnexo: expect.any(Number),
    }),
  ]);
});

test('a message outlives its page, and arrives once although its receipts get lost', async ({
  page,
  server,
}) => {
  await abrir(page, 'RENATA SOUZA LIMA');
  await campo(page).fill('Ainda não entendi.');
  await botao(page, 'Voltar').click();
  await botao(page, /RENATA SOUZA LIMA/).click();
  await expect(campo(page)).toHaveValue('Ainda não entendi.');

  await perderRecibo(page, CONVERSA);
  // With the receipt lost and the conversation unreadable, the app has no way to learn whether the
  // message arrived, so it has to say that and offer a reload.
  await server.control.fault('getConversa', {status: 500, times: null});
  await botao(page, 'Enviar').click();
  await expect(page.getByText(/Não foi possível confirmar se a operação foi concluída/)).toBeVisible();
  await server.control.clearFaults();
  await page.getByRole('alertdialog').getByRole('button', {name: 'Recarregar'}).click();
  await expect(campo(page)).toHaveValue('');
  await expect(page.getByText('Ainda não entendi.')).toBeVisible();

  await campo(page).fill('E agora?');
  // This time the conversation can still be read, so the app finds the message there and clears
  // the field without an error.
  await perderRecibo(page, CONVERSA);
  await botao(page, 'Enviar').click();
  await expect(campo(page)).toHaveValue('');
  await expect(page.getByText('Erro ao enviar mensagem')).toHaveCount(0);

  // The app mustn't take the earlier message with the same words for this refused one.
  await campo(page).fill('E agora?');
  await server.control.fault('postConversa', {status: 400});
  await botao(page, 'Enviar').click();
  await expect(page.getByText('Erro ao enviar mensagem')).toBeVisible();
  await botao(page, 'OK').click();
  await expect(campo(page)).toHaveValue('E agora?');
  const {mensagens} = await conversaCom(server, 'RENATA SOUZA LIMA');
  // The first four messages were there from the start. The third sending got a 400 and must leave
  // no trace, so two new messages remain.
  expect(mensagens.slice(4).map(({text}) => text)).toEqual(['Ainda não entendi.', 'E agora?']);
});

test('a message that is being typed outlives the app with its file, each in its conversation, until it is sent', async ({
  page,
  server,
}) => {
  // Reports the app as gone to the background and then loads the page anew without reporting a
  // return. What was typed therefore has to be stored by the time the page goes.
  const reabrir = async (nome: string) => {
    await page.evaluate(() => globalThis.norvelPort?.foreground?.(false));
    await page.goto('/');
    await botao(page, 'Mensagens').click();
    await botao(page, new RegExp(nome)).click();
  };
  // Waits for the finished upload, so the draft refers to a file that the server already has.
  const anexarInteira = async () => {
    await anexarLista(page);
    await expect(page.getByText('Arquivo carregado')).toBeVisible();
  };
  await abrir(page, 'RENATA SOUZA LIMA');
  await campo(page).fill('Na questão 3');
  await anexarInteira();
  await reabrir('MARCOS TEIXEIRA');
  await expect(botao(page, 'Enviar')).toBeDisabled();
  await expect(campo(page)).toHaveValue('');
  await campo(page).fill('Bom dia');
  await anexarInteira();
  await botao(page, 'Cancelar').click();

  await reabrir('RENATA SOUZA LIMA');
  await expect(campo(page)).toHaveValue('Na questão 3');
  await expect(botao(page, 'Anexo: 1 arquivo')).toBeVisible();
  await botao(page, 'Enviar').click();
  await expect(page.getByText('Na questão 3', {exact: true})).toBeVisible();
  await reabrir('RENATA SOUZA LIMA');
  // One hit and an empty field after a reload: the sent message was neither repeated nor kept as a
  // draft.
  await expect(page.getByText('Na questão 3', {exact: true})).toHaveCount(1);
  await expect(campo(page)).toHaveValue('');
  await expect(botao(page, 'Anexar arquivo')).toBeVisible();
  await reabrir('MARCOS TEIXEIRA');
  await expect(campo(page)).toHaveValue('Bom dia');
  await expect(botao(page, 'Anexar arquivo')).toBeVisible();
  const {mensagens} = await conversaCom(server, 'RENATA SOUZA LIMA');
  expect(mensagens.filter(({text}) => text === 'Na questão 3')).toMatchObject([
    {nmOriginalArquivo: 'lista.pdf'},
  ]);
});

test('a file goes out, too, whose upload outlasts its form, or that is added after an interrupted sending', async ({
  page,
  server,
}) => {
  const anexarEFechar = async () => {
    await anexarLista(page);
    await page.getByRole('dialog').getByRole('button', {name: 'Enviar'}).click();
  };
  await abrir(page, 'RENATA SOUZA LIMA');
  await campo(page).fill('Segue a lista');
  // The upload hangs while the form is closed and the conversation is left, so its end has to find
  // its way to a draft whose screen is no longer open.
  await server.control.fault('getMensagemAnexo', {hold: true});
  await anexarEFechar();
  await botao(page, 'Voltar').click();
  await botao(page, /RENATA SOUZA LIMA/).click();
  await expect(botao(page, 'Anexo: 1 arquivo')).toBeVisible();
  await expect(botao(page, 'Enviar')).toBeDisabled();
  await botao(page, 'Voltar').click();
  // Stores the draft before the upload ends.
  await sairEVoltar(page);
  // Begins listening before the release, or the response could pass before anyone waits for it.
  const guardado = page.waitForResponse(/anexo\/findBy\/hash/);
  await server.control.release();
  await (await guardado).finished();
  await botao(page, /RENATA SOUZA LIMA/).click();
  await expect(botao(page, 'Enviar')).toBeEnabled();
  await encerrarApp(page);
  await abrir(page, 'RENATA SOUZA LIMA');
  await expect(botao(page, 'Anexo: 1 arquivo')).toBeVisible();
  await botao(page, 'Enviar').click();
  await expect(campo(page)).toHaveValue('');

  await campo(page).fill('Segue a outra');
  await server.control.fault('postConversa', {hold: true});
  await botao(page, 'Enviar').click();
  // The count includes the message sent before, so 2 means that the new one has reached the
  // server, where it is held.
  await expect.poll(() => server.control.received('postConversa')).toHaveLength(2);
  await encerrarApp(page);
  await server.control.release();
  await abrir(page, 'RENATA SOUZA LIMA');
  await expect(campo(page)).toHaveValue('Segue a outra');
  // The file makes the draft differ from the message that arrived without it, so the app has to
  // send it instead of taking it for delivered.
  await anexarEFechar();
  await botao(page, 'Enviar').click();
  await expect(campo(page)).toHaveValue('');
  const {mensagens} = await conversaCom(server, 'RENATA SOUZA LIMA');
  // The interrupted message arrived without a file after the app was closed; the same words then
  // went out again with lista.pdf, which makes three rows.
  expect(mensagens.slice(-3).map(({text, nmOriginalArquivo}) => [text, nmOriginalArquivo])).toEqual([
    ['Segue a lista', 'lista.pdf'],
    ['Segue a outra', undefined],
    ['Segue a outra', 'lista.pdf'],
  ]);
});

test('the messages stay in sight, and the next one can be written, while they are read again after a message', async ({
  page,
  server,
}) => {
  await abrir(page, 'RENATA SOUZA LIMA');
  await campo(page).fill('Entendi.');
  await server.control.fault('getConversa', {hold: true});
  await botao(page, 'Enviar').click();
  await expect(page.getByRole('progressbar', {name: 'Carregando'})).toBeVisible();
  const anterior = page.getByText('Qualquer dúvida, é só escrever.');
  // Playwright also counts an element with opacity 0 as visible, so the flow asks the browser with
  // the opacity included.
  expect(await anterior.evaluate(texto => texto.checkVisibility({opacityProperty: true}))).toBe(true);
  // A click fails when something covers the field, which filling alone would not show.
  await campo(page).click();
  await campo(page).fill('Obrigada!');
  await server.control.release();
  await expect(page.getByText('Entendi.')).toBeVisible();
  await expect(campo(page)).toHaveValue('Obrigada!');
});

test('a message that arrived after the app was closed stays in its field until "Enviar" finds it', async ({
  page,
  server,
}) => {
  const enviadas = () => server.control.received('postConversa');
  await abrir(page, 'RENATA SOUZA LIMA');
  await campo(page).fill('Segue a lista.');
  await botao(page, 'Anexar arquivo').click();
  await anexar(page, 'PROCURAR', 'lista.pdf', 'application/pdf', Buffer.from('%PDF-'));
  await page.getByRole('dialog').getByRole('button', {name: 'Enviar'}).click();
  await server.control.fault('postConversa', {hold: true});
  await botao(page, 'Enviar').click();
  // The message must be on the server before the app closes; otherwise there would be nothing to
  // arrive later.
  await expect.poll(enviadas).toHaveLength(1);
  await encerrarApp(page);
  await server.control.release();

  await abrir(page, 'RENATA SOUZA LIMA');
  await expect(botao(page, 'Baixar lista.pdf')).toBeVisible();
  await expect(campo(page)).toHaveValue('Segue a lista.');
  await botao(page, 'Enviar').click();
  await expect(campo(page)).toHaveValue('');
  // Still one sending: Enviar recognised the message in the conversation and just cleared the
  // field.
  expect(await enviadas()).toHaveLength(1);

  // The same words as a new message, this time without the file, have to be sent and not be taken
  // for the earlier one.
  await campo(page).fill('Segue a lista.');
  await botao(page, 'Enviar').click();
  await expect(campo(page)).toHaveValue('');
  expect(await enviadas()).toHaveLength(2);
});

test('a slow message stays locked for whoever leaves and comes back, and its end is told', async ({
  page,
  server,
}) => {
  await page.clock.install();
  await abrir(page, 'RENATA SOUZA LIMA');
  await campo(page).fill('Devagar');
  await server.control.fault('postConversa', {hold: true});
  await botao(page, 'Enviar').click();
  await expect.poll(() => server.control.received('postConversa')).toHaveLength(1);
  await outlastHold(page);
  await botao(page, 'Voltar').click();
  await botao(page, /RENATA SOUZA LIMA/).click();
  // The message is still under way, so the reopened conversation shows its text locked; sending
  // now could deliver it twice.
  await expect(campo(page)).toHaveValue('Devagar');
  await expect(botao(page, 'Enviar')).toBeDisabled();
  await server.control.release();
  await expect(page.getByRole('alertdialog')).toContainText('Mensagem enviada');
  await botao(page, 'OK').click();
  await expect(page.getByText('Devagar', {exact: true})).toBeVisible();
  await expect(campo(page)).toHaveValue('');
});

test('a file that could not be stored leaves the message', async ({page, server}) => {
  await abrir(page, 'RENATA SOUZA LIMA');
  await botao(page, 'Anexar arquivo').click();
  // The chosen file gets a 404, so it can't stay in the form; the search button returns for
  // another try.
  await server.control.fault('getMensagemAnexo', {status: 404});
  const chooser = page.waitForEvent('filechooser');
  await botao(page, 'PROCURAR').click();
  await (await chooser).setFiles({name: 'a.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF-')});
  await expect(page.getByText('Ops! Tivemos um problema ao realizar o upload do arquivo.')).toBeVisible();
  await botao(page, 'OK').click();
  await expect(botao(page, 'PROCURAR')).toBeVisible();
});

test('an answer in sound plays, a file is downloaded, and one that fails can be tried again', async ({
  page,
  server,
}) => {
  const {mensagens} = await conversaCom(server, 'RENATA SOUZA LIMA');
  // Addresses the attachment of the second message by its number, so the fault hits the sound and
  // not the other file.
  const som = `/findBy/id/${mensagens[1].idCentralAnexo}/`;
  await server.control.fault(som, {status: 500});
  await abrir(page, 'RENATA SOUZA LIMA');
  await expect(
    page.getByText('Não foi possível carregar o aúdio, por favor, tente novamente.'),
  ).toBeVisible();

  await server.control.fault('getMensagemAnexoByIdAndNm', {status: 500});
  await botao(page, 'Baixar Lista 3 resolvida.pdf').click();
  await expect(page.getByText('Não foi possível efetuar o download.')).toBeVisible();
  await botao(page, 'OK').click();
  // The fault is spent on the first try. The failed download opened no file, so the list below
  // holds just one.
  await botao(page, 'Baixar Lista 3 resolvida.pdf').click();
  await expect
    .poll(async () =>
      (await readPort(page))
        .filter(({port, operation}) => port === 'files' && operation === 'open')
        .map(({args}) => String(args[0])),
    )
    .toEqual([expect.stringMatching(/\d{13}_Lista 3 resolvida\.pdf$/)]);

  // Leaving and coming back loads the sound a second time, now without the fault.
  await botao(page, 'Voltar').click();
  await botao(page, /RENATA SOUZA LIMA/).click();
  await botao(page, 'Reproduzir').click();
  // A position between 0:01 and 0:09 shows that the sound is moving and not merely loaded.
  await expect(page.getByText(/0:0[1-9] \/ 0:/)).toBeVisible();
  await botao(page, 'Voltar').click();
  await botao(page, /MARCOS TEIXEIRA/).click();
  await expect(page.getByText(/o tempo de disponibilização do aúdio expirou/)).toBeVisible();
});

test('the student closes a conversation with its survey', async ({page, server}) => {
  await abrir(page, 'RENATA SOUZA LIMA');
  await botao(page, 'Encerrar atendimento').click();
  await expect(page.getByText('ATENÇÃO!')).toBeVisible();
  await page.getByRole('alertdialog').getByRole('button', {name: 'Voltar'}).click();
  await expect(campo(page)).toBeVisible();
  await botao(page, 'Encerrar atendimento').click();
  await botao(page, 'Encerrar').click();
  await expect(campo(page)).toBeHidden();

  // Both questions have the same star labels, so first and last tell them apart. One answer is not
  // enough to close, as the notice shows.
  await page.getByRole('radio', {name: '4 estrelas'}).first().click();
  await botao(page, 'ENCERRAR ATENDIMENTO').click();
  await expect(page.getByText('É necessário responder a pesquisa para encerrar o atendimento')).toBeVisible();
  await botao(page, 'OK').click();
  await page.getByRole('radio', {name: '5 estrelas'}).last().press('Space');
  await server.control.fault('finalizaAtendimento', {status: 500});
  await botao(page, 'ENCERRAR ATENDIMENTO').click();
  await expect(
    page.getByText('Não foi possível encerrar o atendimento, tente novamente mais tarde.'),
  ).toBeVisible();
  await botao(page, 'OK').click();
  await tapTwice(botao(page, 'ENCERRAR ATENDIMENTO'));

  await expect(page.getByText('Acompanhe as suas conversas, comunicados e históricos')).toBeVisible();
  await expect(botao(page, /RENATA SOUZA LIMA/)).toHaveCount(0);
  expect(await conversaCom(server, 'RENATA SOUZA LIMA')).toMatchObject({aba: 'HISTORICO', nota: 4, nota2: 5});
  // One sending got the 500 and one succeeded; the double tap must not add a third.
  expect(await server.control.received('finalizaAtendimento')).toHaveLength(2);
  await page.getByRole('checkbox', {name: 'Históricos'}).click();
  await botao(page, /RENATA SOUZA LIMA/).click();
  await expect(page.getByText('Qualquer dúvida, é só escrever.')).toBeVisible();
  await expect(campo(page)).toBeHidden();
});

test('a mediator answers and asks to close; the student goes on writing', async ({page, server}) => {
  const {id: idConversa} = await conversaCom(server, 'MARCOS TEIXEIRA');
  // The full stop after the address ends the sentence: the exact link name below leaves it out.
  const text = 'Ficou claro? Entre por aqui: www.norvel.example/sala.';
  await server.control.add(ALUNO, 'mediadores', {idConversa, text, finaliza: true});
  await abrir(page, 'MARCOS TEIXEIRA');
  await page.getByRole('link', {name: 'www.norvel.example/sala', exact: true}).click();
  await expect.poll(() => linksAbertos(page)).toEqual(['/sala']);
  // Declines the request to close: the conversation stays ATIVA and solicitaFinalizar is false
  // afterwards.
  await botao(page, 'CONTINUAR').click();
  await campo(page).fill('Ainda não.');
  await botao(page, 'Enviar').click();
  await expect(page.getByText('Ainda não.')).toBeVisible();
  const {aba, mensagens, solicitaFinalizar} = await conversaCom(server, 'MARCOS TEIXEIRA');
  expect([aba, solicitaFinalizar, mensagens.at(-1)?.text]).toEqual(['ATIVA', false, 'Ainda não.']);
});

test.describe('on a phone held sideways', () => {
  // The low height keeps the conversation from fitting, so the flows below have something to
  // scroll.
  test.use({viewport: {width: 892, height: 412}});

  // Puts the mouse over the list, because the wheel scrolls what lies under it, and repeats the
  // turn until the first message is in sight.
  async function rolarAoInicio(page: Page) {
    await page.getByText('Qualquer dúvida, é só escrever.').hover();
    // The list may still be scrolling to the newest message.
    await expect(async () => {
      await page.mouse.wheel(0, -3000);
      await expect(page.getByText('Bom dia!')).toBeInViewport({timeout: 500});
    }).toPass();
  }

  test('a return to the app brings the mediator’s answer, and moves nothing for whoever reads further up', async ({
    page,
    server,
  }) => {
    const {id: idConversa} = await conversaCom(server, 'RENATA SOUZA LIMA');
    const responder = async (text: string) => {
      await server.control.add(ALUNO, 'mediadores', {idConversa, text});
      await sairEVoltar(page);
    };
    await abrir(page, 'RENATA SOUZA LIMA');
    await campo(page).fill('Professora,');
    // On a slow phone the newest message may grow after the list has scrolled to it.
    await page.getByText('Qualquer dúvida, é só escrever.').scrollIntoViewIfNeeded();
    await responder('O gabarito da lista 3 mudou.');
    await expect(page.getByText('O gabarito da lista 3 mudou.')).toBeInViewport();

    await rolarAoInicio(page);
    await responder('A lista 4 também.');
    // Asks for presence and not for sight, since the new answer lies below what the student is
    // reading.
    await expect(page.getByText('A lista 4 também.')).toBeAttached();
    // Gives an unwanted jump to the newest message the time to happen before the position is
    // checked.
    await page.waitForTimeout(500);
    await expect(page.getByText('Bom dia!')).toBeInViewport();
    await expect(campo(page)).toHaveValue('Professora,');
  });

  test('a sent message comes into sight, also when the load after it fails at first', async ({
    page,
    server,
  }) => {
    await abrir(page, 'RENATA SOUZA LIMA');
    // Moves away from the end first; otherwise the sent message could be in sight without the app
    // scrolling to it.
    await rolarAoInicio(page);
    await campo(page).fill('Consegui, obrigada!');
    // The sending itself succeeds and the loads after it fail, so the field is empty while the
    // error stands.
    await server.control.fault('getConversa', {status: 500, times: null});
    await botao(page, 'Enviar').click();
    await expect(page.getByText('Erro ao carregar conversa')).toBeVisible();
    await expect(campo(page)).toHaveValue('');
    // The app loads the conversation once more by itself.
    await server.control.clearFaults();
    await expect(page.getByText('Consegui, obrigada!')).toBeInViewport();
    await expect(page.getByText('Erro ao carregar conversa')).toHaveCount(0);
  });
});
