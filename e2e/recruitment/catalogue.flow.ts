/*
 * Walks through the course catalogue in the browser: choosing another course from the home page,
 * filtering, searching by name, and recovering when a list fails to load. Each test starts on the
 * detail page of Administração, which the shared setup reaches through the steps in `passos`.
 * Faults are put on the server just before the click that should meet them, and the requests
 * received are counted afterwards to show that nothing was sent twice. What the page reports to
 * its host is read back through `readPort`.
 */
import {expect, readPort, tapTwice, test} from '../fixtures';
import {escolherCurso, preencherCadastro, preencherDados} from './passos';

type Page = Parameters<typeof readPort>[0];

const detalheDe = (page: Page, curso: string) =>
  expect(page.getByRole('heading', {name: curso})).toBeVisible();

/**
 * Turns each message into JSON text and keeps those that hold the name between quotes, so `links`
 * matches a whole key or value and not part of a longer word. Callers get strings back, hence the
 * substring checks on them.
 */
async function eventos(page: Page, nome: string) {
  const chamadas = await readPort(page);
  return chamadas.map(chamada => JSON.stringify(chamada)).filter(chamada => chamada.includes(`"${nome}"`));
}

test.beforeEach(async ({page}) => {
  await preencherDados(page);
  await escolherCurso(page);
  // `escolherCurso` ends on its last click, so the wait for the heading belongs here. Without it a
  // test could act on the form that is about to go.
  await detalheDe(page, 'Administração');
});

test('another course from the catalogue takes the place of the results, and is the one applied for', async ({
  page,
  server,
}) => {
  await expect(page.getByText('R$ 59,00*')).toBeVisible();
  await expect(page.getByText('**Valor com 25% de desconto, sendo 15%')).toBeVisible();
  await page.getByRole('button', {name: /^Cidade do polo/}).click();
  await page.getByText('Confira o regulamento').click();
  // Both clicks above report a link, in click order, so the first entry is the map. The messages
  // may arrive late, which is why the count is polled.
  await expect.poll(() => eventos(page, 'links')).toHaveLength(2);
  const [mapa] = await eventos(page, 'links');
  // The ampersand in the street name has to be escaped as %26. Left bare it would end the `q`
  // parameter and cut the address after "Guedner".
  expect(mapa).toContain('q=Avenida Guedner %26 Filhos,1610,87050-390, Maringá - Paraná, Brasil');

  await page.getByRole('button', {name: 'Buscar'}).click();
  await expect(page.getByText('23 resultados')).toBeVisible();
  await page.getByRole('button', {name: 'ir para home'}).click();
  const cartao = page.getByRole('button', {name: 'Fotografia'});
  const interesses = async () => (await server.control.received('salvarInteressado')).length;
  // Later counts are relative to this one, so requests from the setup don't matter.
  const antes = await interesses();
  // The first choice fails, and the card must remain usable for the second attempt. Waiting for
  // `antes + 1` makes sure this fault is used up before the next one is set.
  await server.control.fault('salvarInteressado', {status: 500});
  await cartao.click();
  await expect.poll(interesses).toBe(antes + 1);
  await server.control.fault('salvarInteressado', {hold: true});
  await tapTwice(cartao);
  // While the choice is being sent, neither of these may have an effect.
  await page.getByRole('button', {name: 'Confeitaria'}).click({force: true});
  // The click above is forced, which skips Playwright's check that the button can be reached, so
  // it is tried even if the page blocks it. Going back is tried in the same held state, before
  // `release` lets the answer through.
  await page.goBack();
  await server.control.release();

  await detalheDe(page, 'Fotografia');
  await expect(page.getByText('Gratuita*')).toBeVisible();
  await expect(page.getByText('resultados')).toBeHidden();
  // One request failed and one came from the double tap, which makes `antes + 2`. A higher number
  // would mean that the second tap or the other course got through.
  expect(await interesses()).toBe(antes + 2);
  const candidatos = await server.control.get<Record<string, {interesse?: object}>>('', 'candidatos');
  // An array in `toMatchObject` must have the same length, so this also proves that there is one
  // candidate, whose earlier interest was replaced.
  expect(Object.values(candidatos).map(({interesse}) => interesse)).toMatchObject([
    {curso: {idCurso: 'EPRO_FOT'}, polo: {idPolo: 'MGA'}},
  ]);

  // Detail pages opened earlier may have reported a view too, so only the latest counts.
  const visto = (await eventos(page, 'view_item')).at(-1);
  expect(visto).toContain('"item_id":"EPRO_FOT"');
  expect(visto).toContain('"item_category":"Profissionalizantes"');
  await tapTwice(page.getByRole('button', {name: 'Quero me inscrever'}));
  await expect.poll(() => eventos(page, 'add_to_cart')).toHaveLength(1);

  await preencherCadastro(page);
  await page.getByRole('button', {name: 'Continuar'}).click();
  await expect(page.getByText('Tudo certo, Maria da Silva!')).toBeVisible();
  const inscricoes = await server.control.get<Record<string, object[]>>('', 'inscricoes');
  // The server files enrolments under the CPF without its punctuation: 529.982.247-25 becomes
  // 52998224725.
  expect(inscricoes['52998224725']).toMatchObject([{cdCurso: 'EPRO_FOT', cdPolo: 'MGA'}]);
});

test('filters are set, taken along and cleared', async ({page, server}) => {
  await page.getByRole('button', {name: 'Filtros', exact: true}).click();
  await expect(page.getByText('Pesquisar por áreas de Cursos livres:')).toBeVisible();
  // With nothing ticked there is nothing to clear or to apply, so both buttons start disabled.
  await expect(page.getByRole('button', {name: 'Limpar Filtros'})).toBeDisabled();
  await expect(page.getByRole('button', {name: 'Filtrar'})).toBeDisabled();
  await page.getByRole('checkbox', {name: 'Técnico'}).click();
  await page.getByRole('checkbox', {name: 'Administração e Serviços'}).click();
  await page.getByRole('button', {name: 'Filtrar'}).click();
  await expect(page.getByRole('heading', {name: 'Técnico'})).toBeVisible();
  await expect(page.getByText('3 resultados')).toBeVisible();

  await server.control.fault('filtrarPorNichos', {status: 500});
  await page.getByRole('button', {name: 'Filtros', exact: true}).click();
  // The chosen filters must survive closing and reopening the panel. The same search is then sent
  // again and meets the fault.
  await expect(page.getByRole('checkbox', {name: 'Técnico'})).toBeChecked();
  await page.getByRole('button', {name: 'Filtrar'}).click();
  await expect(page.getByText('Houve um problema ao realizar a busca')).toBeVisible();
  // Results of the earlier search may not stay on show beside the error.
  await expect(page.getByText('Técnico em Logística')).toBeHidden();

  await page.getByRole('button', {name: 'limpar filtros'}).click();
  // Clearing the filters leads back to the course that was open before them.
  await detalheDe(page, 'Administração');
});

test('a name is searched as it is typed, never twice at once', async ({page, server}) => {
  await page.getByRole('button', {name: 'ir para home'}).click();
  await page.getByRole('button', {name: 'Ver todos os cursos'}).first().click();
  await expect(page.getByText('11 resultados')).toBeVisible();
  await expect(page.getByRole('heading', {name: 'Graduação'})).toBeVisible();

  const campo = page.getByRole('textbox', {name: 'Pesquisar curso'}).last();
  const buscas = () => server.control.received('filtrarPorNichos');
  await server.control.fault('filtrarPorNichos', {hold: true});
  await campo.fill('dir');
  // The second request is the one for "dir", and it is now held. Waiting for it ensures that "ped"
  // is typed while a search is under way.
  await expect.poll(buscas).toHaveLength(2);
  await campo.fill('ped');
  // A fixed wait is needed to show that nothing happens: a poll for 2 would pass at once, before a
  // wrong third request had time to leave.
  await page.waitForTimeout(1200);
  expect(await buscas()).toHaveLength(2);
  await server.control.release();
  await expect(page.getByText('1 resultados')).toBeVisible();
  await expect(page.getByRole('button', {name: 'Pedagogia, Graduação'})).toBeVisible();
  // Once "dir" is answered, the text typed meanwhile is searched, as request number 3, and its
  // result is the one that stays.
  expect(await buscas()).toHaveLength(3);

  await server.control.fault('filtrarPorNichos', {status: 500});
  await page.getByRole('button', {name: 'limpar busca'}).click();
  await expect(page.getByText('Houve um problema ao realizar a busca')).toBeVisible();
  await page.getByRole('button', {name: 'Recarregar'}).click();
  await expect(page.getByText('11 resultados')).toBeVisible();
  await page.getByRole('button', {name: /^Nutrição/}).click();
  await detalheDe(page, 'Nutrição');
  await expect(page.getByText('**Valor com 22.12% de desconto, sendo 12.12%')).toBeVisible();
});

test('the home page shows all or says what failed, and the short way leads to a course', async ({
  page,
  server,
}) => {
  await server.control.fault('getNichosConformeUnidadeEnsino', {status: 500});
  await page.getByRole('button', {name: 'ir para home'}).click();
  // The one failed answer is reported in four places. A single reload has to clear them all,
  // because the later click on "Recarregar" has no `first()` and Playwright refuses a locator that
  // matches several buttons.
  await expect(page.getByText('Não foi possível carregar os dados')).toHaveCount(4);
  await page.getByRole('button', {name: 'Recarregar'}).first().click();
  await expect(page.getByText('Criação e Imagem')).toBeVisible();

  // Set before the type of course is picked, since that choice loads the list of courses. The
  // reload then fetches it without the fault.
  await server.control.fault('filtrarPorNichos', {status: 500});
  await page.getByRole('button', {name: 'Modalidade'}).click();
  await page.getByText('PÓS-GRADUAÇÃO').click();
  await page.getByRole('button', {name: 'Recarregar'}).click();
  await page.getByRole('button', {name: 'Curso de interesse'}).click();
  await page.getByText('MBA em Gestão Estratégica de Pessoas').click();

  await server.control.fault('salvarInteressado', {status: 500});
  const selecionar = page.getByRole('button', {name: 'Selecionar'});
  await selecionar.click();
  await expect(page.getByText('Não foi possível acessar o curso, por favor, tente novamente')).toBeVisible();
  await page.getByRole('button', {name: 'OK'}).click();
  // The fault was used up by the first attempt, so the same button, with the choice still in
  // place, now opens the course.
  await selecionar.click();
  await detalheDe(page, 'MBA em Gestão Estratégica de Pessoas');
  await expect(page.getByText('**Valor referente à campanha Campanha de inverno')).toBeVisible();
  await expect(page.getByText('Conforme a Resolução nº 1')).toBeVisible();
});
