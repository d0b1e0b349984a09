/*
 * Works through questionnaires as a student does, from the list of questions into one of them and
 * back, and compares the screen with the requests and events the server received. `abrir` and
 * `questao` lead to a question, `responder` sends its answer, and the app then moves on to another
 * question or back to the list. Many tests are about answers that are not sent yet or whose fate
 * is unclear; typed drafts lie in the page's localStorage and so last from one `abrir` to the
 * next. A fault is set after the reads that must succeed and before the request it should hit.
 */
import type {Page} from '@playwright/test';

import type {Questionario} from '../../App/api/main/ensino/questionariosTypes';
import {screenAddress} from '../../App/core/navigation/screenAddress';
import type {LocalServer} from '../../local-server/start';
import {drag, expect, outlastHold, phoneBack, tapTwice, test} from '../fixtures';

const calculo = {cdShortname: 'CALC1_51_2026', nmDisciplina: 'CÁLCULO I'};

test.use({login: {username: '123456-7', password: 'norvel123'}});

const abrir = (page: Page, idQuestionario: number) =>
  page.goto(
    screenAddress('QuestionarioScreen', {
      questionario: {idQuestionario, tipo: 'Atividade'},
      cdShortname: calculo.cdShortname,
    }),
  );
/**
 * The name is matched in part, since the state follows it, as in 'Questão 1, Respondida'. The
 * comma keeps question 1 from matching a question 10.
 */
const questao = (page: Page, ordem: number) => page.getByRole('button', {name: `Questão ${ordem},`});
/**
 * Taps twice on purpose: the counts of received answers in the tests then also show that a double
 * tap sends one answer.
 */
const responder = (page: Page) => tapTwice(page.getByRole('button', {name: 'Responder'}));
const titulo = (page: Page, ordem: number) =>
  expect(page.getByRole('heading', {name: `Questão ${ordem}`})).toBeVisible();

/**
 * Returns the bodies of the requests as they arrived, so an answer that the server refused or
 * never replied to is in the list as well.
 */
const respostas = async (server: LocalServer) =>
  (await server.control.received('responderQuestao')).map(({body}) => JSON.parse(body));

/**
 * The pattern lets through QuestionarioScreen and QuestaoScreen, so events of other screens don't
 * disturb the exact lists. An entry reads like 'AVANÇAR 5042'.
 */
const eventos = async (server: LocalServer) =>
  (await server.control.received('log-acesso-api-controller/api/evento/'))
    .map(({body}) => JSON.parse(body))
    .filter(({cdTela}) => /Quest(ionari|a)oScreen/.test(cdTela))
    .map(({idTipoEvento, cdConteudo}) => `${idTipoEvento.dsTipoEvento} ${cdConteudo}`);

/**
 * Until the file exists, `decode` gets undefined and returns an empty string, so the poll goes on
 * instead of throwing. The file is read once more when the expected text is in it.
 */
async function comprovanteDe(page: Page, nome: string): Promise<string> {
  const ler = () =>
    page.evaluate(
      path => new TextDecoder().decode(globalThis.norvelPort?.files?.[path]),
      `/storage/emulated/0/Documents/${nome}`,
    );
  await expect.poll(ler).toContain('Protocolo de Finalização');
  return ler();
}

test('a questionnaire with all kinds of question is answered and finished', async ({page, server}) => {
  await page.goto(screenAddress('DisciplinaScreen', {disciplina: calculo}));
  await page.getByRole('button', {name: 'Atividades Avaliativas'}).click();
  await page.getByRole('button', {name: /SEMANA 3 - Atividade/}).click();
  // The closing sheet of activities shows the same text.
  await expect(page.getByText(/^Valendo 100% da nota até \d\d\/\d\d\/\d{4} \d\d:\d\d$/)).toHaveCount(1);
  await expect(page.getByText('LEGENDAS')).toBeVisible();
  await expect(page.getByText('4 QUESTÕES')).toBeVisible();
  // Nothing has been answered yet, so the questionnaire offers no way to finish it. The button
  // appears after the four answers.
  await expect(page.getByRole('button', {name: 'Finalizar'})).toHaveCount(0);

  await questao(page, 1).click();
  await page.getByRole('radio').first().click();
  await responder(page);

  await expect(page.getByRole('heading', {name: 'Questão 2'})).toHaveAttribute('aria-live', 'polite');
  const redacao = page.getByRole('textbox', {name: 'Sua resposta'});
  await redacao.fill('A taxa de variação 📈 num ponto');
  // The emoji is taken out, but the spaces on both sides of it stay, which leaves two in a row.
  // The same text must reach the server.
  await expect(redacao).toHaveValue('A taxa de variação  num ponto');
  await responder(page);

  await titulo(page, 3);
  await page.getByRole('textbox', {name: 'Link'}).fill('https://videos.example/1?a=1&b=2');
  await responder(page);

  await titulo(page, 4);
  // The wait for the file chooser has to begin before the click that opens it, or the event could
  // be missed.
  const escolha = page.waitForEvent('filechooser');
  await page.getByText('PROCURAR').click();
  await (await escolha).setFiles({name: 'gráfico.docx', mimeType: 'text/plain', buffer: Buffer.from('f(x)')});
  await expect.poll(async () => (await server.control.received('responderQuestaoAnexo')).length).toBe(1);
  await responder(page);

  for (const ordem of [1, 2, 3, 4])
    await expect(page.getByRole('button', {name: `Questão ${ordem}, Respondida`})).toBeVisible();
  const finalizar = page.getByRole('button', {name: 'Finalizar'});
  await finalizar.click();
  await expect(page.getByText('Deseja realmente finalizar o questionário?')).toBeVisible();
  // Holding the reply keeps the request open long enough to see the busy button; `release` lets it
  // through.
  await server.control.fault('finalizarQuestionario', {hold: true});
  await page.getByRole('button', {name: 'Confirmar'}).click();
  await expect(finalizar).toHaveAttribute('aria-busy', 'true');
  await server.control.release();
  await expect(page.getByText('PARABÉNS!')).toBeVisible();
  await expect(page.getByText('Questionário finalizado')).toBeVisible();
  await expect(finalizar).toHaveCount(0);

  await page.getByRole('button', {name: 'OK'}).click();
  await page.getByRole('button', {name: 'Mais opções'}).click();
  await page.getByRole('menuitem', {name: 'Comprovante de finalização'}).click();
  await expect(page.getByText('Gerando comprovante, por favor, aguarde...')).toBeVisible();
  const comprovante = await comprovanteDe(page, 'SEMAN.pdf');
  // The receipt contains HTML, so the & of the link stands there as &amp;. The file's name has
  // lost its accent: 'gráfico' became 'grafico'.
  for (const resposta of ['RESPOSTA: ', 'taxa de variação', 'videos.example/1?a=1&amp;b=2', 'grafico.docx'])
    expect(comprovante).toContain(resposta);

  // An answer carries all of these fields, with null in those that its kind of question doesn't
  // use.
  const vazia = {idQuestionario: 503, idAlternativa: null, resposta: null, anexo: null};
  expect(await respostas(server)).toEqual([
    {...vazia, idQuestao: 5031, idAlternativa: 50311},
    {...vazia, idQuestao: 5032, resposta: 'A taxa de variação  num ponto'},
    {...vazia, idQuestao: 5033, resposta: 'https://videos.example/1?a=1&b=2'},
    {
      ...vazia,
      idQuestao: 5034,
      anexo: {
        nome: 'grafico.docx',
        nomeArquivoHash: expect.stringMatching(/\.docx$/),
        tamanho: 4,
        tipo: 'docx',
      },
    },
  ]);
  expect(await server.control.received('finalizarQuestionario')).toHaveLength(1);
  // The move to the next question after an answer logs no new access, so 5031 is the one question
  // with 'ACESSO A TELA'.
  expect(await eventos(server)).toEqual([
    'ACESSO A TELA 503',
    'ACESSO A TELA 5031',
    ...[5031, 5032, 5033, 5034].map(id => `RESPONDER QUESTÃO ${id}`),
    'FINALIZA QUESTIONÁRIO 503',
  ]);
});

test('an answer that was not sent is asked about before an arrow or the way back drops it', async ({
  page,
  server,
}) => {
  await abrir(page, 504);
  await questao(page, 2).click();
  const proxima = page.getByRole('button', {name: 'Próxima questão'});
  const aviso = (ordem: number) =>
    page.getByText(
      `Você alterou sua resposta da questão ${ordem} e não clicou no botão responder. Deseja responder e alterar?`,
    );

  await page.getByRole('radio').nth(1).click();
  await proxima.click();
  await expect(aviso(2)).toBeVisible();
  // 'Não' drops the choice and still carries out the arrow's move, so question 3 appears and
  // nothing was sent.
  await page.getByRole('button', {name: 'Não'}).click();
  await titulo(page, 3);
  expect(await respostas(server)).toEqual([]);

  await page.getByRole('button', {name: 'Questão anterior'}).click();
  await titulo(page, 2);
  // The choice that was given up is gone, and the option from before is checked again.
  await expect(page.getByRole('radio').first()).toBeChecked();
  await page.getByRole('radio').nth(2).click();
  await proxima.click();
  // 'Confirmar' sends the choice first and then moves on. The third option of question 5042
  // arrives as 50423.
  await page.getByRole('button', {name: 'Confirmar'}).click();
  await titulo(page, 3);
  expect(await respostas(server)).toMatchObject([{idQuestao: 5042, idAlternativa: 50423}]);

  await proxima.click();
  await titulo(page, 4);
  const redacao = page.getByRole('textbox', {name: 'Sua resposta'});
  await redacao.fill('Porque sim');
  // The answer is going to fail, but is held first, so that the back key can be pressed while it
  // is under way. The student must stay on the question until the outcome is known.
  await server.control.fault('responderQuestao', {status: 500, hold: true});
  await responder(page);
  await expect(page.getByRole('button', {name: 'Responder'})).toHaveAttribute('aria-busy', 'true');
  await phoneBack(page);
  await server.control.release();
  await expect(page.getByText('Não foi possível enviar sua resposta')).toBeVisible();
  await page.getByRole('button', {name: 'OK'}).click();
  await expect(redacao).toHaveValue('Porque sim');

  await page.getByRole('button', {name: 'Voltar'}).click();
  await expect(aviso(4)).toBeVisible();
  await page.getByRole('button', {name: 'Confirmar'}).click();
  await expect(page.getByRole('button', {name: 'Questão 4, Respondida'})).toBeVisible();
  // One answer to question 5042 and two to 5044, of which the first failed. Double taps have added
  // none.
  expect(await respostas(server)).toHaveLength(3);
  expect(await server.control.received('logAcessoQuestao')).toHaveLength(1);
  // An arrow is logged before the dialog it opens is answered, so the second 'AVANÇAR 5042'
  // precedes the answer. Question 5044 was sent twice but is logged once, because the failed try
  // leaves no event.
  expect(await eventos(server)).toEqual([
    'ACESSO A TELA 504',
    'ACESSO A TELA 5042',
    'AVANÇAR 5042',
    'RETROCEDER 5043',
    'AVANÇAR 5042',
    'RESPONDER QUESTÃO 5042',
    'AVANÇAR 5043',
    'RESPONDER QUESTÃO 5044',
  ]);
});

test('from an only question the arrows lead nowhere, and its text is asked about at the way back', async ({
  page,
  server,
}) => {
  await server.control.set('123456-7', 'questoes', [
    {idQuestionario: 504, idQuestao: 7, ordem: 1, tipo: 'D'},
  ]);
  await abrir(page, 504);
  await questao(page, 1).click();
  const redacao = page.getByRole('textbox', {name: 'Sua resposta'});
  await redacao.fill('Porque sim');
  await page.getByRole('button', {name: 'Próxima questão'}).click();
  // The event shows that the tap on the arrow has been handled. Without this wait, the checks
  // after it could pass before the arrow had any effect.
  await expect.poll(() => eventos(server)).toContain('AVANÇAR 7');
  await phoneBack(page);
  await expect(page.getByText(/^Você alterou sua resposta da questão 1 /)).toBeVisible();
  await expect(redacao).toHaveValue('Porque sim');
});

test('each typed text is kept until it is sent or given up, whatever the student does meanwhile', async ({
  page,
  server,
}) => {
  const abrirQuestao = async (idQuestionario: number, ordem: number) => {
    await abrir(page, idQuestionario);
    await questao(page, ordem).click();
  };
  const redacao = page.getByRole('textbox', {name: 'Sua resposta'});
  const link = page.getByRole('textbox', {name: 'Link'});
  // Searches the whole localStorage as one JSON text, so the test doesn't depend on the keys under
  // which drafts are kept.
  const guardado = (texto: string) =>
    expect.poll(() => page.evaluate(() => JSON.stringify({...localStorage}))).toContain(texto);
  await page.clock.install();
  await abrirQuestao(504, 4);
  await expect(redacao).toBeEditable();
  // Android pauses timers while the app is in the background.
  await page.clock.pauseAt(Date.now() + 10_000);
  await redacao.fill('Três páginas');
  await page.evaluate(() => globalThis.norvelPort?.foreground?.(false));
  await guardado('Três páginas');
  await page.clock.resume();

  await abrirQuestao(503, 3);
  await link.fill('https://videos.example/2');
  await guardado('videos.example/2');
  await abrir(page, 504);
  await expect(questao(page, 4)).toBeVisible();
  // Leaving the question while it is still loading must not delete its draft.
  await server.control.fault('getQuestionario', {hold: true});
  await questao(page, 4).click();
  await expect(redacao).not.toBeEditable();
  await page.getByRole('button', {name: 'Voltar'}).click();
  await server.control.release();

  await questao(page, 4).click();
  await expect(redacao).toHaveValue('Três páginas');
  // This time the question has loaded and the draft is asked about. 'Não' gives it up, and it must
  // not come back when the question is opened again.
  await page.getByRole('button', {name: 'Voltar'}).click();
  await page.getByRole('button', {name: 'Não'}).click();
  await questao(page, 4).click();
  // While the question loads, the field could be empty for that reason alone, so the test waits
  // until it can be edited before it expects no text.
  await expect(redacao).toBeEditable();
  await expect(redacao).toHaveValue('');

  await abrirQuestao(503, 3);
  // The draft of another questionnaire has survived the deletion above, so drafts are kept apart
  // by question.
  await expect(link).toHaveValue('https://videos.example/2');
  await responder(page);
  // The answer to question 3 leads back to question 1, which has no answer yet, and not on to
  // question 4.
  await titulo(page, 1);
  expect(await respostas(server)).toMatchObject([{idQuestao: 5033, resposta: 'https://videos.example/2'}]);
});

test('a silent answer holds its question for 20 seconds, and is told as lost wherever the student is by then', async ({
  page,
  server,
}) => {
  await page.clock.install();
  await abrir(page, 504);
  await questao(page, 4).click();
  const redacao = page.getByRole('textbox', {name: 'Sua resposta'});
  await redacao.fill('Três páginas');
  await server.control.fault('responderQuestao', {end: 'never'});
  await page.getByRole('button', {name: 'Responder'}).click();
  // The request has to be with the server before the back key is tried, or the test would not
  // cover an answer that is under way.
  await expect.poll(() => respostas(server)).toHaveLength(1);
  // While the answer is held, the back key does nothing. After `outlastHold` the same key leaves
  // the question, although no reply has come.
  await phoneBack(page);
  await titulo(page, 4);
  await outlastHold(page);
  await phoneBack(page);

  await questao(page, 3).click();
  await page.getByRole('radio').first().click();
  // By now the app has given up the silent answer. Question 3 is on screen, so the message has to
  // say that it is about question 4.
  await page.clock.fastForward(80_000);
  await expect(page.getByText('Questão 4: Não foi possível enviar sua resposta')).toBeVisible();
  await page.getByRole('button', {name: 'OK'}).click();
  await expect(page.getByRole('radio').first()).toBeChecked();
  await responder(page);
  await titulo(page, 4);
  // The lost answer was not thrown away: its text is back in the field when the student returns to
  // question 4.
  await expect(redacao).toHaveValue('Três páginas');
});

/**
 * Brings the page to the point where 'Responder' has been tapped while the upload is still held.
 * The caller decides what happens next and has to call `release` itself.
 */
async function responderDuranteUpload(page: Page, server: LocalServer) {
  await abrir(page, 503);
  await questao(page, 4).click();
  await server.control.fault('responderQuestaoAnexo', {hold: true});
  const escolha = page.waitForEvent('filechooser');
  await page.getByText('PROCURAR').click();
  await (
    await escolha
  ).setFiles({name: 'lista.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF')});
  await expect(page.getByText(/^Carregando arquivo… \d+%$/)).toBeVisible();
  const botao = page.getByRole('button', {name: 'Responder'});
  await botao.click();
  await expect(botao).toHaveAttribute('aria-busy', 'true');
  return botao;
}

test('a file that the student gives up during its upload answers no question', async ({page, server}) => {
  await responderDuranteUpload(page, server);
  await page.getByRole('button', {name: 'Próxima questão'}).click();
  await page.getByRole('button', {name: 'Não'}).click();
  // The arrow goes round: after question 4, the last one, comes question 1.
  await titulo(page, 1);
  // The upload ends after the student has given the file up, and its late success must not send
  // the waiting answer.
  await server.control.release();
  await page.getByRole('radio').first().click();
  await responder(page);
  await titulo(page, 2);
  // `toMatchObject` also compares the length of a list, so this is the one answer sent; an answer
  // to 5034 would fail the test.
  expect(await respostas(server)).toMatchObject([{idQuestao: 5031, anexo: null}]);
});

test('"Responder" waits for the file that is on its way, and then for the next question', async ({
  page,
  server,
}) => {
  const botao = await responderDuranteUpload(page, server);
  expect(await respostas(server)).toEqual([]);
  // Delays the reading of the questions that follows the answer. That leaves a moment in which the
  // answer is sent and question 4 is still shown.
  await server.control.fault('listarQuestoes', {delay: 1000});
  await server.control.release();
  // The button goes as soon as the answer is through, while the title is still that of question 4.
  // It cannot be tapped a second time before question 1 arrives.
  await expect(botao).toHaveCount(0);
  await titulo(page, 4);
  await titulo(page, 1);
  expect(await respostas(server)).toMatchObject([{idQuestao: 5034, anexo: {nome: 'lista.pdf'}}]);
});

test('a questionnaire that has not begun, and one that is over', async ({page}) => {
  await abrir(page, 505);
  await expect(
    page.getByText(/^Questionário disponível no período de .+ à .+ \(Horário de Brasília\)$/),
  ).toBeVisible();
  await expect(page.getByText('LEGENDAS')).toHaveCount(0);

  await abrir(page, 501);
  await page.getByRole('button', {name: 'Questão 2, Obj. Incorreta'}).click();
  await expect(page.getByText('RETORNO DO PROFESSOR')).toBeVisible();
  const alternativas = page.getByRole('radio');
  // In a questionnaire that is over, the student's own choice stays visible, but options can't be
  // changed and nothing can be sent.
  await expect(alternativas.first()).toBeChecked();
  await expect(alternativas.nth(2)).toBeDisabled();
  await expect(page.getByRole('button', {name: 'Responder'})).toHaveCount(0);

  const proxima = page.getByRole('button', {name: 'Próxima questão'});
  await proxima.click();
  await expect(page.getByText('Essa questão foi anulada, portanto não é possível respondê-la')).toBeVisible();
  await proxima.click();
  await page.getByRole('button', {name: 'Baixar lista_1 corrigida.docx'}).click();
  // Joining the paths gives one string to match; with no files yet it is empty, and the poll goes
  // on. The file is stored under a number, not under the name on the button.
  await expect
    .poll(() => page.evaluate(() => Object.keys(globalThis.norvelPort?.files ?? {}).join()))
    .toMatch(/\/Download\/\d+\.docx$/);
  // The third step forward from question 2 passes 3 and 4 and comes out at question 1.
  await proxima.click();
  await titulo(page, 1);
});

test('questions that do not load leave nothing to finish, until they are there', async ({page, server}) => {
  await server.control.fault('listarQuestoes', {status: 500});
  await abrir(page, 503);
  await expect(page.getByText('Não foi possível listar as questões')).toBeVisible();
  // A failed read must not look like an empty questionnaire, as a count of zero would.
  await expect(page.getByText('0 QUESTÃO')).toHaveCount(0);
  await expect(page.getByRole('button', {name: 'Finalizar'})).toHaveCount(0);
  // Dragging the page down loads it again. The fault has been used up by then, so the four
  // questions arrive.
  await drag(page, [200, 300], [0, 400]);
  await expect(page.getByText('4 QUESTÕES')).toBeVisible();
});

test('a finished questionnaire is answered again, also when the answer to that gets lost', async ({
  page,
  server,
}) => {
  await abrir(page, 502);
  await expect(page.getByRole('button', {name: 'Questão 1, Respondida'})).toBeVisible();
  await page.getByRole('button', {name: 'Tentar novamente'}).click();
  // With 'lost' the server does the work but its reply doesn't arrive. The app still has to find
  // out that the new attempt exists and tell the student so.
  await server.control.fault('postNovaTentativa', {end: 'lost'});
  await page.getByRole('button', {name: 'Confirmar'}).click();
  await expect(page.getByText('O questionário está pronto para ser respondido novamente')).toBeVisible();
  await page.getByRole('button', {name: 'OK'}).click();
  await expect(page.getByRole('button', {name: 'Questão 1, Não Respondida'})).toBeVisible();
});

test('an answer that was refused with status 200 keeps its text, and none outlives a new attempt', async ({
  page,
  server,
}) => {
  const aluno = '123456-7';
  const vazia = {idQuestionario: 502, idQuestao: 7, ordem: 1, tipo: 'D'};
  await server.control.set(aluno, 'questoes', [vazia]);
  const questionarios = await server.control.get<Questionario[]>(aluno, 'questionarios');
  // Opens questionnaire 502 again in the stored data and leaves the others as they are; while it
  // counts as finished, its question could not be answered.
  const abertos = questionarios.map(um => (um.idQuestionario === 502 ? {...um, finalizado: false} : um));
  await server.control.set(aluno, 'questionarios', abertos);
  await abrir(page, 502);
  await questao(page, 1).click();
  const redacao = page.getByRole('textbox', {name: 'Sua resposta'});
  await redacao.fill('Porque sim');
  await server.control.fault('responderQuestao', {status: 200, body: {erro: true}});
  await responder(page);
  await expect(page.getByText('Não foi possível enviar sua resposta')).toBeVisible();
  await page.getByRole('button', {name: 'OK'}).click();
  await expect(redacao).toHaveValue('Porque sim');

  await responder(page);
  await expect(page.getByRole('button', {name: 'Questão 1, Respondida'})).toBeVisible();
  await page.getByRole('button', {name: 'Finalizar'}).click();
  await page.getByRole('button', {name: 'Confirmar'}).click();
  await page.getByRole('button', {name: 'OK'}).click();
  await page.getByRole('button', {name: 'Tentar novamente'}).click();
  await page.getByRole('button', {name: 'Confirmar'}).click();
  await page.getByRole('button', {name: 'OK'}).click();
  // The new attempt must start without the text that was sent in the one before.
  await expect(page.getByRole('button', {name: 'Questão 1, Não Respondida'})).toBeVisible();
});

test('a removed file no longer counts, however soon the student goes back', async ({page, server}) => {
  const anexo = {nome: 'velho.pdf', nomeArquivoHash: 'a1.pdf', tamanho: 1, tipo: 'pdf'};
  await server.control.set('123456-7', 'questoes', [
    {idQuestionario: 504, idQuestao: 7, ordem: 1, tipo: 'A', resposta: {idQuestao: 7, anexo}},
  ]);
  await abrir(page, 504);
  const finalizar = page.getByRole('button', {name: 'Finalizar'});
  await expect(finalizar).toBeVisible();
  await questao(page, 1).click();
  await page.getByRole('button', {name: 'Remover o anexo'}).click();
  await page.getByRole('button', {name: 'Sim'}).click();
  await expect(page.getByText('Removendo arquivo, por favor, aguarde antes de sair.')).toBeVisible();
  await expect(page.getByText('velho.pdf')).toHaveCount(0);
  // Leaves without waiting for the removal to end. The list must already count the question as
  // unanswered and take away 'Finalizar'.
  await page.getByRole('button', {name: 'Voltar'}).click();
  await expect(page.getByRole('button', {name: 'Questão 1, Não Respondida'})).toBeVisible();
  await expect(finalizar).toHaveCount(0);
});

// After an answer the app reads both the questionnaire and its questions. The three cases let one
// or both reads fail; if both fail, the message about the questionnaire is the one expected.
for (const {falham, aviso} of [
  {falham: ['listarQuestoes'], aviso: 'Não foi possível listar as questões'},
  {falham: ['getQuestionario'], aviso: 'Não foi possível carregar o questionário'},
  {falham: ['getQuestionario', 'listarQuestoes'], aviso: 'Não foi possível carregar o questionário'},
])
  test(`an answer counts, on its page and below, also where ${falham.join(' and ')} failed after it`, async ({
    page,
    server,
  }) => {
    await abrir(page, 504);
    await tapTwice(questao(page, 3));
    await titulo(page, 3);
    await page.getByRole('radio').first().click();
    // Set after the question has loaded, so the faults hit the reads that follow the answer and
    // not those that opened the page.
    for (const leitura of falham) await server.control.fault(leitura, {status: 500});
    await responder(page);
    // Looks inside the dialog, because the same message may stand on the page behind it, and two
    // matches would make the check fail.
    await expect(page.getByRole('dialog').getByText(aviso)).toBeVisible();
    await page.getByRole('button', {name: 'OK'}).click();
    await page.getByRole('button', {name: 'Recarregar'}).click();
    await expect(page.getByRole('radio').first()).toBeChecked();
    await expect(page.getByRole('button', {name: 'Recarregar'})).toHaveCount(0);
    await page.getByRole('button', {name: 'Voltar'}).click();
    await expect(page.getByRole('button', {name: 'Questão 3, Respondida'})).toBeVisible();
    // 'Recarregar' repeats the reading, not the answer, so the server has received a single one.
    expect(await respostas(server)).toHaveLength(1);
  });

test('after an answer both are read side by side; one that was closed meanwhile takes no more', async ({
  page,
  server,
}) => {
  await abrir(page, 504);
  await questao(page, 3).click();
  await page.getByRole('radio').first().click();
  await server.control.fault('getQuestionario', {hold: true});
  await responder(page);
  // The second request for the questions arrives while the one for the questionnaire is still
  // held. If the app read them one after the other, it would not come before `release`.
  await expect.poll(() => server.control.received('listarQuestoes')).toHaveLength(2);
  const questionarios = await server.control.get<Questionario[]>('123456-7', 'questionarios');
  // A `dataFinal` of 0 lies in 1970, and without the special date nothing extends it, so the
  // questionnaires are over by the time the held read goes on.
  const encerrados = questionarios.map(um => ({...um, especialDataFinal: null, dataFinal: 0}));
  await server.control.set('123456-7', 'questionarios', encerrados);
  await server.control.release();
  await titulo(page, 4);
  await expect(page.getByText(/^Não há resposta para esta questão\. /)).toBeVisible();
  await page.getByRole('button', {name: 'Voltar'}).click();
  await expect(page.getByRole('button', {name: 'Questão 3, Respondida'})).toBeVisible();
  await expect(page.getByRole('button', {name: 'Finalizar'})).toHaveCount(0);
  // The questions are read at the opening and after the answer, the questionnaire also when the
  // question is opened. Going back to the list reads neither again.
  expect(await server.control.received('listarQuestoes')).toHaveLength(2);
  expect(await server.control.received('getQuestionario')).toHaveLength(3);
});

test('an answer that was saved without a word counts, whatever the student was told', async ({
  page,
  server,
}) => {
  await abrir(page, 504);
  await questao(page, 3).click();
  await page.getByRole('radio').first().click();
  // The server saves the answer, but the reply is lost, also on a repeated try. The app can only
  // report a failure.
  await server.control.fault('responderQuestao', {end: 'lost', times: null});
  await responder(page);
  await expect(page.getByText('Não foi possível enviar sua resposta')).toBeVisible();
  await page.getByRole('button', {name: 'OK'}).click();
  await expect(page.getByRole('radio').first()).toBeChecked();
  await page.getByRole('button', {name: 'Voltar'}).click();
  // 'Não' means that nothing more is sent, but it doesn't undo what the server has. The list
  // therefore shows the question as answered.
  await page.getByRole('button', {name: 'Não'}).click();
  await expect(page.getByRole('button', {name: 'Questão 3, Respondida'})).toBeVisible();
});
