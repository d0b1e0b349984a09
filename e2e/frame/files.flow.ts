import type {Page} from '@playwright/test';

import {content, opened} from '../downloads';
import {expect, readPort, test} from '../fixtures';

const tap = (page: Page, name: string) => page.getByRole('button', {name, exact: true}).first().click();

test.describe('downloads', () => {
  test.beforeEach(async ({page}) => {
    await page.goto('/gallery?page=files');
  });

  test('a bank slip that breaks off is told; then it arrives, and a second tap opens it from the phone', async ({
    page,
    server,
  }) => {
    await server.control.fault('GET /files/boletos/boleto.pdf', {end: 'half'});
    // Expected from before the tap on, because toasts disappear by themselves.
    const avisos = [
      'Download iniciado!',
      'Não foi possível efetuar o download.',
      'Não foi possível transferir o arquivo',
    ].map(text => expect(page.getByText(text)).toBeVisible());
    await Promise.all([...avisos, tap(page, 'Boleto')]);
    expect(await opened(page)).toEqual([]);

    await tap(page, 'Boleto');
    await expect(page.getByText('O arquivo foi transferido')).toBeVisible();
    await tap(page, 'Boleto');
    await expect.poll(() => opened(page)).toEqual(['boleto.pdf', 'boleto.pdf']);
    expect(await server.control.received('/files/boletos/')).toHaveLength(2);
  });

  test('two subjects have a file of the same name: each opens its own', async ({page}) => {
    for (const [index, disciplina] of ['calculo', 'historia', 'calculo'].entries()) {
      await tap(page, disciplina === 'calculo' ? 'Aula de Cálculo' : 'Aula de História');
      await expect.poll(() => opened(page)).toHaveLength(index + 1);
      expect(await content(page, 'aula1.mp3')).toContain(`${disciplina}/aula1.mp3`);
    }
  });

  test('a file gets a name that the phone takes; a page in its place opens outside the app', async ({
    page,
  }) => {
    await tap(page, 'Plano de ensino');
    await expect.poll(() => opened(page)).toEqual(['plano_ 1º _semestre_.pdf']);

    await tap(page, 'Página em vez de plano');
    await expect(page.getByText('Falha ao baixar.')).toBeVisible();
    const links = (await readPort(page)).filter(
      ({port, operation}) => port === 'links' && operation === 'open',
    );
    expect(links).toMatchObject([{args: [expect.stringContaining('/planos/plano.html')]}]);
  });

  test('a form that answers a document saves and opens it; a page, an error or nothing is no document', async ({
    page,
    server,
  }) => {
    await tap(page, 'Declaração');
    await expect.poll(() => opened(page)).toEqual(['declaração.pdf']);
    expect(await content(page, 'declaração.pdf')).toMatch(/^%PDF.*formulario/s);
    const [{body}] = await server.control.received('/formulario/pdf');
    expect(body).toBe('nmCurso=Direito+%26+Letras&vAno=2025');

    for (const nome of ['Declaração indisponível', 'Declaração com erro', 'Declaração vazia']) {
      await tap(page, 'Link proibido');
      await expect(page.getByTestId('ultimo')).toHaveText('Falha: sem texto');
      await tap(page, nome);
      await expect(page.getByTestId('ultimo')).toHaveText('Página');
    }
    expect(await opened(page)).toHaveLength(1);
  });
});

test('without the permission nothing is downloaded, and the student reads why', async ({page, server}) => {
  await page.addInitScript(() => {
    const permissions = {'android.permission.WRITE_EXTERNAL_STORAGE': 'denied'} as const;
    globalThis.norvelPort = {values: {permissions, device: {systemVersion: '12'}}};
  });
  await page.goto('/gallery?page=files');
  await tap(page, 'Boleto');
  await expect(page.getByText(/É necessário que o Norvel tenha permissões de armazenamento/)).toBeVisible();
  expect(await server.control.received('/files/boletos/')).toEqual([]);
});

test('the answer to a question asks the next one, and each shows only its own', async ({page}) => {
  await page.goto('/gallery?page=screens');
  const question = page.getByRole('alertdialog');
  await tap(page, 'Remover o anexo');
  await expect(question).toContainText('Tem certeza que deseja remover o anexo?');
  await tap(page, 'Sim');
  await expect(question).toContainText('SUCESSO');
  await expect(question.getByRole('button')).toHaveText(['OK']);
  await tap(page, 'OK');
  await expect(question).toHaveCount(0);

  await tap(page, 'Excluir a participação');
  await expect(question).toContainText('CONFIRMAÇÃO');
  await expect(question.getByRole('button')).toHaveText(['Não', 'Confirmar']);
  await tap(page, 'Confirmar');
  await expect(question).toHaveCount(0);
});

test.describe('signed in', () => {
  test.use({login: {username: '123456-7', password: 'norvel123'}});

  test('a file that is removed halfway stays away when its upload goes on', async ({page, server}) => {
    await page.goto('/gallery?page=attachments');
    const network = await page.context().newCDPSession(page);
    await network.send('Network.emulateNetworkConditions', {
      offline: false,
      latency: 0,
      downloadThroughput: -1,
      uploadThroughput: 1_000_000,
    });
    const chooser = page.waitForEvent('filechooser');
    await tap(page, 'Clique aqui e selecione o arquivo para upload');
    await (
      await chooser
    ).setFiles({
      name: 'Relatório.final.PDF',
      mimeType: 'application/pdf',
      buffer: Buffer.alloc(2_000_000),
    });
    const file = page.getByText('Relatorio_final.PDF');
    await expect(file).toBeVisible();
    const sent = page.getByRole('progressbar').first();
    await expect.poll(async () => Number(await sent.getAttribute('aria-valuenow'))).toBeGreaterThan(10);
    await tap(page, 'Cancelar');
    await expect(file).toHaveCount(0);

    await expect.poll(() => server.control.received('postArquivoGeral')).toMatchObject([{status: 200}]);
    await expect(file).toHaveCount(0);
  });
});
