/*
 * Walks through the freshman page as a student does: in from Home or the menu, through stories and
 * cards, and out to links and other screens. After the visible steps, the tests compare the
 * complete list of usage events, so an event too many fails just like a missing one. Links open in
 * a second tab, while the app's own screens replace the page. The last group reads the course
 * details and makes sure that the password shown there isn't stored or sent on.
 */
import {boxOf, drag, expect, phoneBack, readPort, test} from '../fixtures';
import {ABERTURA, abrirEspaco, botao, eventosDoEspaco} from './espaco';

test.describe('a new student', () => {
  test.use({login: {username: '473456-1', password: 'norvel123'}});

  test('comes from Home and from the menu, and finds the page untouched', async ({page, server}) => {
    await page.goto('/');
    await page.getByRole('button', {name: 'Acesse o espaço calouro'}).click();
    await expect(page.getByRole('heading', {name: 'Boas-vindas da Drovenalia'})).toBeVisible();
    await expect(page.getByText('Conheça tudo sobre a sua graduação')).toBeVisible();
    const avaliar = botao(page, 'AVALIE SUA EXPERIÊNCIA');
    // The texts lie at different places on the page, and the rating button has to stay fully
    // visible wherever the page is scrolled to.
    for (const texto of ['0 / 3', '0 / 7', 'Encontre documentos, manuais e materiais de apoio']) {
      await page.getByText(texto).scrollIntoViewIfNeeded();
      await expect(avaliar).toBeInViewport({ratio: 1});
    }
    // Scrolling must not log anything, so the opening is still the only event.
    await expect.poll(() => eventosDoEspaco(server)).toEqual([ABERTURA]);

    await botao(page, 'Voltar').click();
    await botao(page, 'Abrir menu').click();
    await page.getByRole('button', {name: 'Espaço calouro', exact: true}).click();
    // Neither visit has opened a video, so the progress still stands at zero.
    await expect(page.getByText('0 / 3')).toBeVisible();
    await expect
      .poll(() => eventosDoEspaco(server))
      .toEqual([ABERTURA, 'ACESSO A TELA | TELA | MENU LATERAL']);
  });

  test('opens a story at its card and its link beside the app, and closes it by the back button', async ({
    page,
    server,
  }) => {
    await abrirEspaco(page);
    await botao(page, 'Siga a gente no Instagram').click();
    const cartao = page.getByText('Acompanhe novidades, bastidores e conteúdos exclusivos');
    // Full visibility shows that the story has opened at the chosen card and not at its beginning.
    await expect(cartao).toBeInViewport({ratio: 1});
    // The click below needs a single match, so the neighbouring cards must not expose their
    // buttons.
    await expect(botao(page, 'Saiba Mais')).toHaveCount(1);
    const aba = page.waitForEvent('popup');
    await botao(page, 'Saiba Mais').click();
    await expect((await aba).getByRole('heading')).toHaveText('Drovenalia no Instagram');
    // The link went to another tab, and the story in the app has to be still open behind it.
    await expect(cartao).toBeVisible();
    await phoneBack(page);
    await expect(cartao).toHaveCount(0);
    await expect(page.getByRole('heading', {name: 'Boas-vindas da Drovenalia'})).toBeVisible();

    await botao(page, 'Boas-vindas do Zuli').click();
    await expect(
      page.getByText('Seu amigo virtual para te ajudar em cada etapa da graduação'),
    ).toBeInViewport({ratio: 1});
    // The link's event carries an address whose host is left open, so only its start and end are
    // compared. The second story adds one line, as its link isn't used.
    await expect
      .poll(() => eventosDoEspaco(server))
      .toEqual([
        ABERTURA,
        'CLICOU | ATALHO | ATALHO - Siga a gente no Instagram',
        expect.stringMatching(/^CLICOU \| ATALHO \| ATALHO - Siga a gente no Instagram \| http.+instagram$/),
        'CLICOU | ATALHO | ATALHO - Boas-vindas do Zuli',
      ]);
  });

  test('goes on from the cards, which the mouse drags and the keyboard reaches', async ({page, server}) => {
    await abrirEspaco(page);
    const carteirinha = page.getByRole('button', {name: /^Carteirinha, Descontos/});
    const internacional = page.getByRole('button', {name: /^Internacionalização, Acesse/});
    await internacional.scrollIntoViewIfNeeded();
    const {x, y, width} = await boxOf(internacional);
    // Starts 20 pixels inside the card's right edge and pulls left by 0.6 of its width. For a card
    // 300 wide that is 180 pixels, and the row must cover the rest by itself to bring the next
    // card to the same left edge.
    await drag(page, [x + width - 20, y + 60], [-width * 0.6, 0]);
    await expect.poll(async () => Math.round((await carteirinha.boundingBox())!.x)).toBe(Math.round(x));
    // After a key press the browser treats the following focus as one from the keyboard. That
    // focus alone must bring the card back into place.
    await page.keyboard.press('Tab');
    await internacional.focus();
    await expect.poll(async () => Math.round((await internacional.boundingBox())!.x)).toBe(Math.round(x));

    const aba = page.waitForEvent('popup');
    await page.keyboard.press('Enter');
    await expect((await aba).getByRole('heading')).toHaveText('Internacionalização');
    await carteirinha.click();
    await expect(page).toHaveURL(/CarteirinhaScreen/);
    await botao(page, 'Voltar').click();
    await page.getByRole('button', {name: /^Financeiro, Acompanhe/}).click();
    await expect(page).toHaveURL(/FinanceiroScreen/);
    // The drag began on the "Internacionalização" card but must not count as a click: its single
    // line comes from the Enter key.
    await expect
      .poll(() => eventosDoEspaco(server))
      .toEqual([
        ABERTURA,
        expect.stringMatching(
          /^CLICOU \| DIFERENCIAIS \| DIFERENCIAIS - Internacionalização \| http.+internacionalizacao$/,
        ),
        'CLICOU | DIFERENCIAIS | DIFERENCIAIS - Carteirinha | CarteirinhaScreen',
        'CLICOU | ACESSO RAPIDO | ACESSO RAPIDO - Financeiro | FinanceiroScreen',
      ]);
  });
});

test.describe('the course details', () => {
  test.use({login: {username: '373456-6', password: 'norvel123'}});

  test('show what the study centre has, and an initial password that is kept nowhere', async ({
    page,
    server,
  }) => {
    await abrirEspaco(page);
    await expect(page.getByText('Seu Curso: Pedagogia')).toBeVisible();
    await expect(page.getByText('Polo: Londrina / PR')).toBeVisible();
    // Checked after the centre's name has appeared, so a missing phone line isn't just one that is
    // still loading.
    await expect(page.getByText(/^Telefone/)).toHaveCount(0);
    await expect(page.getByText('E-mail para o Office 365:')).toBeVisible();
    await expect(page.getByText('ra373456-6@alunos.norvel.example')).toBeVisible();
    const senha = 'Lo46584819604';
    await expect(page.getByText(`Senha: ${senha}`)).toBeVisible();
    await expect(
      page.getByText('Caso já tenha alterado esta senha, utiliza a nova senha cadastrada.'),
    ).toBeVisible();

    // Waits until the opening has been logged, so that this request is among those searched below.
    await expect.poll(() => eventosDoEspaco(server)).toEqual([ABERTURA]);
    // Spreading turns both stores into plain objects, keys and values included.
    const guardado = await page.evaluate(() => JSON.stringify([{...localStorage}, {...sessionStorage}]));
    const enviado = JSON.stringify([await server.control.received(), await readPort(page)]);
    // One search over the joined text covers the browser's stores, the requests to the server and
    // the calls to the phone.
    expect(guardado + enviado).not.toContain(senha);
  });
});
