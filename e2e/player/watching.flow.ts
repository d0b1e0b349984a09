import {expect, readPort, tapTwice, test} from '../fixtures';
import {
  abrirLista,
  arrastar,
  assistirAteUmMinuto,
  botao,
  irPara,
  login,
  rever,
  tempoDoVideo,
  tocaDesde,
} from './playing';

test.use({login});

test('a class plays on over other screens, and goes on where the student left it', async ({page, server}) => {
  await abrirLista(page, 'Aulas Conceituais');
  await botao(page, 'Assistir').first().click();
  await expect(page.getByRole('heading', {name: 'Introdução ∙ Aulas Conceituais ∙ CÁLCULO I'})).toBeVisible();
  for (const acao of ['curti', 'não curti', 'copiar link', 'abrir link'])
    await expect(botao(page, acao)).toBeVisible();
  await expect(page.getByText('Próximos')).toBeVisible();
  await expect(page.getByText('reproduzindo')).toBeVisible();
  await tocaDesde(page, 0);
  await irPara(page, 60);

  await arrastar(page, 0, 300);
  await expect(page.getByRole('heading', {name: 'Próximos'})).toHaveCount(0);
  await botao(page, 'Abrir menu').click();
  await botao(page, 'Notas').click();
  await expect(page).toHaveURL(/NotasScreen/);
  await tocaDesde(page, 61);

  await botao(page, 'Expandir').click();
  // The second tap must neither leave the screen below nor save the position again.
  await tapTwice(botao(page, 'Voltar'));
  await expect(page.locator('video')).toHaveCount(0);
  await expect(page).toHaveURL(/NotasScreen/);
  await expect
    .poll(() => server.control.get<object[]>('123456-7', 'posicoesDeAulas'))
    .toEqual([
      {
        aula: expect.stringMatching(/101$/),
        cdTipoAula: 'CONCEITUAL',
        dsTempoInicio: '00:00:00',
        dsTempoFim: expect.stringMatching(/^00:01:\d\d$/),
      },
    ]);

  await abrirLista(page, 'Aulas Conceituais');
  await botao(page, 'Rever').click();
  await tocaDesde(page, 59);
});

test('each class keeps its own place, whichever list the next one comes from', async ({page, server}) => {
  await abrirLista(page, 'Aulas Conceituais');
  await botao(page, 'Assistir').first().click();
  await tocaDesde(page, 0);
  await irPara(page, 20);
  await tocaDesde(page, 21);
  await botao(page, 'Assistir').first().click();
  await expect(page.getByRole('heading', {name: /^Limites E Continuidade/})).toBeVisible();
  await expect.poll(() => tempoDoVideo(page)).toBeLessThan(15);
  await tocaDesde(page, 0);
  await irPara(page, 40);
  await tocaDesde(page, 41);

  await page.evaluate(() => globalThis.norvelPort!.back!());
  await expect(botao(page, 'Expandir')).toBeVisible();
  await arrastar(page, 0, 200);
  await botao(page, 'Aulas Extras').click();
  await botao(page, 'Assistir').first().click();
  await expect(page.getByRole('heading', {name: /^Revisão/})).toBeVisible();
  await tocaDesde(page, 0);
  await botao(page, 'Voltar').click();

  const posicoes = async () => {
    const todas = await server.control.get<Record<string, string>[]>('123456-7', 'posicoesDeAulas');
    return todas.map(({aula, cdTipoAula, dsTempoFim}) => [
      aula.slice(-3),
      cdTipoAula,
      dsTempoFim.slice(0, 7),
    ]);
  };
  await expect.poll(posicoes).toEqual([
    ['101', 'CONCEITUAL', '00:00:2'],
    ['102', 'CONCEITUAL', '00:00:4'],
    ['600', 'SOB_DEMANDA', '00:00:0'],
  ]);
});

test('a class goes on where the student was, though the university has not heard of it', async ({
  page,
  server,
}) => {
  await server.control.fault('gravarLogAulaOndeParou', {hold: true});
  await assistirAteUmMinuto(page);
  await rever(page);
  await tocaDesde(page, 59);

  await irPara(page, 90);
  await tocaDesde(page, 92);
  await abrirLista(page, 'Aulas Conceituais');
  await botao(page, 'Rever').click();
  await tocaDesde(page, 89);
  expect(await server.control.get('123456-7', 'posicoesDeAulas')).toEqual([]);
});

test('a class that began without its stored place does not take it away', async ({page, server}) => {
  await assistirAteUmMinuto(page);
  const posicoes = () => server.control.get<unknown[]>('123456-7', 'posicoesDeAulas');
  await expect.poll(posicoes).toHaveLength(1);
  const guardadas = await posicoes();

  await server.control.fault('buscarLogAulaOndeParou', {status: 500});
  await rever(page);
  await tocaDesde(page, 0);
  await irPara(page, 15);
  await tocaDesde(page, 17);
  await botao(page, 'Voltar').click();
  await rever(page);
  await tocaDesde(page, 59);
  expect(await posicoes()).toEqual(guardadas);
});

test('a mark, its reason and the links of a class reach the university', async ({page, server, context}) => {
  await context.grantPermissions(['clipboard-write']);
  await page.addInitScript(() => {
    globalThis.norvelPort = {values: {...globalThis.norvelPort?.values, storeReview: true}};
  });
  await abrirLista(page, 'Aulas Conceituais');
  await botao(page, 'Assistir').first().click();
  await tocaDesde(page, 0);
  await botao(page, 'curti').click();
  await expect.poll(async () => (await readPort(page)).some(({port}) => port === 'storeReview')).toBe(true);
  await botao(page, 'não curti').click();
  await page.getByRole('radio', {name: 'Não informar'}).click();
  await botao(page, 'Enviar').click();
  await botao(page, 'copiar link').click();
  await expect(page.getByText('Link copiado.')).toBeVisible();
  await botao(page, 'abrir link').click();

  const eventos = async () => {
    const todos = await server.control.get<Record<string, string>[]>('', 'eventos');
    return todos
      .filter(({cdTela}) => cdTela === 'CONCEITUAL')
      .map(({cdItemTela, cdConteudo, dsRetorno}) => [cdItemTela, String(cdConteudo), dsRetorno]);
  };
  await expect.poll(eventos).toEqual([
    ['CURTIU', expect.stringMatching(/101$/), undefined],
    ['NAO CURTIU', expect.stringMatching(/101$/), 'nenhum'],
    [null, expect.stringMatching(/\/video\/\d+\/aula-\d+\.mp4$/), undefined],
    [null, expect.stringMatching(/Default\.aspx\?id=\d+&t=2&v=aula-\d+&cc=0&cca=0$/), undefined],
  ]);
  const observacoes = await server.control.received('gravarAulaObservacaoUsuario');
  expect(observacoes.map(({body}) => JSON.parse(body))).toEqual([
    {flGostouVideo: true, cdTipoAula: 'CONCEITUAL', dsObservacao: null},
    {cdTipoAula: 'CONCEITUAL', idAula: expect.any(Number), flGostouVideo: false, dsObservacao: null},
  ]);
});

test('a class whose host fails plays from the other one; when that fails too, it can be tried again', async ({
  page,
  server,
}) => {
  await server.control.fault('GET /conceituais/video/', {status: 500});
  await abrirLista(page, 'Estudo de Caso');
  await botao(page, 'Assistir').first().click();
  await tocaDesde(page, 1);
  await expect(page.locator('video')).toHaveAttribute('src', /^http:.*\/reserva\//);

  await botao(page, 'Assistir').nth(1).click();
  await expect(page.getByRole('heading', {name: /^O Caso Do Vídeo Perdido/})).toBeVisible();
  await expect(page.getByText('Aula inacessível')).toBeVisible({timeout: 30_000});
  const erros = async () => {
    const todos = await server.control.get<{cdItemTela?: string}[]>('', 'eventos');
    return todos.filter(({cdItemTela}) => cdItemTela?.includes('fora-do-ar')).length;
  };
  await expect.poll(erros).toBe(6);
  await botao(page, 'copiar link').click();
  await expect(page.getByText('Link não encontrado')).toBeVisible();
  await botao(page, 'clique para tentar novamente').click();
  await expect(page.locator('video')).toHaveCount(1);
});

test("full screen turns the phone, and the phone's button turns it back", async ({page, server}) => {
  const telaDoCelular = async () => {
    const calls = (await readPort(page)).filter(({port}) => port === 'orientation' || port === 'wholeScreen');
    return calls.map(({operation, args}) => [operation, ...args].join(' '));
  };
  await abrirLista(page, 'Aulas Conceituais');
  await botao(page, 'Assistir').first().click();
  await tocaDesde(page, 0);
  await botao(page, 'Tela cheia').click();
  await expect(botao(page, 'Abrir menu')).toHaveCount(0);
  await page.evaluate(() => globalThis.norvelPort!.back!());
  await expect(botao(page, 'Abrir menu')).toBeVisible();
  await expect(page.getByText('Próximos')).toBeVisible();
  await botao(page, 'Voltar').click();
  const idaEVolta = ['lock landscape', 'enter', 'lock portrait', 'leave'];
  await expect.poll(telaDoCelular).toEqual(['lock portrait', ...idaEVolta, 'unlock']);

  const eventos = async () => {
    const todos = await server.control.get<Record<string, string>[]>('', 'eventos');
    return todos.filter(({idTipoEvento}) => JSON.stringify(idTipoEvento).includes('VÍDEO')).length;
  };
  await expect.poll(eventos).toBe(2);
});
