/*
 * Rates the freshman page and comments on it, then compares the screen with what the server has
 * stored. The first test goes the straight way, with a double tap, a closed sheet and a new visit
 * in between. The second makes the server refuse or lose answers and checks what the student can
 * still change. Faults are set before the click that is to meet them.
 */
import {expect, tapTwice, test} from '../fixtures';
import {ABERTURA, abrirEspaco, botao, eventosDoEspaco} from './espaco';

const PERGUNTA = 'O que podemos fazer para tornar o espaço calouro melhor? (opcional)';

test.use({login: {username: '473456-1', password: 'norvel123'}});

test('the page is rated once, and once commented on', async ({page, server}) => {
  await abrirEspaco(page);
  await botao(page, 'AVALIE SUA EXPERIÊNCIA').click();
  await expect(page.getByText('Qual a sua satisfação com o espaço calouro?')).toBeVisible();
  // Holding the answer keeps the loading state visible and lets the second tap fall while the
  // first request is still open.
  await server.control.fault('salvarSatisfacaoEspacoCalouro', {hold: true});
  await tapTwice(botao(page, 'Muito bom'));
  await expect(page.getByRole('progressbar', {name: 'Carregando'})).toBeVisible();
  await server.control.release();
  const campo = page.getByRole('textbox', {name: PERGUNTA});
  await campo.fill('Mais vídeos');

  // The position counts from the element's top left corner, so this click lands near its top and
  // not at its centre, which is the default.
  await botao(page, 'Dispensar').click({position: {x: 200, y: 60}});
  await expect(campo).toHaveCount(0);
  await botao(page, 'AVALIE SUA EXPERIÊNCIA').click();
  // The text was never sent, yet it has to survive the closing of the sheet.
  await expect(campo).toHaveValue('Mais vídeos');
  await botao(page, 'Enviar comentário').click();
  await expect(page.getByText('Obrigado por avaliar o espaço calouro')).toBeVisible();
  await botao(page, 'Fechar avaliação').click();
  await expect(page.getByText('Obrigado por avaliar o espaço calouro')).toHaveCount(0);

  // A new page load drops the state in memory, so the thanks must come from what was saved.
  await abrirEspaco(page);
  await botao(page, 'AVALIE SUA EXPERIÊNCIA').click();
  await expect(page.getByText('Obrigado por avaliar o espaço calouro')).toBeVisible();

  const salva = await server.control.get<{id: number}>('473456-1', 'satisfacaoCalouro');
  expect(salva).toMatchObject({valor: 5, observacao: 'Mais vídeos'});
  // The double tap on "Muito bom" must have led to one request only.
  expect(await server.control.received('salvarSatisfacaoEspacoCalouro')).toHaveLength(1);
  expect(await server.control.received('salvarComentarioSatisfacaoEspacoCalouro')).toHaveLength(1);
  const inicio = 'AVALIAÇÃO INÍCIO | SATISFACAO | ABA AVALIE SUA EXPERIÊNCIA';
  // Events may reach the server after the screen has changed, hence the polling. Each opening of
  // the sheet counts as a start, even the last one, where the rating is already complete.
  await expect
    .poll(() => eventosDoEspaco(server))
    .toEqual([
      ABERTURA,
      inicio,
      'AVALIAÇÃO FIM | SATISFACAO | ENVIAR AVALIAÇÃO | 5',
      inicio,
      `COMENTOU | SATISFACAO | ENVIAR COMENTÁRIO | ${salva.id}`,
      ABERTURA,
      inicio,
    ]);
});

test('a refused rating can be given again; one whose receipt was lost counts', async ({page, server}) => {
  // The faults are used up in order: "Bom" meets the 500, and "Ruim" is stored but its answer gets
  // lost.
  await server.control.fault('salvarSatisfacaoEspacoCalouro', {status: 500});
  await server.control.fault('salvarSatisfacaoEspacoCalouro', {end: 'lost'});
  await abrirEspaco(page);
  await botao(page, 'AVALIE SUA EXPERIÊNCIA').click();
  await botao(page, 'Bom').click();
  const erro = page.getByText('Não foi possível enviar sua avaliação. Tente novamente.');
  await expect(erro).toBeVisible();
  // The refused choice stays marked while the error is shown.
  await expect(botao(page, 'Bom')).toHaveAttribute('aria-selected', 'true');
  await botao(page, 'Ruim').click();
  await expect(page.getByRole('textbox', {name: PERGUNTA})).toBeVisible();
  await expect(erro).toHaveCount(0);

  // The message in the answer's body is shown to the student word for word.
  await server.control.fault('salvarComentarioSatisfacaoEspacoCalouro', {
    status: 409,
    body: {mensagem: 'Tente mais tarde.'},
  });
  await page.getByRole('textbox', {name: PERGUNTA}).fill('Nada');
  await botao(page, 'Enviar comentário').click();
  await expect(page.getByText('Tente mais tarde.')).toBeVisible();
  await page.getByRole('textbox', {name: PERGUNTA}).fill('');
  await botao(page, 'Enviar comentário').click();
  await expect(page.getByText('Obrigado por avaliar o espaço calouro')).toBeVisible();
  await expect(page.getByText('Tente mais tarde.')).toHaveCount(0);
  // "Ruim" counts as 1 although its receipt was lost, and the emptied comment is stored as null,
  // not as "Nada".
  expect(await server.control.get('473456-1', 'satisfacaoCalouro')).toMatchObject({
    valor: 1,
    observacao: null,
  });
});
