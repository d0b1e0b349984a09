/*
 * Plays the part of students who watch, mark and judge videos, and compares the screen with the
 * marks and events on the server. The first group begins without marks and goes through opinions,
 * a lost connection and the time after which a video counts as seen. The second has an earlier
 * comment, and loading it is made to fail and then to wait. That order matters, because an answer
 * given before the old one is known could overwrite it.
 */
import type {LocalServer} from '../../local-server/start';
import {expect, tapTwice, test} from '../fixtures';
import {ABERTURA, abrirEspaco, botao, eventosDoEspaco} from './espaco';

const MEDIADOR = 'Conheça seu mediador';
const PERGUNTA = 'Na sua opinião, o que podemos melhorar neste vídeo? (opcional)';

/**
 * Reads the marks from the server and not from the page, so a change shown but never saved doesn't
 * pass.
 */
const marcas = (server: LocalServer, aluno: string) =>
  server.control.get<{cdVideo: string}[]>(aluno, 'videosCalouro');

test.describe('a new student', () => {
  test.use({login: {username: '473456-1', password: 'norvel123'}});

  test('says what a video lacks; without a connection nobody thanks him, and the text stays', async ({
    page,
    server,
    context,
  }) => {
    await abrirEspaco(page);
    await botao(page, MEDIADOR).click();
    await expect(page.locator('iframe')).toHaveAttribute('srcdoc', /EXEMPLO_A02\?.*playsinline=1&autoplay=1/);
    await expect(page.getByText('Esse conteúdo foi útil?')).toBeVisible();
    await botao(page, 'Não').click();
    const campo = page.getByRole('textbox', {name: PERGUNTA});
    const salvas = () => marcas(server, '473456-1');
    // The fields that stay the same through this test. toEqual takes the whole list, so a second
    // row for the same video would fail.
    const salva = {cdSecao: 'AMBIENTACAO_CURSO', cdVideo: 'AMB_DUVIDAS_MEDIADOR', visualizado: false};
    await expect.poll(salvas).toEqual([{...salva, gostou: false, observacao: null}]);

    await context.setOffline(true);
    await campo.fill('Fale mais devagar');
    await botao(page, 'Enviar opinião').click();
    // Without a connection the error has to appear, the typed text has to stay and no thanks may
    // be shown.
    await expect(page.getByText('Não foi possível enviar sua opinião. Tente novamente.')).toBeVisible();
    await expect(campo).toHaveValue('Fale mais devagar');
    await expect(page.getByText('Obrigado por opinar!')).toHaveCount(0);

    await context.setOffline(false);
    // Both taps together may save and log one comment only.
    await tapTwice(botao(page, 'Enviar opinião'));
    await expect(page.getByText('Obrigado por opinar!')).toBeVisible();
    await expect(campo).toHaveCount(0);
    // No polling is needed here: the thanks come after a successful save.
    expect(await salvas()).toEqual([{...salva, gostou: false, observacao: 'Fale mais devagar'}]);

    await botao(page, 'Fechar').click();
    await botao(page, 'Voltar').click();
    // Leaving and coming back makes the page show the saved answer, not the one it had in memory.
    await page.getByRole('button', {name: 'Acesse o espaço calouro'}).click();
    await botao(page, MEDIADOR).click();
    await expect(botao(page, 'Não')).toHaveAttribute('aria-selected', 'true');
    await expect(campo).toHaveValue('Fale mais devagar');
    await botao(page, 'Sim').click();
    // Changing the answer to "Sim" also removes the comment that belonged to "Não".
    await expect.poll(salvas).toEqual([{...salva, gostou: true, observacao: null}]);

    const video = 'AMB_DUVIDAS_MEDIADOR';
    // "COMENTOU" stands here once, so neither the attempt without a connection nor the double tap
    // has left a line of its own.
    await expect
      .poll(() => eventosDoEspaco(server))
      .toEqual([
        ABERTURA,
        `ENTROU NO VÍDEO | AMBIENTACAO_CURSO | CARD - ${MEDIADOR} | ${video}`,
        `DESCURTIU | AMBIENTACAO_CURSO | FOI ÚTIL - NÃO | ${video}`,
        `COMENTOU | AMBIENTACAO_CURSO | ENVIAR OPINIÃO | ${video}`,
        ABERTURA,
        `ENTROU NO VÍDEO | AMBIENTACAO_CURSO | CARD - ${MEDIADOR} | ${video}`,
        `CURTIU | AMBIENTACAO_CURSO | FOI ÚTIL - SIM | ${video}`,
      ]);
  });

  test('has seen a video after 15 seconds, and takes that back by the switch', async ({page, server}) => {
    // The clock has to be replaced before the page loads, so that the app's timers run on it from
    // the start.
    await page.clock.install();
    await abrirEspaco(page);
    await botao(page, 'Gestão do Tempo 4.0 - Unidade 1').click();
    const visto = page.getByRole('switch', {name: 'Marcar como visto'});
    await expect(visto).not.toBeChecked();
    // Second by second, because a longer jump would also end the app's wait for the server's answer.
    await expect(async () => {
      // Each round moves the app's clock on by one second and then gives the switch 100 real
      // milliseconds to change. Without a pause between rounds, 15 seconds pass quickly.
      await page.clock.runFor(1000);
      await expect(visto).toBeChecked({timeout: 100});
    }).toPass({intervals: [0]});
    await botao(page, 'Fechar').click();
    await expect(page.getByText('1 / 7')).toBeVisible();

    // The card's name now ends in "visto", so finding it proves the mark as well.
    await botao(page, 'Gestão do Tempo 4.0 - Unidade 1, visto').click();
    await visto.click();
    await botao(page, 'Fechar').click();
    await expect(page.getByText('0 / 7')).toBeVisible();
    // Taking the mark back keeps the row and sets its value to false.
    await expect
      .poll(() => marcas(server, '473456-1'))
      .toEqual([expect.objectContaining({cdVideo: 'PED_GESTAO_TEMPO_UNIDADE_1', visualizado: false})]);
    const item = 'CONTEUDO_PEDAGOGICO | VISTO | PED_GESTAO_TEMPO_UNIDADE_1';
    // Other events, such as entering the video, don't contain "VISTO" and are left out.
    await expect
      .poll(async () => (await eventosDoEspaco(server)).filter(evento => evento.includes('VISTO')))
      .toEqual([`MARCOU | ${item}`, `DESMARCOU | ${item}`]);
  });
});

test.describe('a student who has commented on a video before', () => {
  test.use({login: {username: '363456-2', password: 'norvel123'}});

  test('can not write over the comment before it has come', async ({page, server}) => {
    // With times set to null the fault meets every request until it is cleared, so a retry by the
    // app can't slip through.
    await server.control.fault('buscarInteracoesEspacoCalouro', {status: 500, times: null});
    await abrirEspaco(page);
    await botao(page, MEDIADOR).click();
    await expect(page.getByText('Não foi possível carregar as informações.')).toBeVisible();
    // The old comment is still unknown, and an answer now could replace it.
    await expect(botao(page, 'Não')).toBeDisabled();
    await server.control.clearFaults();
    // Set after clearFaults, which would otherwise remove this one too.
    await server.control.fault('buscarInteracoesEspacoCalouro', {hold: true});
    await botao(page, 'Recarregar').click();
    await expect(page.getByText('Não foi possível carregar as informações.')).toHaveCount(0);
    await expect(botao(page, 'Não')).toBeDisabled();
    // The switch works while the marks are still on their way. The released answer must not undo
    // this choice, which the last check of the switch proves.
    await page.getByRole('switch').click();
    await server.control.release();
    await expect(page.getByRole('textbox', {name: PERGUNTA})).toHaveValue('O som está baixo');
    await expect(botao(page, 'Não')).toBeEnabled();
    await expect(page.getByRole('switch')).toBeChecked();

    // As if the phone's keyboard were open.
    await page.getByRole('textbox', {name: PERGUNTA}).click();
    await page.setViewportSize({width: 412, height: 480});
    // Field and send button must both fit into the low window, or the student would type without
    // seeing how to send.
    await expect(page.getByRole('textbox', {name: PERGUNTA})).toBeInViewport({ratio: 1});
    await expect(botao(page, 'Enviar opinião')).toBeInViewport({ratio: 1});
  });
});
