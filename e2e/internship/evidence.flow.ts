/*
 * Tests of the evidence a student sends for an internship: a photo, a link to a video or a PDF.
 * Each one opens the evidence menu with `abrir`, sends something through its form, closes the
 * notice with "Ok" and then checks the list, the files the app opened or the records on the local
 * server. Faults make single requests fail or wait, to show that a form can be used again and that
 * a result still reaches someone who has moved on. Tests that depend on the time since a save
 * install the page's clock before opening the menu.
 */
import type {Page} from '@playwright/test';

import type {EvidenciaEstagio} from '../../App/api/main/ambiente/estagioTypes';
import {noticePicture} from '../../local-server/pictures';
import {anexar} from '../anexar';
import {opened} from '../downloads';
import {expect, outlastHold, readPort, tapTwice, test} from '../fixtures';
import {lerAviso} from '../lerAviso';
import {abrirEntrada, ALUNA, CONTRATO} from './passos';

test.use({login: {username: ALUNA, password: 'norvel123'}});

/**
 * `exact` applies to strings and is ignored for patterns, so "Enviar" doesn't also match "Enviar
 * imagem", while the patterns may still match part of a name.
 */
const botao = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: true});
const abrir = (page: Page) => abrirEntrada(page, /ESTÁGIO SUPERVISIONADO II/, /Evidências de Estágio/);

const botaoVoltar = (page: Page) => page.getByText('Voltar');

test('a photo is sent, listed and downloaded again', async ({page, server}) => {
  await abrir(page);
  await botao(page, /Enviar imagem/).click();
  // Denies the camera in the running page, after the form is already open, so the app has to check
  // the permission at the press. Choosing a stored photo must still work afterwards.
  await page.evaluate(() => {
    globalThis.norvelPort!.values!.permissions = {'android.permission.CAMERA': 'denied'};
  });
  await botao(page, 'Tirar uma foto').click();
  await expect(page.getByText(/^Você não tem permissão de câmera/)).toBeVisible();
  await botao(page, 'Ok').click();
  // Waits for the preview, so that the next step doesn't run before the photo is in the form. It
  // is used twice to show that a removed photo can be chosen again.
  const foto = async () => {
    await anexar(page, 'Escolher uma foto', 'aula.png', 'image/png', noticePicture('aula'));
    await expect(page.getByRole('img', {name: 'Foto escolhida'})).toBeVisible();
  };
  await foto();
  await botao(page, 'remover').click();
  await foto();
  await page.getByLabel('Observações').fill('Aula de hoje');
  // "Aula de hoje" has 12 characters, spaces included.
  await expect(page.getByText('12/500')).toBeVisible();
  // The reply has status 200 but a sentence for a body, so the status alone must not count as
  // success. The fault hits one reply, and the second "Enviar" goes through with the same photo
  // and comment.
  await server.control.fault('getConteudoUrl', {status: 200, body: 'Arquivo não encontrado'});
  await botao(page, 'Enviar').click();
  await expect(page.getByText('Por favor, selecione o arquivo e tente novamente.')).toBeVisible();
  await botao(page, 'Ok').click();
  await botao(page, 'Enviar').click();
  await expect(page.getByText('Evidência foi enviada com sucesso!.')).toBeVisible();
  await botao(page, 'Ok').click();

  await botao(page, /Minhas evidências/).click();
  await botao(page, /Imagem.*Aula de hoje/).click();
  await expect(page.getByRole('img', {name: 'Imagem enviada'})).toBeVisible();
  await botao(page, 'Baixar imagem').click();
  await expect.poll(() => opened(page)).toEqual(['evidencia.jpg']);
  await expect(page.getByText('Falha ao baixar.')).toHaveCount(0);
  const [evidencia, ...outras] = await server.control.get<EvidenciaEstagio[]>(ALUNA, 'evidencias');
  expect(outras).toEqual([]);
  expect(evidencia).toMatchObject({
    nrContrato: CONTRATO,
    cdUsuario: ALUNA,
    dsTipoEvidencia: 'Imagem',
    dsComentario: 'Aula de hoje',
  });
  // The photo was handed over as image/png but is served as JPEG, in line with the .jpg name under
  // which it was opened.
  expect((await page.request.get(evidencia.dsLink)).headers()['content-type']).toBe('image/jpeg');
});

test('a video is a link that opens outside the app; whoever goes back meanwhile hears that it was sent', async ({
  page,
  server,
}) => {
  await page.clock.install();
  await abrir(page);
  await botao(page, /Enviar vídeo/).click();
  await botao(page, 'Enviar').click();
  await lerAviso(page, 'OCORREU UM ERRO AO ENVIAR A EVIDÊNCIA.', 'Por favor, informe o link da evidência');
  // The link points at the local server, so the test needs no outside site.
  const video = `${server.url}/site/video`;
  await page.getByLabel('Link para o vídeo').fill(video);
  await server.control.fault('postEvidencia', {hold: true});
  // One request must come out of the two taps. It is held there so that she can leave the form
  // while it is pending.
  await tapTwice(botao(page, 'Enviar'));
  await expect.poll(() => server.control.received('postEvidencia')).toHaveLength(1);
  await outlastHold(page);
  await page.goBack();
  // Another form is open when the answer comes. The notice has to appear over it, and closing the
  // notice must leave that form in place.
  await botao(page, /Enviar documento PDF/).click();
  await server.control.release();
  await expect(page.getByText('Evidência foi enviada com sucesso!.')).toBeVisible();
  await botao(page, 'Ok').click();
  await expect(botao(page, 'Inserir arquivo (.pdf)')).toBeVisible();
  expect(await server.control.get(ALUNA, 'evidencias')).toMatchObject([{dsLink: video}]);

  await botaoVoltar(page).click();
  await botao(page, /Minhas evidências/).click();
  await botao(page, /Vídeo/).click();
  await botao(page, 'Abrir link').click();
  // The link leaves through the port, so it is looked for in the port's log; `opened` stays empty
  // because nothing is downloaded.
  await expect.poll(async () => JSON.stringify(await readPort(page))).toContain(video);
  await expect(page.getByText('Falha ao baixar.')).toHaveCount(0);
  expect(await opened(page)).toEqual([]);
});

test('the list that is read once more, unseen, after a save tells of no failure then', async ({
  page,
  server,
}) => {
  await page.clock.install();
  await abrir(page);
  await botao(page, /Enviar vídeo/).click();
  // A link without a protocol is accepted too.
  await page.getByLabel('Link para o vídeo').fill('videos.example.com/aula');
  await botao(page, 'Enviar').click();
  await expect(page.getByText('Evidência foi enviada com sucesso!.')).toBeVisible();
  await botao(page, 'Ok').click();
  // A list that opens within two seconds after a save loads twice.
  await page.clock.setSystemTime(Date.now() - 5000);
  // With the page's clock put back, the list opens within those two seconds even if the steps
  // above took a little longer.
  await botao(page, /Minhas evidências/).click();
  await expect(botao(page, /Vídeo/)).toBeVisible();
  // Set after the first load has filled the list, so it is the second, unseen load that fails.
  await server.control.fault('getEvidencias', {status: 500});
  const lidas = (await server.control.received('getEvidencias')).length;
  // Lets the timers of ten seconds fire, among them the repeated load; the count must rise by one.
  // The two further seconds give an error notice time to appear, if there were one.
  await page.clock.runFor(10_000);
  await expect.poll(() => server.control.received('getEvidencias')).toHaveLength(lidas + 1);
  await page.clock.runFor(2000);
  await expect(botao(page, /Vídeo/)).toBeVisible();
  await expect(page.getByText('Erro ao buscar as evidências, por favor, tente novamente!')).toHaveCount(0);
});

test('a PDF of 10 MB is too large; a smaller one can be taken back, sent and opened', async ({
  page,
  server,
}) => {
  await page.clock.install();
  await abrir(page);
  await botao(page, /Enviar documento PDF/).click();
  // The buffer is filled by repeating the text, so a file of any size begins like a PDF.
  const pdf = (bytes: number) =>
    anexar(
      page,
      'Inserir arquivo (.pdf)',
      'Relatório.de.Estágio.pdf',
      'application/pdf',
      Buffer.alloc(bytes, '%PDF-1.4 '),
    );
  // Exactly 10 × 1024 × 1024 bytes, so a file that just reaches the limit is already refused.
  await pdf(10_485_760);
  await expect(
    page.getByText('Ops! O tamanho do arquivo escolhido é maior que o limite suportado.(10 MB)'),
  ).toBeVisible();
  await botao(page, 'Ok').click();
  await pdf(2560);
  // The name is cleaned for sending: accents are dropped and the inner dots become underscores,
  // while the dot of the extension stays.
  await expect(page.getByText('Relatorio_de_Estagio.pdf')).toBeVisible();
  // 2560 / 1024 = 2.5, shown with two decimals.
  await expect(page.getByText('2.50KB')).toBeVisible();

  // The upload fails once; the form must then accept the file again and send it.
  await server.control.fault('postArquivoGeral', {status: 500});
  await botao(page, 'Enviar').click();
  await expect(page.getByText('Por favor, selecione o arquivo e tente novamente.')).toBeVisible();
  await botao(page, 'Ok').click();
  await pdf(2560);
  await expect(page.getByText('2.50KB')).toBeVisible();
  await botao(page, 'Enviar').click();
  await expect(page.getByText('Evidência foi enviada com sucesso!.')).toBeVisible();
  await botao(page, 'Ok').click();

  // A list that opens within two seconds after a save loads twice, and would recover by itself.
  await page.clock.fastForward(2000);
  await server.control.fault('getEvidencias', {status: 500});
  await botao(page, /Minhas evidências/).click();
  await expect(page.getByText('Erro ao buscar as evidências, por favor, tente novamente!')).toBeVisible();
  await botao(page, 'Ok').click();
  // The failure was for one reply, so loading again brings the list with the PDF.
  await botao(page, 'Recarregar').click();
  await botao(page, /Pdf/).click();
  await botao(page, 'Baixar arquivo (.pdf)').click();
  await expect.poll(() => opened(page)).toEqual(['evidencia.pdf']);
});
