/*
 * Drives the ticket screens in a browser page against the local server, from the list and its
 * filters to attachments and the rating. The tests arrange records or a fault through
 * `server.control`, act through visible labels, and then check the screen and often the requests
 * or records on the server too. A fault is expected to hit one request only, which is why a
 * repetition succeeds without anything being reset. Numbers such as 931 or 917 are tickets in the
 * server's sample data, so a change there breaks expectations here.
 */
import {screenAddress} from '../../App/core/navigation/screenAddress';
import type {Chamado} from '../../local-server/tickets';
import {content, opened} from '../downloads';
import {boxOf, drag, eventosDe, expect, sairEVoltar, test} from '../fixtures';
import {lerAviso} from '../lerAviso';
import {perderRecibo} from '../messaging/perderRecibo';
import {ALUNO, botao, escolher, login, negarArquivos, texto} from './passos';

test.use({login});

const FALHA = 'Não foi possível carregar as informações.';

test('tickets and filters come in spite of an expired token, after a single renewal', async ({
  page,
  server,
}) => {
  await page.goto(screenAddress('SaeScreen'));
  await expect(botao(page, 'Meus Pedidos')).toBeVisible();
  // Only the difference counts, since earlier requests may have renewed the token already. However
  // many requests meet the expired token, the list may grow by just one.
  const antes = await server.control.received('POST /token/renew');
  await server.control.expireTokens();
  await botao(page, 'Meus Pedidos').click();
  await expect(botao(page, /^Protocolo: 940/)).toBeVisible();
  // Choosing an option proves that the lists for status and subject arrived too, not only the
  // tickets.
  await escolher(page, 'Selecione um status', 'Concluído');
  await escolher(page, 'Selecione um assunto', 'Reembolso');
  expect(await server.control.received('POST /token/renew')).toHaveLength(antes.length + 1);
  // After a fresh load of the app the student must still be logged in, so the session has to
  // outlive the renewal.
  await page.goto('/');
  await expect(page.getByText('CAMILA').first()).toBeVisible();
});

test('a search that fails is no result; its repetition is one, and pulling down brings all back', async ({
  page,
  server,
}) => {
  await page.goto(screenAddress('ListaSaeScreen'));
  // An array in `toHaveText` checks number and order as well: exactly three tickets, with the
  // fourth behind "Ver mais".
  await expect(botao(page, /^Protocolo:/)).toHaveText([/940/, /931/, /917/]);
  await botao(page, 'Ver mais').click();
  await expect(botao(page, /^Protocolo:/)).toHaveCount(4);
  await expect(botao(page, 'Ver mais')).toHaveCount(0);

  // 31 February doesn't exist, so the app has to stop this search itself: the message appears and
  // the server receives no filter request.
  await page.getByLabel('Data inicial').pressSequentially('31022026');
  await botao(page, 'Pesquisar').click();
  await expect(texto(page, 'Data inválida')).toBeVisible();
  expect(await server.control.received('listSaeAlunoFiltrado')).toEqual([]);
  await page.getByLabel('Data inicial').fill('');
  // The zeros reach the server as typed, and it compares `Number('0000917')` with 917.
  await page.getByLabel('Número de Protocolo').fill('0000917');
  await escolher(page, 'Selecione um status', 'Concluído');

  await server.control.fault('listSaeAlunoFiltrado', {status: 500});
  await botao(page, 'Pesquisar').click();
  await expect(texto(page, FALHA)).toBeVisible();
  // A failed search must not look like an empty result. Tickets stay listed, though only the first
  // three of the four again.
  await expect(botao(page, /^Protocolo:/)).toHaveCount(3);
  await botao(page, 'Recarregar').click();
  await expect(botao(page, /^Protocolo:/)).toHaveText([/917/]);
  await expect(texto(page, FALHA)).toHaveCount(0);
  const buscas = (await server.control.received('listSaeAlunoFiltrado')).map(({body}) => JSON.parse(body));
  // Fields left empty travel as null, which the server takes as no restriction; an empty string
  // would be compared and find nothing.
  const busca = {
    cdAluno: ALUNO,
    cdSolicitacao: '0000917',
    idStatus: 6,
    dataInicial: null,
    dataFinal: null,
    assunto: null,
  };
  // Two equal bodies show that "Recarregar" repeats the failed search with the same filter.
  expect(buscas).toEqual([busca, busca]);

  await page.getByLabel('Número de Protocolo').fill('5');
  await botao(page, 'Pesquisar').click();
  await expect(texto(page, 'Nenhum atendimento encontrado')).toBeVisible();
  // "Limpar" empties the fields but starts no search, so the old message stays until the list is
  // pulled down.
  await botao(page, 'Limpar').click();
  await expect(page.getByLabel('Número de Protocolo')).toHaveValue('');
  await expect(texto(page, 'Nenhum atendimento encontrado')).toBeVisible();
  await texto(page, 'Pesquisar solicitação').scrollIntoViewIfNeeded();
  await drag(page, [200, 130], [0, 300]);
  await expect(botao(page, /^Protocolo:/)).toHaveCount(3);
  // Three searches are logged: the one stopped by the date, the one that failed and the one for
  // ticket 5. "Recarregar" adds none.
  await expect
    .poll(() => eventosDe(server, 'ListaSaeScreen'))
    .toEqual(['ACESSO A TELA', ...Array(3).fill('CLICOU | BOTÃO BUSCAR'), 'CLICOU | BOTÃO LIMPAR']);
});

test('a return to the app brings a new ticket, and leaves the other one unfolded and what was typed', async ({
  page,
  server,
}) => {
  await page.goto(screenAddress('ListaSaeScreen'));
  await page.getByLabel('Número de Protocolo').fill('91');
  await botao(page, 'Ver mais').click();
  await botao(page, /^Protocolo: 931/).click();
  const chamados = await server.control.get<Chamado[]>(ALUNO, 'chamados');
  // The copy with number 952 goes in front on the server only, so the app can learn of it only by
  // loading the list again.
  await server.control.set(ALUNO, 'chamados', [{...chamados[0], idSolicitacao: 952}, ...chamados]);

  await sairEVoltar(page);
  await expect(botao(page, /^Protocolo:/)).toHaveText([/952/, /940/, /931/, /917/, /902/]);
  // Ticket 931 moves from second to third place, so the unfolded state has to follow the ticket
  // and not its position.
  await expect(page.getByRole('button', {expanded: true})).toHaveText([/931/]);
  await expect(page.getByLabel('Número de Protocolo')).toHaveValue('91');
});

test('attachments land in Downloads one at a time; a broken one tells why', async ({page, server}) => {
  await page.goto(screenAddress('ListaSaeScreen'));
  await botao(page, /^Protocolo: 931/).click();
  await botao(page, 'Detalhes').click();
  await botao(page, 'Anexos').click();
  // Holding the answer back keeps the first download running for certain while the second is
  // pressed.
  await server.control.fault('baixarArquivoSae', {hold: true});
  await botao(page, 'Baixar certidao.pdf').click();
  await expect(texto(page, 'Baixando arquivo')).toBeVisible();
  await botao(page, 'Baixar documento.png').click();
  await expect(texto(page, 'Há outro arquivo sendo transferido')).toBeVisible();
  await server.control.release();
  await expect.poll(() => opened(page)).toEqual(['certidao.pdf']);
  expect(await content(page, 'certidao.pdf')).toMatch(/^%PDF.*Certid/s);
  // The second press was refused within the app, without a request.
  expect(await server.control.received('baixarArquivoSae')).toHaveLength(1);

  await botao(page, 'Baixar documento.png').click();
  await expect.poll(() => opened(page)).toEqual(['certidao.pdf', 'documento.png']);
  // The server has no content for this attachment and sends a message instead, which the app must
  // show under its own title.
  await botao(page, 'Baixar comprovante.pdf').click();
  await expect(texto(page, 'FALHA AO BAIXAR O ARQUIVO')).toBeVisible();
  await expect(texto(page, 'Arquivo não encontrado no servidor.')).toBeVisible();
  await expect.poll(() => eventosDe(server, 'DetalhesSaeScreen')).toEqual(['ACESSO A TELA']);
});

test('an attachment without content, one that no app opens and one that may not be stored say so', async ({
  page,
  server,
}) => {
  await page.goto(screenAddress('DetalhesSaeScreen', {sae: {idSolicitacao: 931}}));
  await botao(page, 'Anexos').click();
  // A success status with an empty body has neither file nor message, and must still count as a
  // failure.
  await server.control.fault('baixarArquivoSae', {status: 200, body: {}});
  await botao(page, 'Baixar certidao.pdf').click();
  await expect(texto(page, 'FALHA AO BAIXAR O ARQUIVO')).toBeVisible();
  await page.evaluate(() => void (globalThis.norvelPort!.values!.viewer = false));
  await botao(page, 'Baixar certidao.pdf').click();
  await expect(texto(page, 'Verifique na pasta Downloads do seu dispositivo')).toBeVisible();
  // The file is stored even when nothing can open it; the message only tells where to find it.
  expect(await content(page, 'certidao.pdf')).toMatch(/^%PDF/);
  await negarArquivos(page);
  // The menu's place is read before the message appears. Since y grows downwards, a bottom edge
  // smaller than `menu.y` means that the message doesn't cover the button.
  const menu = await boxOf(botao(page, 'Abrir menu'));
  await botao(page, 'Baixar documento.png').click();
  const aviso = texto(page, /É necessário que o Norvel tenha permissões de armazenamento\.$/);
  expect(await aviso.evaluate(texto => texto.getBoundingClientRect().bottom)).toBeLessThan(menu.y);
});

test('a ticket without an answer says so; one that doesn’t load claims nothing and can be tried again', async ({
  page,
  server,
}) => {
  // The fault must be set before the screen opens, because opening it already asks for the ticket.
  await server.control.fault('getSae', {status: 500});
  await page.goto(screenAddress('DetalhesSaeScreen', {sae: {idSolicitacao: 940}}));
  await expect(texto(page, /^Não foi possível detalhar o Atendimento Eletrônico/)).toBeVisible();
  // A locator is looked up anew at each use, so it serves for both the absence now and the
  // presence later.
  const emBreve = texto(page, 'Em breve seu atendimento será exibido aqui.');
  await botao(page, 'Atendimento').click();
  await expect(emBreve).toHaveCount(0);
  await botao(page, 'Recarregar').click();
  await botao(page, 'Atendimento').click();
  await botao(page, 'Comentários').click();
  await expect(emBreve).toBeVisible();
  await expect(texto(page, 'Nenhum comentário foi feito até o momento.')).toBeVisible();
});

test('a closed ticket is rated once, and its open sections stay open', async ({page, server}) => {
  await page.goto(screenAddress('DetalhesSaeScreen', {sae: {idSolicitacao: 917}}));
  // Both sections are unfolded before the rating, so that their texts can show afterwards that
  // reloading the ticket folded nothing.
  for (const secao of ['Solicitação', 'Atendimento']) await botao(page, secao).click();
  await botao(page, 'Avalie o atendimento').click();
  await expect(botao(page, 'Avaliar')).toBeDisabled();
  await page.getByRole('radio', {name: '4 estrelas'}).click();
  await server.control.fault('salvaAvaliacaoSae', {status: 500});
  await botao(page, 'Avaliar').click();
  await expect(
    page.getByText(
      'Não foi possível avaliar o Atendimento Eletrônico nesse momento, tente novamente mais tarde.',
    ),
  ).toBeVisible();
  await botao(page, 'OK').click();
  // The four stars survive the failure, so the second press needs no new choice.
  await botao(page, 'Avaliar').click();
  await lerAviso(page, 'SUCESSO', 'Avaliação registrada. Obrigado!');
  await expect(texto(page, 'Detalhes do Atendimento')).toBeVisible();
  await expect(botao(page, 'Avalie o atendimento')).toHaveCount(0);
  // Right after the rating, and again two seconds later.
  await expect.poll(() => server.control.received('getSae')).toHaveLength(3);
  await expect(texto(page, 'Paguei a mesma mensalidade duas vezes.')).toBeVisible();
  await expect(texto(page, 'Valor devolvido.')).toBeVisible();
  const chamados = await server.control.get<Chamado[]>(ALUNO, 'chamados');
  expect(chamados.find(({idSolicitacao}) => idSolicitacao === 917)?.avaliacao).toEqual({
    idSolicitacao: 917,
    avaliacaoNecessidade: 4,
    observacao: null,
  });
  // The failed press is logged like the successful one, hence two entries for a single stored
  // rating.
  await expect
    .poll(() => eventosDe(server, 'AvaliacaoSaeScreen'))
    .toEqual(['ACESSO A TELA', 'CLICOU | BOTÃO AVALIAR', 'CLICOU | BOTÃO AVALIAR']);
});

test('a rating whose receipt got lost counts all the same', async ({page, server}) => {
  await page.goto(screenAddress('DetalhesSaeScreen', {sae: {idSolicitacao: 917}}));
  await botao(page, 'Atendimento').click();
  await botao(page, 'Avalie o atendimento').click();
  await page.getByRole('radio', {name: '5 estrelas'}).click();
  // The rating reaches the server but its answer is lost. This must be in place before "Avaliar"
  // is pressed.
  await perderRecibo(page, /\/sae\/salva-avaliacao$/);
  await botao(page, 'Avaliar').click();
  await expect(texto(page, 'SUCESSO')).toBeVisible();
  await expect(botao(page, 'Avalie o atendimento')).toHaveCount(0);
  // The server answers a second rating of the same ticket with 400, so the app must reach its
  // success message without sending the rating again.
  expect(await server.control.received('salvaAvaliacaoSae')).toHaveLength(1);
});
