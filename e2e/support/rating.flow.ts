/*
 * Checks that a service rating is complete, is stored once and is not reported as failed when only
 * its answer went missing. The tests open a finished request from the sheet on the services
 * screen, answer two questions with stars and compare the server's stored rating or its count of
 * requests. A last test reads the list of accepted terms in its failed, empty and incomplete
 * states.
 */
import type {ServicoAndamento} from '../../App/api/ava/servicosTypes';
import {screenAddress} from '../../App/core/navigation/screenAddress';
import {expect, test} from '../fixtures';
import {perderRecibo} from '../messaging/perderRecibo';

const ALUNA = '123456-7';
test.use({login: {username: ALUNA, password: 'norvel123'}});

test('a rating needs both answers and arrives once, also when its receipt is lost', async ({
  page,
  server,
}) => {
  const pedidos = () => server.control.get<ServicoAndamento[]>(ALUNA, 'servicosEmAndamento');
  await page.goto(screenAddress('ServicosScreen'));
  // The sheet has to be opened and filtered anew after each return to the screen, so the test
  // calls this twice.
  const acompanhar = async () => {
    await page.getByRole('button', {name: 'Acompanhar protocolos'}).click();
    await page.getByRole('checkbox', {name: 'Concluidos'}).click();
  };
  await acompanhar();
  await page.getByRole('button', {name: 'Avaliar'}).first().click();
  await expect(page).toHaveURL(/ServicosAvaliacaoScreen/);
  const avaliar = page.getByRole('button', {name: 'Avaliar'});
  const estrela = (questao: RegExp, name: string) =>
    page.getByRole('radiogroup', {name: questao}).getByRole('radio', {name});

  await estrela(/^Em relação ao atendimento/, '5 estrelas').click();
  await avaliar.click();
  await expect(page.getByText('Utilize as estrelas para definir uma nota para o serviço!')).toBeVisible();
  await page.getByRole('button', {name: 'Ok'}).click();
  // With one question unanswered the form must stop by itself and send nothing.
  expect(await server.control.received('avaliarServico')).toHaveLength(0);

  await estrela(/necessidades foram atendidas/, '4 estrelas').click();
  await server.control.fault('avaliarServico', {status: 500});
  await avaliar.click();
  await expect(page.getByText('Ocorreu um erro, tente novamente mais tarde')).toBeVisible();
  await page.getByRole('button', {name: 'Ok'}).click();

  // From here on the server stores the rating but the app doesn't get the answer. The app must
  // still go back to the services as after a success.
  await perderRecibo(page, /satisfacao_servicos/);
  await avaliar.click();
  await expect(page).toHaveURL(/\/ServicosScreen/);
  // The answers are stored in another order than they were given: the 4 stars for the needs met
  // are `VL_PERG_1`, the 5 stars for the service are `VL_PERG_2`. An untouched comment is stored
  // as `null`.
  expect((await pedidos()).find(({solicitacao}) => solicitacao === 'SOL-4207')?.satisfacao).toEqual({
    ID_SOLICITACAO: 'SOL-4207',
    VL_PERG_1: 4,
    VL_PERG_2: 5,
    OBSERVACAO: null,
    TP_SISTEMA: 'SEC',
  });
  await acompanhar();
  await expect(page.getByRole('button', {name: 'Avaliado'}).first()).toBeVisible();
});

test('a rating that arrived after the app was closed is not told as a failure', async ({page, server}) => {
  const avaliar = async () => {
    await page.goto(screenAddress('ServicosScreen'));
    await page.getByRole('button', {name: 'Acompanhar protocolos'}).click();
    await page.getByRole('checkbox', {name: 'Concluidos'}).click();
    await page.getByRole('button', {name: 'Avaliar'}).first().click();
    // The closing sheet of requests has buttons of the same name.
    await expect(page.getByRole('radiogroup')).toHaveCount(2);
    await expect(page.getByRole('button', {name: 'Avaliar'})).toHaveCount(1);
    // Gives 5 stars to both questions, as the form needs an answer to each.
    for (const questao of await page.getByRole('radiogroup').all())
      await questao.getByRole('radio', {name: '5 estrelas'}).click();
  };
  const enviar = () => page.getByRole('button', {name: 'Avaliar'}).click();
  await server.control.fault('avaliarServico', {hold: true});
  await avaliar();
  await enviar();
  await expect.poll(() => server.control.received('avaliarServico')).toHaveLength(1);
  // The form is opened again before the release, while the server doesn't have the rating yet and
  // the list still offers `Avaliar`. Afterwards the request would count as rated.
  await avaliar();
  await server.control.release();
  // Waits until the first request is answered, so that the rating is stored before the second
  // attempt.
  await expect.poll(async () => (await server.control.received('avaliarServico'))[0].status).toBe(200);
  await enviar();
  await expect(page).toHaveURL(/\/ServicosScreen/);
  // The second attempt has found the rating on the server and ended as a success without sending
  // it again.
  expect(await server.control.received('avaliarServico')).toHaveLength(1);
});

test('accepted terms: not loaded, none, and one without a name', async ({page, server}) => {
  await server.control.fault('getListaDeAceites', {status: 500});
  await page.goto(screenAddress('ListaAceitesScreen'));
  await expect(page.getByText('Não foi possível carregar as informações.')).toBeVisible();
  await page.getByRole('button', {name: 'Recarregar'}).click();
  await expect(page.getByText('Não há registro de aceites realizado.')).toBeVisible();

  // The entry has neither a number nor a name. The screen shows 0 and `- -` in their place, and
  // turns `2025-03-10T14:05:09` into `10/03/2025, 14:05:09`.
  await server.control.set(ALUNA, 'aceites', [{cdUsuario: ALUNA, dhInsert: '2025-03-10T14:05:09'}]);
  await page.goto(screenAddress('ListaAceitesScreen'));
  await expect(page.getByText('ID: 0')).toBeVisible();
  await expect(page.getByText('ACEITE: - -', {exact: true})).toBeVisible();
  await expect(page.getByText('DATA ACEITE: 10/03/2025, 14:05:09')).toBeVisible();
});
