/*
 * Tests the signature itself and what happens when something goes wrong around it: failing
 * requests, lost receipts, leaving the screen early, a signature made elsewhere and the wait for a
 * guardian. Most flows open the contract list through abrirPelaRegra, prepare faults on the local
 * server, sign and then count the signatures stored there. The rule behind most of them is that a
 * contract is signed once, however unclear the answers are, and that the app opens only when the
 * signature is certain. Faults with times: null last until clearFaults, and held ones until
 * release.
 */
import type {Page} from '@playwright/test';

import {screenAddress} from '../../App/core/navigation/screenAddress';
import type {LocalServer} from '../../local-server/start';
import {content, opened} from '../downloads';
import {expect, outlastHold, phoneBack, sairEVoltar, test} from '../fixtures';
import {perderRecibo} from '../messaging/perderRecibo';
import {abrirContrato, abrirPelaRegra, assinar, botao, depoisDaAssinatura, login, sees} from './passos';

/**
 * The deletion of the first-access rule, spelled as depoisDaAssinatura reports it.
 */
const PRIMEIRO = 'libera PRIMEIRO_ACESSO_ASSINATURA_CONTRATO';

test.describe('an adult', () => {
  const ALUNO = '913456-2';
  // An adult signs in person, so the signatory is the student, and the CPF is sent with its
  // punctuation.
  const assinaturas = {nomeSignatarios: 'ABEL MOREIRA SANTANA', cpfSignatarios: '913.456.201-01'};
  test.use(login(ALUNO));

  // Leaves the signature request open on the server and ends in the contract list. The caller must
  // release it afterwards.
  async function sairDuranteAssinatura(page: Page, server: LocalServer) {
    await page.clock.install();
    await abrirPelaRegra(page, server, ALUNO);
    await abrirContrato(page);
    await server.control.fault('postContratoBryNew', {hold: true});
    await assinar(page);
    // The request must have arrived before going back, and the double tap may have sent only one.
    await expect.poll(() => server.control.received('postContratoBryNew')).toHaveLength(1);
    // While the signature is on its way, the first attempt to go back changes nothing. After
    // outlastHold the same step leads to the list.
    await phoneBack(page);
    await expect(page).toHaveURL(/DetalheDocumentoScreen/);
    await outlastHold(page);
    await phoneBack(page);
    await expect(page).toHaveURL(/ListagemDocumentosScreen/);
  }

  test('reads the contract, signs it, and finds the app open', async ({page, server}) => {
    await abrirPelaRegra(page, server, ALUNO);
    await abrirContrato(page);
    await page.getByText('Visualizar contrato').click();
    await expect.poll(() => opened(page)).toEqual(['contrato.pdf']);
    // The file must start as a PDF and contain the student's name; [^]* also runs across line
    // breaks.
    expect(await content(page, 'contrato.pdf')).toMatch(/^%PDF[^]*ABEL MOREIRA SANTANA/);

    // The terms haven't been accepted yet.
    await expect(botao(page, 'Assinar contrato')).toBeDisabled();
    // The signature succeeds at once but the rule's deletion waits, and until that is done the
    // button must stay busy. Otherwise the student could go on while the rule still locks the app.
    await server.control.fault('deleteRegra', {hold: true});
    await assinar(page);
    await expect(botao(page, 'Assinar contrato')).toHaveAttribute('aria-busy', 'true');
    await server.control.release();
    await sees(page, 'Contrato assinado!', 'Assinatura com validade jurídica');
    expect(await server.control.get(ALUNO, 'assinaturas')).toMatchObject([assinaturas]);
    await expect.poll(() => depoisDaAssinatura(server)).toEqual([PRIMEIRO, 'ACEITOU']);

    await phoneBack(page);
    await expect(page).toHaveURL(/HomeScreen/);
  });

  test('who has signed on the website meanwhile signs nothing here, and goes on', async ({page, server}) => {
    await abrirPelaRegra(page, server, ALUNO);
    await abrirContrato(page);
    const situacoes = () => server.control.received('getStatusDocumentacaoAssinatura');
    // The app must have read the old status before it changes. Otherwise it would see the signed
    // contract on opening, and the check at the moment of signing would go untested.
    await expect.poll(async () => (await situacoes()).map(({status}) => status)).toEqual([200]);
    await server.control.change(ALUNO, 'contrato', {status: 'Assinado'});
    await assinar(page);
    await sees(page, 'Contrato assinado!');
    await expect(botao(page, 'Continuar')).toBeVisible();
    // The app asks for the status again before it signs and finds the contract signed, so it sends
    // no signature of its own.
    expect(await server.control.received('postContratoBryNew')).toEqual([]);
  });

  test('who has to sign anew signs, whatever else the history of the contract tells meanwhile', async ({
    page,
    server,
  }) => {
    // The status says signed, while the list asks for a new signature. The list must win, or the
    // student could never sign the new contract.
    await server.control.change(ALUNO, 'contrato', {status: 'Assinado'});
    await server.control.set(ALUNO, 'documentosAssinatura', [
      {documento: 'TBR_ALUNO_CONTRATO', status: 'Novo contrato à assinar'},
    ]);
    await abrirPelaRegra(page, server, ALUNO);
    await abrirContrato(page);
    const lidos = () => server.control.received('getHistoricoDocumentosAssinatura');
    // The history from before the signature must be read first, because the app compares the later
    // one with it.
    await expect.poll(async () => (await lidos()).map(({status}) => status)).toEqual([200]);
    const gerado = {data: '2026-05-12T08:00:00', comentario: 'Contrato gerado'};
    // The history grows by two entries, but neither is about a signature. A mere change in its
    // length must not pass for one.
    await server.control.set(ALUNO, 'historicosAssinatura', {TBR_ALUNO_CONTRATO: [gerado, gerado]});
    await assinar(page);
    await sees(page, 'Contrato assinado!');
    expect(await server.control.get(ALUNO, 'assinaturas')).toHaveLength(1);
  });

  test('who has to sign anew is not set free by a list that fails', async ({page, server}) => {
    await server.control.change(ALUNO, 'contrato', {status: 'Assinado'});
    await server.control.set(ALUNO, 'documentosAssinatura', [
      {documento: 'TBR_ALUNO_CONTRATO', status: 'Novo contrato à assinar'},
    ]);
    // Without the list the app doesn't know that a new signature is due, and the status alone says
    // signed. It must show the error and not let the student through.
    await server.control.fault('getDocumentosAssinatura', {status: 500});
    await abrirPelaRegra(page, server, ALUNO);
    await sees(page, 'Ocorreu um erro ao carregar os documentos para assinatura.');
    await botao(page, 'Recarregar').click();
    await abrirContrato(page);
    await expect(botao(page, 'Assinar contrato')).toBeVisible();
    await expect.poll(() => server.control.received('getHistoricoDocumentosAssinatura')).toHaveLength(1);

    // To recognise the signature, the app needs the history from before it, which it must have read by now.
    await server.control.fault('getHistoricoDocumentosAssinatura', {status: 503, times: null});
    // The receipt gets lost and the history can't be read, so the app can't tell whether the
    // signature was made. It offers a reload instead of signing again.
    await perderRecibo(page, /post-contrato-bry-new/);
    await assinar(page);
    await botao(page, 'Recarregar').waitFor();
    await server.control.clearFaults();
    await botao(page, 'Recarregar').click();
    // With the history readable again, the new entry proves the signature, and no second one is
    // sent.
    await sees(page, 'Contrato assinado!');
    expect(await server.control.get(ALUNO, 'assinaturas')).toHaveLength(1);
  });

  test('whose rule stays although the contract is signed gets rid of it at the next login', async ({
    page,
    server,
  }) => {
    await abrirPelaRegra(page, server, ALUNO);
    await abrirContrato(page);
    // The contract is signed but its rule stays, so the next step leads back to the rules instead
    // of to the home screen.
    await server.control.fault('deleteRegra', {status: 500});
    await assinar(page);
    await botao(page, 'Continuar').click();
    // While this answer is pending, the screen already offers a way out. It must not speak of a
    // guardian, whom an adult doesn't need.
    await server.control.fault('consultaContratoAssinado', {hold: true});
    await botao(page, 'Ok, vamos lá!').click();
    await expect(botao(page, 'Verificar mais tarde')).toBeVisible();
    await expect(page.getByText('Aguardando assinatura do responsável')).toHaveCount(0);
    await server.control.release();
    await sees(page, 'O contrato foi assinado com sucesso.');
    // The second attempt to delete the rule works, and the app opens without another signature.
    await botao(page, 'Continuar').click();
    await expect(page).toHaveURL(/HomeScreen/);
    expect(await server.control.get(ALUNO, 'assinaturas')).toHaveLength(1);
  });

  test('whose signature fails is told so, and led home; whoever has gone back stays there', async ({
    page,
    server,
  }) => {
    await abrirPelaRegra(page, server, ALUNO);
    // Status 200 isn't enough: this body is not what a successful signature returns, and the app
    // must treat it as a failure. Two times, one for each round of the loop.
    await server.control.fault('postContratoBryNew', {status: 200, body: 'contratos/1.PDF', times: 2});
    // The first round goes back after the failure, the second stays on the screen and is led home.
    for (const flVolta of [true, false]) {
      await abrirContrato(page);
      await assinar(page);
      await sees(
        page,
        'Erro! Tente novamente mais tarde!',
        'Tivemos um problema ao salvar a sua assinatura!',
      );
      await expect(botao(page, 'Assinar contrato')).toBeDisabled();
      if (!flVolta) break;
      await phoneBack(page);
      // Gives a delayed step to the home screen time to happen; whoever has left the failed
      // contract must not be pulled out of the list by it.
      await page.waitForTimeout(2500);
      await expect(page).toHaveURL(/ListagemDocumentosScreen/);
    }
    await expect(page).toHaveURL(/HomeScreen/);
    // The failure has changed nothing about the rule, which is there again at the next start.
    await page.goto('/');
    await sees(page, 'Ok, vamos lá!');
  });

  test('signs once though the line breaks, the app is closed, and nobody can tell for a while', async ({
    page,
    server,
  }) => {
    // Nobody can tell the status until clearFaults, so in both rounds the outcome stays open.
    await server.control.fault('getStatusDocumentacaoAssinatura', {status: 503, times: null});
    await perderRecibo(page, /post-contrato-bry-new/);
    // Each round loads the app anew, as if it had been closed. The second must remember the doubt
    // from the first and end at the reload button, not at a second signature.
    for (const vez of ['a primeira', 'outra']) {
      await abrirPelaRegra(page, server, ALUNO);
      await abrirContrato(page);
      await assinar(page);
      await expect(botao(page, 'Recarregar'), vez).toBeVisible();
    }
    await server.control.clearFaults();
    await botao(page, 'Recarregar').click();
    await sees(page, 'Contrato assinado!');
    // The array has one element, so both rounds together have led to a single signature, and the
    // rule goes as soon as that is known.
    expect(await server.control.get(ALUNO, 'assinaturas')).toMatchObject([assinaturas]);
    expect(await server.control.get(ALUNO, 'regras')).toEqual([]);
  });

  test('of whom there is no documentation status gets home after a failure, and signs once all the same', async ({
    page,
    server,
  }) => {
    // A 404 is a lasting answer here, unlike an outage that passes. If the app waited for a
    // status, this student would never get out of the doubt.
    await server.control.fault('getStatusDocumentacaoAssinatura', {
      status: 404,
      body: {message: 'Não encontrado'},
      times: null,
    });
    await abrirPelaRegra(page, server, ALUNO);
    await abrirContrato(page);
    // A clear failure: the message appears and the student is led home, with nothing signed yet.
    await server.control.fault('postContratoBryNew', {status: 500});
    await assinar(page);
    await sees(page, 'Tivemos um problema ao salvar a sua assinatura!');
    await expect(page).toHaveURL(/HomeScreen/);

    await abrirPelaRegra(page, server, ALUNO);
    await abrirContrato(page);
    // Now the signature is made but its receipt is lost, and there is no status to ask for. The
    // app must find out in another way that it was made.
    await perderRecibo(page, /post-contrato-bry-new/);
    // The rule survives this session, so the next start has to recognise the finished signature
    // and delete it.
    await server.control.fault('deleteRegra', {status: 500});
    await assinar(page);
    await sees(page, 'Contrato assinado!');

    await page.goto('/');
    await botao(page, 'Ok, vamos lá!').click();
    await sees(page, 'O contrato foi assinado com sucesso.');
    expect(await server.control.get(ALUNO, 'assinaturas')).toMatchObject([assinaturas]);
    // Polled, since the rule may go only after the success is shown.
    await expect.poll(() => server.control.get(ALUNO, 'regras')).toEqual([]);
  });

  test('signs from the menu at the second try, and once when the receipt gets lost', async ({
    page,
    server,
  }) => {
    // Without a rule the student comes from the menu, and nothing depends on the signature to open
    // the app.
    await server.control.set(ALUNO, 'regras', []);
    // An empty object with status 200 is no contract, so the error with a reload must appear.
    await server.control.fault('getContratoNew', {status: 200, body: {}});
    await page.goto(screenAddress('DocumentosAssinaturaScreen'));
    await abrirContrato(page);
    await sees(page, 'Tivemos um problema ao abrir o seu contrato. Tente novamente.');
    await botao(page, 'Recarregar').click();
    await server.control.fault('postContratoBryNew', {status: 400});
    await assinar(page);
    await sees(page, 'Tivemos um problema ao salvar a sua assinatura!');
    // Without a rule the failure doesn't lead home. The wait lets the message pass, and then the
    // same screen must allow another attempt.
    await page.waitForTimeout(2500);

    await perderRecibo(page, /post-contrato-bry-new/);
    await assinar(page);
    await sees(page, 'Contrato assinado!');
    expect(await server.control.get(ALUNO, 'assinaturas')).toMatchObject([assinaturas]);
    await botao(page, 'Voltar para a lista').click();
    await sees(page, 'Não há documentos disponíveis para validação!');
    // A new contract of the same name is due. The signature just made must not count for it, so
    // the button has to be there after the list reloads.
    await server.control.set(ALUNO, 'documentosAssinatura', [
      {documento: 'TBR_ALUNO_CONTRATO', status: 'Novo contrato à assinar'},
    ]);
    await sairEVoltar(page);
    await abrirContrato(page);
    await expect(botao(page, 'Assinar contrato')).toBeVisible();
  });

  test('who leaves while the signature is on its way finds it made, and signs once', async ({
    page,
    server,
  }) => {
    await sairDuranteAssinatura(page, server);
    // The request of the first visit is still open. The contract opened again must take over its
    // result and not send another one.
    await abrirContrato(page);
    await expect(page).toHaveURL(/DetalheDocumentoScreen/);
    await server.control.release();
    await sees(page, 'Contrato assinado!');
    expect(await server.control.get(ALUNO, 'assinaturas')).toHaveLength(1);
    expect(await server.control.get(ALUNO, 'regras')).toEqual([]);
  });

  test('who waits in the list for the signature is led on from there', async ({page, server}) => {
    await sairDuranteAssinatura(page, server);
    await server.control.release();
    // The result reaches the student in the list as a message, and from there the way leads on as
    // it does after a signature on the contract's own screen.
    await botao(page, 'OK').click();
    await botao(page, 'Continuar').click();
    await expect(page).toHaveURL(/HomeScreen/);
  });
});

test.describe('a post-graduate student', () => {
  const ALUNO = '953456-6';
  test.use(login(ALUNO));

  test('has a contract on the legacy page, and gets a ticket before the rules go', async ({page, server}) => {
    await abrirPelaRegra(page, server, ALUNO);
    await abrirContrato(page);
    // The legacy page can answer with status 200 and HTML instead of a PDF. That must be reported
    // and not opened as a contract.
    await server.control.fault('/contrato/ava.php', {
      status: 200,
      body: '<html>',
      headers: {'Content-Type': 'text/html'},
    });
    await page.getByText('Visualizar contrato').click();
    await sees(page, 'Não foi possível abrir o contrato', 'Tente novamente mais tarde.');
    await page.getByText('Visualizar contrato').click();
    // Only the second attempt has opened a file.
    await expect.poll(() => opened(page)).toEqual(['contrato.pdf']);
    expect(await content(page, 'contrato.pdf')).toContain('ENZO VIANA PORTELA');

    await assinar(page);
    await sees(page, 'Contrato assinado!');
    // The ticket must be requested before the rules are deleted; for the adult above there is
    // none.
    await expect.poll(() => depoisDaAssinatura(server)).toEqual(['ticket', PRIMEIRO, 'ACEITOU']);
  });
});

test.describe('a student under age', () => {
  const ALUNO = '933456-9';
  const responsavel = {nmComplResp: 'RITA NEVES', nrCpf: '52998224725', dsEmail: 'rita@example.com'};
  test.use(login(ALUNO));

  test('waits for the guardian, whose signature opens the app', async ({page, server}) => {
    await server.control.set(ALUNO, 'responsavel', responsavel);
    await abrirPelaRegra(page, server, ALUNO);
    await abrirContrato(page);
    // Again status 200 with a text that answers nothing. The app must go on waiting and not take
    // it for the guardian's signature.
    await server.control.fault('consultaContratoAssinado', {
      status: 200,
      body: 'Serviço temporariamente indisponível',
    });
    await assinar(page);
    await sees(page, 'Aguardando assinatura do responsável');
    await expect(
      page.getByText(/^Caso seja necessário alterar algum dado, aguarde até \d\d\//),
    ).toBeVisible();
    // The guardian is the signatory and signs outside the app, hence "externa". The CPF gets its
    // punctuation here as well.
    expect(await server.control.get(ALUNO, 'assinaturas')).toMatchObject([
      {nomeSignatarios: 'RITA NEVES', cpfSignatarios: '529.982.247-25', opAssinatura: 'externa'},
    ]);
    // Until the guardian has signed, no rule may go and no ticket be requested.
    expect(await depoisDaAssinatura(server)).toEqual([]);

    // Holding the ticket shows that the way on stays closed until it is done, even when the
    // student leaves the screen and returns.
    await server.control.fault('/webhookNorvel/', {hold: true});
    // The academic system learns of the signature later than the signing service.
    await server.control.fault('getStatusDocumentacaoAssinatura', {
      status: 200,
      body: {status: 'Aguardando'},
      times: null,
    });
    await server.control.change(ALUNO, 'contrato', {status: 'Assinado'});
    // Nothing is pressed here: the waiting screen asks repeatedly and notices the signature by
    // itself.
    await sees(page, 'O contrato foi assinado com sucesso.');
    await expect(botao(page, 'Continuar')).toHaveAttribute('aria-busy', 'true');
    // The list, which reloads first, leads back to the waiting screen.
    await Promise.all([page.waitForRequest(/aluno-documento\/paginado/), phoneBack(page)]);
    await expect(page).toHaveURL(/DocumentosAssinaturaAguardandoScreen/);
    await expect(botao(page, 'Continuar')).toHaveAttribute('aria-busy', 'true');
    await server.control.release();
    await botao(page, 'Continuar').click();
    await expect(page).toHaveURL(/HomeScreen/);
    // The order is ticket, rule, acceptance, each once, although the waiting screen was opened
    // twice meanwhile.
    expect(await depoisDaAssinatura(server)).toEqual(['ticket', PRIMEIRO, 'ACEITOU']);
  });

  test('whose contract was sent waits also while nobody can tell how far it is', async ({page, server}) => {
    await server.control.set(ALUNO, 'responsavel', responsavel);
    await abrirPelaRegra(page, server, ALUNO);
    await abrirContrato(page);
    await assinar(page);
    await sees(page, 'Aguardando assinatura do responsável');
    // The status can't be read from now on, but the contract was sent from this device. Opening
    // the rule must lead to the waiting screen and not offer another signature.
    await server.control.fault('getStatusDocumentacaoAssinatura', {status: 503, times: null});
    await page.goto('/');
    await botao(page, 'Ok, vamos lá!').click();
    await sees(page, 'Aguardando assinatura do responsável');
  });

  // Each case has a title, the contract on the server, the fault of the status request and the
  // text expected. The date in 2099 keeps the contract from expiring; the 503 hits once, while the
  // 404 lasts.
  for (const [caso, contrato, falha, titulo] of [
    [
      'waits though one answer gets lost',
      {status: 'Aguardando', dtExpiracao: '2099-12-31T23:59:59'},
      {status: 503},
      'Aguardando assinatura do responsável',
    ],
    [
      'is not asked to sign again though there is no documentation status',
      {status: 'Aguardando', dtExpiracao: '2099-12-31T23:59:59'},
      {status: 404, body: {message: 'Não encontrado'}, times: null},
      'Aguardando assinatura do responsável',
    ],
    [
      'gets in with the guardian’s signature though there is no documentation status',
      {status: 'Assinado'},
      {status: 404, body: {message: 'Não encontrado'}, times: null},
      'Contrato assinado!',
    ],
  ] as const) {
    test(`on another phone than the signature’s, ${caso}`, async ({page, server}) => {
      await server.control.change(ALUNO, 'contrato', contrato);
      // The list is held until the fault for the status is in place, so the fault meets the
      // request that follows the list. Nothing was signed in this browser, so the app has only the
      // server's answers to go by.
      await server.control.fault('getDocumentosAssinatura', {hold: true});
      await abrirPelaRegra(page, server, ALUNO);
      await server.control.fault('getStatusDocumentacaoAssinatura', falha);
      await server.control.release();
      await sees(page, titulo);
    });
  }

  test('who has closed the doubt about a signature waits for the guardian too', async ({page, server}) => {
    await server.control.set(ALUNO, 'responsavel', responsavel);
    await abrirPelaRegra(page, server, ALUNO);
    await abrirContrato(page);
    await server.control.fault('getStatusDocumentacaoAssinatura', {status: 503, times: null});
    await perderRecibo(page, /post-contrato-bry/);
    await assinar(page);
    // The student closes the question without an answer. The signature may have arrived, so this
    // must not be the end of the matter.
    await botao(page, 'Fechar').click();
    // The contract doesn't count as signed while nobody knows whether the signature has arrived.
    await expect(botao(page, 'Assinar contrato')).toBeEnabled();
    await server.control.clearFaults();
    // Going back reloads the list, and with the server answering again the sent contract is
    // recognised and leads to the waiting screen.
    await phoneBack(page);
    await sees(page, 'Aguardando assinatura do responsável');
    expect(await server.control.get(ALUNO, 'assinaturas')).toHaveLength(1);
  });

  test('whose guardian has missed the date may send the contract again', async ({page, server}) => {
    await server.control.set(ALUNO, 'responsavel', responsavel);
    // The date has passed, so the contract no longer counts as waiting, and the button to sign
    // must be offered again. With a date still ahead, as in 2099 above, the student would be sent
    // to the waiting screen.
    await server.control.set(ALUNO, 'contrato', {status: 'Aguardando', dtExpiracao: '2026-01-02T23:59:59'});
    await abrirPelaRegra(page, server, ALUNO);
    await abrirContrato(page);
    await assinar(page);
    await sees(page, 'Aguardando assinatura do responsável');
  });
});
