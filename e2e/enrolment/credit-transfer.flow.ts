/*
 * Follows candidates who upload documents during enrolment, either for a credit transfer or as
 * proof of employment in public security. The tests put a candidate's state on the server, open
 * the steps, attach files and send them, then compare what the server stored under envios with
 * what was picked. The rest covers uploads that are refused, held, cut off or never answered,
 * where files must neither get lost nor be sent twice. In these tests candidate 880201 goes with
 * the first enrolment and 880202 with the one opened by passing 1 to abrirEtapas.
 */
import type {Page} from '@playwright/test';

import {anexar} from '../anexar';
import {expect, readPort, sairEVoltar, tapTwice, test} from '../fixtures';
import {portrait} from '../../local-server/pictures';
import type {LocalServer} from '../../local-server/start';
import {abrirEtapas, buscarCpf, MARIA} from './passos';

/**
 * Exact names matter here, since Enviar or OK could otherwise match a longer label.
 */
const botao = (page: Page, name: string) => page.getByRole('button', {name, exact: true});
const pergunta = (page: Page) => page.getByText('Deseja solicitar aproveitamento?');
const EM_ANALISE =
  'Sua solicitação está em análise. Em breve estaremos exibindo aqui o status de sua solicitação.';

/**
 * Adds one file through the dialog. The file button stays disabled until a document type is
 * chosen, so the order of these steps is fixed. The length of conteudo matters to callers that
 * compare sizes: notas arrives as 5 bytes.
 */
async function adicionar(page: Page, tipo: string, arquivo: string, conteudo: string) {
  await botao(page, 'Selecionar arquivo').click();
  await expect(botao(page, 'Adicionar arquivo')).toBeDisabled();
  await botao(page, 'Tipo de documento').click();
  // The same words may already stand on the page for a file added before, so the last match is
  // taken.
  await page.getByText(tipo, {exact: true}).last().click();
  await anexar(page, 'Adicionar arquivo', arquivo, 'application/pdf', Buffer.from(conteudo));
  await expect(page.getByText(`Arquivo selecionado: ${arquivo}`)).toBeVisible();
  await tapTwice(botao(page, 'Concluir'));
  // The dialog must be gone before the next call can use the page behind it.
  await expect(page.getByText('Qual o tipo de documento a ser enviado?')).toBeHidden();
}

/**
 * Sends the form and confirms the question, but does not wait for the outcome, because callers go
 * on to expect success, failure or a held answer.
 */
async function enviar(page: Page) {
  await botao(page, 'Enviar').click();
  await expect(page.getByText('Deseja enviar os documentos para análise?')).toBeVisible();
  await botao(page, 'OK').click();
}

async function semCredencial({control}: LocalServer, alvo: string) {
  const pedidos = await control.received(alvo);
  // Without this check the next line would pass on an empty list, when no request was made at all.
  expect(pedidos.length).toBeGreaterThan(0);
  expect(pedidos.filter(({headers}) => headers.authorization)).toEqual([]);
}

test('a credit transfer sent, refused and open again', async ({page, server}) => {
  const {control} = server;
  await control.set('', 'vestibulares', {880201: {flVestibular: '1', flAprovado: '1'}});
  await abrirEtapas(page, server);
  await pergunta(page).click();
  await expect(page.getByText('Não liberado: aguardando análise do aproveitamento')).toBeVisible();
  await expect(botao(page, 'Selecionar arquivo')).toBeDisabled();
  await botao(page, 'Tipo de curso').click();
  await page.getByText('Igual ao que já cursei').click();

  await adicionar(page, 'Histórico Oficial', 'histórico 2024.pdf', 'notas');
  await adicionar(page, 'Ementa', 'ementa.pdf', 'programa');
  // Added only to be removed again. The stored upload further down must not contain it.
  await adicionar(page, 'Declaração', 'engano.pdf', '?');
  await page.getByLabel('Remover o arquivo').last().click();
  await expect(page.getByText('engano.pdf')).toBeHidden();
  // Files and course type are in place, so the missing declaration is what still blocks sending.
  await expect(botao(page, 'Enviar')).toBeDisabled();
  await page.getByText(/^Declaro que estou ciente/).click();

  // Fails one request. The form must survive it with its files, so that the second attempt needs
  // no new picking.
  await control.fault('POST /sistemas-ead/portal/api', {status: 500});
  await enviar(page);
  await expect(botao(page, 'Enviar')).toBeEnabled();
  await expect(page.getByText('histórico 2024.pdf')).toBeVisible();
  await enviar(page);
  await expect(page.getByText('Documentos enviados com sucesso! Aguarde a análise.')).toBeVisible();
  await botao(page, 'OK').click();
  await expect(page.getByText(EM_ANALISE)).toBeVisible();

  // The outer list holds a single upload, so the failed attempt left nothing behind and the double
  // tap on Concluir added no file twice. The document types follow the order of the files: HIST
  // belongs to the first, EMENTA to the second.
  expect(await control.get('', 'envios')).toEqual([
    [
      ['cboTipoDocumento2', '1'],
      ['Token', 'a0000000000000000000000000000001'],
      ['aceite', 'sim'],
      ['candidato', '880201'],
      ['concurso', 'VEST2026'],
      ['emailPolo', 'polo.maringa@exemplo.example'],
      ['idCurso', 'EGRAD_ADM'],
      ['idPolo', 'MGA'],
      ['fileUpload[]', 'histórico 2024.pdf (application/pdf, 5 bytes)'],
      ['fileUpload[]', 'ementa.pdf (application/pdf, 8 bytes)'],
      ['tipoDocumento[]', 'HIST'],
      ['tipoDocumento[]', 'EMENTA'],
    ],
  ]);
  await semCredencial(server, '/sistemas-ead/');
  await semCredencial(server, '/candidato/v1/');

  // The code mixes an already encoded %2F with raw characters. In the link %2F must stay as it is
  // and not become %252F, while the space turns into %20, + into %2B, & into %26 and # into %23.
  // The equals signs remain.
  await control.set('', 'aproveitamentos', {880201: {situacao: 'INDEFERIDO', criptCode: 'Zx%2F1 +&#=='}});
  await abrirEtapas(page, server);
  await expect(page.getByText('Aproveitamento indeferido.')).toBeVisible();
  await expect(
    page.getByText('Você pode solicitar novamente. O curso para o qual está sendo solicitado'),
  ).toBeVisible();
  await expect(botao(page, 'Boleto')).toBeEnabled();
  await botao(page, 'resultado').click();
  await expect(
    page.getByText('Você será redirecionado para uma página externa ao App Norvel.'),
  ).toBeVisible();
  await botao(page, 'OK').click();
  await expect
    .poll(async () => JSON.stringify(await readPort(page)))
    .toContain('REL_APROVEITAMENTO_ESTUDO_ACOMPANHAMENTO_ANALISE.php?cod=Zx%2F1%20%2B%26%23==');
});

test('public security: a proof of employment sent, refused and accepted', async ({page, server}) => {
  const {control} = server;
  await control.set('', 'vestibulares', {880202: {flVestibular: '0', flAprovado: '1'}});
  await abrirEtapas(page, server, 1);
  await anexar(page, 'Selecionar arquivo', 'carteira.png', 'image/png', Buffer.from('frente'));
  // A file without extension or type must be accepted as well. The expectation below leaves its
  // type open and checks only the name and the 5 bytes.
  await anexar(page, 'Selecionar arquivo', 'termo', '', Buffer.from('posse'));
  await expect(page.getByText('Comprovante de Segurança Pública')).toHaveCount(2);
  await enviar(page);
  // Closes the message that follows the upload. The OK of the question was already pressed in
  // enviar.
  await botao(page, 'OK').click();
  await expect(page.getByText(EM_ANALISE)).toBeVisible();
  await expect(page.getByText('Não liberado: aguardando análise do comprovante de vínculo.')).toHaveCount(2);
  expect(await control.get('', 'envios')).toEqual([
    [
      ['cboTipoDocumento2', '1'],
      ['Token', 'c0000000000000000000000000000002'],
      ['aceite', 'sim'],
      ['candidato', '880202'],
      ['concurso', 'VEST2026'],
      ['emailPolo', 'maria.souza@exemplo.example'],
      ['idCurso', 'EGRAD_SEP'],
      ['tipoSeed', 'analiseDeDocumentoSegurancaPublica'],
      ['idPolo', 'CWB'],
      ['fileUpload[]', 'carteira.png (image/png, 6 bytes)'],
      ['fileUpload[]', expect.stringMatching(/^termo \(.*, 5 bytes\)$/)],
      ['tipoDocumento[]', 'COMPROVANTE_PAG'],
      ['tipoDocumento[]', 'COMPROVANTE_PAG'],
    ],
  ]);

  await control.change('', 'comprovantes', {880202: {stAnalise: 'INDEFERIDO'}});
  await abrirEtapas(page, server, 1);
  await expect(page.getByText('Comprovante indeferido.')).toBeVisible();
  await control.change('', 'comprovantes', {880202: {stAnalise: 'DEFERIDO'}});
  await abrirEtapas(page, server, 1);
  // Once the proof is accepted, the question about a credit transfer appears and opens its form.
  await pergunta(page).click();
  await expect(botao(page, 'Tipo de curso')).toBeVisible();
  await expect(pergunta(page)).toHaveCount(1);
});

test('nobody leaves an upload before its end, and a refusal that comes as an accepted one leaves the form open', async ({
  page,
  server,
}) => {
  const inscricao = page.getByRole('button', {name: /SEGURANÇA PÚBLICA/});
  await server.control.set('', 'vestibulares', {880202: {flVestibular: '0', flAprovado: '1'}});
  await buscarCpf(page, MARIA);
  await inscricao.click();
  await anexar(page, 'Selecionar arquivo', 'termo.pdf', 'application/pdf', Buffer.from('posse'));
  // The status says success while the message tells of a refusal, so the app has to look into the
  // body. The hold keeps the upload pending long enough to try leaving.
  await server.control.fault('POST /sistemas-ead/portal/api', {
    hold: true,
    status: 200,
    body: {data: {message: 'O documento enviado está ilegível.'}},
  });
  await enviar(page);
  await expect(botao(page, 'Enviar')).toBeDisabled();
  // Going back during the upload must have no effect: the answer and the picked file are still
  // expected on this page.
  await page.goBack();
  await server.control.release();
  await expect(page.getByText('O documento enviado está ilegível.')).toBeVisible();
  await botao(page, 'OK').click();
  await expect(page.getByText('termo.pdf')).toBeVisible();
  await enviar(page);
  await expect(page.getByText('Documentos enviados com sucesso! Aguarde a análise.')).toBeVisible();
  await botao(page, 'OK').click();
  await expect(page.getByText(EM_ANALISE)).toBeVisible();
});

test('picked files outlast a look at the course, the card page and another upload, until they are sent', async ({
  page,
  server,
}) => {
  const {control} = server;
  // Runs an action and waits until a further request for the monthly fees has reached the server,
  // which shows that the steps were loaded anew. The count is taken before the action, or a quick
  // request would go unnoticed.
  const todasLidas = async (fazer: () => Promise<void>) => {
    const lidas = async () => (await control.received('getDadosMensalidade')).length;
    const antes = await lidas();
    await fazer();
    await expect.poll(lidas).toBeGreaterThan(antes);
  };
  const arquivo = page.getByText('ementa.pdf');
  await control.set('', 'vestibulares', {880201: {flVestibular: '1', flAprovado: '1'}});
  await control.set('', 'aproveitamentos', {880201: {situacao: 'INDEFERIDO'}});
  await abrirEtapas(page, server);
  await botao(page, 'Tipo de curso').click();
  await page.getByText('Igual ao que já cursei').click();
  await adicionar(page, 'Ementa', 'ementa.pdf', 'programa');

  await botao(page, 'Meu curso').click();
  await todasLidas(() => botao(page, 'Fechar').click());
  await expect(arquivo).toBeVisible();
  await botao(page, 'Cartão').click();
  await expect(page.frameLocator('iframe').getByLabel('Número do cartão')).toBeVisible();
  // Set while the card page is open, so the campaign first appears with the reload that closing it
  // causes.
  await control.set('', 'campanhas', [{dsCampanha: 'TROTE_DO_BEM'}]);
  // Clicks near the top edge instead of the centre, which is where a click lands by default.
  await todasLidas(() => botao(page, 'Dispensar').click({position: {x: 200, y: 20}}));
  await expect(arquivo).toBeVisible();
  await anexar(page, 'Tirar selfie', 'selfie.png', 'image/png', portrait('selfie'));
  await expect(page.getByLabel('Sua selfie')).toBeVisible();
  // The transfer form has an Enviar button of its own; the last one belongs to the selfie.
  await botao(page, 'Enviar').last().click();
  await todasLidas(() => botao(page, 'OK').click());
  await botao(page, 'OK').click();
  await expect(page.getByText('Análise de comprovante da campanha realizada.')).toBeVisible();
  await expect(arquivo).toBeVisible();

  await page.getByText(/^Declaro que estou ciente/).click();
  await enviar(page);
  await expect(page.getByText('Documentos enviados com sucesso! Aguarde a análise.')).toBeVisible();
  await todasLidas(() => botao(page, 'OK').click());
  await expect(page.getByText(EM_ANALISE)).toBeVisible();
  // The last load may have begun before the upload. A refusal would then pass for that of an older request.
  await todasLidas(() => sairEVoltar(page));
  await control.set('', 'aproveitamentos', {880201: {situacao: 'INDEFERIDO'}});
  await sairEVoltar(page);
  await expect(page.getByText('Aproveitamento indeferido.')).toBeVisible();
  // The refusal opens the form again, but files that were sent must not come back as picked ones.
  await expect(arquivo).toHaveCount(0);
});

test('an upload on a dead line ends after five minutes, and can be sent again', async ({page, server}) => {
  const {control} = server;
  // Installed before the page opens, so that the app's timers run on the controlled clock.
  await page.clock.install();
  await control.set('', 'vestibulares', {880202: {flVestibular: '0', flAprovado: '1'}});
  await abrirEtapas(page, server, 1);
  await anexar(page, 'Selecionar arquivo', 'termo.pdf', 'application/pdf', Buffer.from('posse'));
  await control.fault('POST /sistemas-ead/portal/api', {end: 'never'});
  await enviar(page);
  // The request must have reached the server before the clock moves, or the time would pass before
  // the upload began.
  await expect.poll(async () => (await control.received('POST /sistemas-ead/portal/api')).length).toBe(1);
  // The five minutes begin anew with the upload's last progress event.
  await page.waitForTimeout(1000);
  // Four minutes are below the limit, so the upload must still count as running.
  await page.clock.runFor(4 * 60_000);
  await expect(botao(page, 'Enviar')).toBeDisabled();
  // In short steps, or the app's questions about what has arrived would time out, too.
  const passar = () => page.clock.runFor(5000).then(() => botao(page, 'Enviar').isEnabled());
  // Each round moves the clock by 5 seconds, so the missing minute takes about twelve rounds.
  await expect.poll(passar).toBe(true);
  await enviar(page);
  await expect(page.getByText('Documentos enviados com sucesso! Aguarde a análise.')).toBeVisible();
  expect(await control.get('', 'envios')).toHaveLength(1);
});

test('an upload whose answer gets lost is not sent again', async ({page, server}) => {
  const {control} = server;
  await control.set('', 'vestibulares', {880202: {flVestibular: '0', flAprovado: '1'}});
  await abrirEtapas(page, server, 1);
  await anexar(page, 'Selecionar arquivo', 'termo.pdf', 'application/pdf', Buffer.from('posse'));
  // The upload is stored but its answer breaks off, so the app cannot tell whether it succeeded.
  await control.fault('POST /sistemas-ead/portal/api', {end: 'half'});
  // One load before the upload, and the two that look for it afterwards.
  await control.fault('getDadosSegurancaPublica', {status: 500, times: 3});
  await enviar(page);
  await expect(page.getByText(/^Não foi possível confirmar se a operação foi concluída/)).toBeVisible();
  await botao(page, 'Recarregar').click();
  await expect(page.getByText(EM_ANALISE)).toBeVisible();
  await expect(page.getByText('Atenção', {exact: true})).toBeHidden();
  // One entry proves that the reload found the stored upload instead of sending it again.
  expect(await control.get('', 'envios')).toHaveLength(1);
});
