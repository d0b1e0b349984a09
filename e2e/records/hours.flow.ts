/*
 * Walks through the screen of hours and certificates: a failed list that is loaded again, a
 * certificate whose address is handed to a port, and one that appears in an iframe after a form
 * has been posted.
 */
import {screenAddress} from '../../App/core/navigation/screenAddress';
import {expect, readPort, test} from '../fixtures';

test.use({login: {username: '123456-7', password: 'norvel123'}});

test('hours and certificates; a competence certificate answers its form each time', async ({
  page,
  server,
}) => {
  await server.control.fault('getListaAtividadeComplementar', {status: 500});
  await page.goto(screenAddress('HorasProtocoladasScreen', undefined));
  await expect(
    page.getByText('Não foi possível carregar as informações de horas protocoladas.'),
  ).toBeVisible();
  await page.getByRole('button', {name: 'Recarregar'}).click();
  await expect(page.getByText('Horas: 12 h')).toBeVisible();

  await page.getByText('Certificados', {exact: true}).click();
  await expect(page.getByText('Semana acadêmica')).toHaveCount(1);
  await page.getByRole('button', {name: /Oficina de programação/}).click();
  // The port may be called a little after the click has returned, hence the poll.
  await expect
    .poll(async () => JSON.stringify(await readPort(page)))
    .toContain('certificado.php?idCertificado=8');

  // The loop value is the running total of posts: 1 after the first opening, 2 after the second,
  // so reopening may not reuse the earlier answer.
  for (const sent of [1, 2]) {
    await page.getByRole('button', {name: /Liderança/}).click();
    await expect(page.frameLocator('iframe').getByText('cdUsuario: 123456-7')).toBeVisible();
    expect(await server.control.received('POST /enade/certificado.php')).toHaveLength(sent);
    await page.getByRole('button', {name: 'Dispensar'}).click({position: {x: 200, y: 20}});
    await expect(page.locator('iframe')).toHaveCount(0);
  }
});
