import type {Page} from '@playwright/test';

import {anexar} from '../anexar';
import {content, opened} from '../downloads';
import {atRest, boxOf, eventosDe, expect, readPort, sairEVoltar, tapTwice, test} from '../fixtures';
import {abrirEtapas} from './passos';

const botao = (page: Page, name: string) => page.getByRole('button', {name, exact: true});

const FOTO = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAQAAAC1HAwCAAAAC0lEQVR42mP8/x8AAwMCAO+ip1sAAAAASUVORK5CYII=',
  'base64',
);

test.beforeEach(({server}) =>
  server.control.set('', 'vestibulares', {880201: {flVestibular: '1', flAprovado: '1'}}),
);

test('a bank slip comes as a file, and a page without its number is no slip', async ({page, server}) => {
  await server.control.fault('getFormasPagamento', {status: 500});
  await abrirEtapas(page, server);
  await botao(page, 'Recarregar').click();
  await expect(page.getByText('R$ 59,00')).toBeVisible();
  await page.getByText('Demais parcelas').click();
  await expect(page.getByText('As demais mensalidades são de R$ 199,90')).toBeVisible();
  await botao(page, 'Ok').click();

  await server.control.fault('POST /sistemas-ead/portal/boleto', {
    status: 200,
    body: "<html><input type='hidden' name='outro' value='5'></html>",
    headers: {'Content-Type': 'text/html'},
  });
  await botao(page, 'Boleto').click();
  await expect(page.getByText('Ocorreu um erro ao transferir o boleto')).toBeVisible();

  await tapTwice(botao(page, 'Boleto'));
  await expect(page.getByText('Seu boleto está sendo baixado').last()).toBeVisible();
  await expect.poll(() => opened(page)).toEqual(['pgto-880201.pdf']);
  expect(await content(page, 'pgto-880201.pdf')).toContain('Inscrito 77880201');

  const paginas = await server.control.received('POST /sistemas-ead/portal/boleto');
  expect(paginas.map(({body}) => body)).toEqual(
    Array(2).fill(
      'candidato=880201&concurso=VEST2026&curso=EGRAD_ADM&regiao=3&cpfBoleto=&tipoPagamento=2&formaPagamento=BOLETO&captacao=1&idFormaPagto=10',
    ),
  );
  const formas = await server.control.received('putFormaPagamentoCandidato');
  expect(formas.map(({status, path}) => `${status} ${path.split('/').at(-1)}`)).toEqual(['200 10', '200 10']);
  const eventos = (await readPort(page)).filter(({args}) => args[0] === 'add_payment_info');
  expect(eventos[0].args[1]).toEqual({currency: 'BRL', payment_type: 'Boleto'});
  await expect
    .poll(() => eventosDe(server, 'CaptacaoAcompanhamentoFinalizarMatriculaScreen'))
    .toHaveLength(2);
});

test('nobody is kept from paying by a service that only notes how', async ({page, server}) => {
  await page.clock.install();
  await abrirEtapas(page, server);
  await server.control.fault('putFormaPagamentoCandidato', {hold: true});
  await botao(page, 'Boleto').click();
  await expect.poll(() => server.control.received('putFormaPagamentoCandidato')).toHaveLength(1);
  await page.clock.runFor(10_000);
  await expect.poll(() => opened(page)).toEqual(['pgto-880201.pdf']);
  await server.control.release();
});

test('a payment by card shows once its page is closed', async ({page, server}) => {
  // The press on "Cartão" must ask for the token again.
  await server.control.fault('postGerarToken', {status: 500});
  await abrirEtapas(page, server);
  await tapTwice(botao(page, 'Cartão'));
  const paginas = () => server.control.received('POST /sistemas-ead/portal/boleto/boleto.php');
  await expect.poll(paginas).toHaveLength(1);
  // A second payment page would replace the one that is being filled in.
  await botao(page, 'Cartão').dispatchEvent('click');
  const pagina = page.frameLocator('iframe');
  // Also waits until the sheet stands still, which a click in a frame doesn't do.
  const {y, height} = await boxOf(page.locator('iframe'));
  // On a phone a page that is higher than its sheet doesn't scroll to its end.
  expect(y + height).toBeLessThanOrEqual(page.viewportSize()!.height);
  await pagina.getByLabel('Número do cartão').fill('4111 1111 1111 1111');
  await pagina.getByRole('button', {name: 'Pagar'}).click();
  await expect(pagina.getByText('Pagamento aprovado')).toBeVisible();
  await botao(page, 'Dispensar').click({position: {x: 200, y: 20}});
  await expect(page.getByText('Etapa concluída.')).toBeVisible();
  await expect(page.getByText(/^Parabéns! Você receberá os dados de acesso/)).toBeVisible();
  expect(await paginas()).toHaveLength(1);
  expect(await server.control.received('putFormaPagamentoCandidato')).toHaveLength(1);
});

test('whoever has paid at the bank comes back to a step that is done, and then to her R.A.', async ({
  page,
  server,
}) => {
  await abrirEtapas(page, server);
  await expect(botao(page, 'Cartão')).toBeEnabled();
  await server.control.change('', 'mensalidadesPagas', {880201: {}});
  await server.control.fault('POST /sistemas-ead/portal/boleto', {hold: true});
  await botao(page, 'Cartão').click();
  await sairEVoltar(page);
  await expect(page.getByText('Etapa concluída.')).toBeVisible();
  await expect(botao(page, 'Cartão')).toHaveCount(0);
  await server.control.release();
  await page.waitForTimeout(2500);
  await expect(page.locator('iframe')).toHaveCount(0);

  await server.control.change('', 'novosAlunos', {880201: {nrAluno: '143456-4'}});
  await sairEVoltar(page);
  await expect(page.getByText('Seu R.A: 143456-4')).toBeVisible();
});

test('a first fee that may be paid is paid again only when the applicant says so', async ({page, server}) => {
  const paginas = () => server.control.received('POST /sistemas-ead/portal/boleto/boleto.php');
  const pergunta = page.getByText('Talvez você já tenha feito este pagamento.', {exact: false});
  await server.control.fault('getDadosMensalidade', {status: 200, body: {numRows: 0}, times: null});
  await abrirEtapas(page, server);
  await botao(page, 'Cartão').click();
  const pagina = page.frameLocator('iframe');
  await atRest(page.locator('iframe'));
  await pagina.getByLabel('Número do cartão').fill('4111 1111 1111 1111');
  await pagina.getByRole('button', {name: 'Pagar'}).click();
  await expect(pagina.getByText('Pagamento aprovado')).toBeVisible();

  await abrirEtapas(page, server);
  for (const forma of ['Cartão', 'Boleto']) {
    await botao(page, forma).click();
    await expect(pergunta).toBeVisible();
    await botao(page, 'Não').click();
  }
  expect(await paginas()).toHaveLength(1);
  await botao(page, 'Cartão').click();
  await botao(page, 'Sim').click();
  await expect.poll(paginas).toHaveLength(2);
});

test('a card page closed without a payment leaves no doubt', async ({page, server}) => {
  await abrirEtapas(page, server);
  await botao(page, 'Cartão').click();
  await expect(page.frameLocator('iframe').getByLabel('Número do cartão')).toBeVisible();
  const guardado = () => page.evaluate(() => JSON.stringify({...localStorage}));
  expect(await guardado()).toContain('inscricao 880201');
  await botao(page, 'Dispensar').click({position: {x: 200, y: 20}});
  // At once, while the app still asks whether the fee is paid.
  await botao(page, 'Boleto').click();
  await expect.poll(() => opened(page)).toEqual(['pgto-880201.pdf']);
  expect(await guardado()).not.toContain('inscricao 880201');

  // After five minutes a payment that the university doesn't know counts as never made.
  await botao(page, 'Cartão').click();
  await expect.poll(guardado).toContain('inscricao 880201');
  await page.clock.setFixedTime(Date.now() + 6 * 60_000);
  await abrirEtapas(page, server);
  await botao(page, 'Boleto').click();
  await expect.poll(guardado).not.toContain('inscricao 880201');
  await expect.poll(() => opened(page)).toEqual(['pgto-880201.pdf']);
});

test('a selfie stands for the first fee', async ({page, server}) => {
  const {control} = server;
  await control.set('', 'campanhas', [{dsCampanha: 'TROTE_DO_BEM'}]);
  await control.fault('getCampanhasAtivas', {hold: true});
  await abrirEtapas(page, server);
  // The campaigns, which are still loading, may make the fee free.
  await expect(page.getByText('R$ 59,00')).toBeVisible();
  await expect(botao(page, 'Boleto')).toBeDisabled();
  await expect(botao(page, 'Cartão')).toBeDisabled();
  await control.release();
  await expect(page.getByText('Campanha 1º mensalidade GRATUITA')).toBeVisible();
  await anexar(page, 'Tirar selfie', 'um.png', 'image/png', FOTO);
  await page.getByLabel('Descartar a selfie').click();
  await anexar(page, 'Tirar selfie', 'outra.png', 'image/png', FOTO);
  await botao(page, 'Enviar').click();
  await expect(page.getByText('Deseja enviar a selfie?')).toBeVisible();
  await control.fault('getDadosCampanhaTroteDoBem', {status: 200, body: {numRows: 0}, times: null});
  await botao(page, 'OK').click();
  await expect(page.getByText('Documentos enviados com sucesso! Aguarde a análise.')).toBeVisible();
  await botao(page, 'OK').click();
  await expect(page.getByText('Análise de comprovante da campanha realizada.')).toBeVisible();
  expect(await control.get('', 'envios')).toEqual([
    [
      ['Token', '5e1f1e00000000000000000000000003'],
      ['candidato', '880201'],
      ['concurso', 'VEST2026'],
      ['descricao', 'campanha trote do bem'],
      ['fileUpload[]', expect.stringMatching(/^selfie_candidato_880201 \(image\/jpeg, \d{3,} bytes\)$/)],
    ],
  ]);

  await control.change('', 'selfies', {880201: {stAnalise: 'INDEFERIDO'}});
  await control.clearFaults();
  await sairEVoltar(page);
  await expect(page.getByText('Sua selfie foi indeferida, por favor, tente novamente.')).toBeVisible();
  await control.change('', 'selfies', {880201: {stAnalise: 'DEFERIDO'}});
  await control.set('', 'campanhas', []);
  await abrirEtapas(page, server);
  await expect(page.getByText('Etapa concluída.')).toBeVisible();
});

test('a selfie needs the camera, and a course without a region of its own is paid as any other', async ({
  page,
  server,
}) => {
  await server.control.set('', 'campanhas', [{dsCampanha: 'TROTE_DO_BEM'}]);
  await abrirEtapas(page, server);
  // The login screen below asks for all permissions when it opens.
  await expect.poll(async () => (await readPort(page)).some(({port}) => port === 'permissions')).toBe(true);
  await page.evaluate(() => {
    globalThis.norvelPort!.values!.permissions = {'android.permission.CAMERA': 'never_ask_again'};
  });
  await botao(page, 'Tirar selfie').click();
  await botao(page, 'OK').click();
  await expect(page.getByText('Você não tem permissão de câmera.')).toBeVisible();

  // The campaign doesn't apply to courses without an entrance exam.
  await abrirEtapas(page, server, 2);
  await botao(page, 'Boleto').click();
  await expect.poll(() => opened(page)).toEqual(['pgto-880203.pdf']);
  const [{body}] = await server.control.received('POST /sistemas-ead/portal/boleto');
  expect(body).toContain('&regiao=2&');
});
