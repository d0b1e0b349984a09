/*
 * Takes an applicant from the first screen through the choice of a course and the registration
 * form to the confirmation, and on to the enrolment steps. The helpers from passos fill in the
 * screens, while faults on the local server delay, cut or refuse answers at chosen points. The
 * main rule under test is that an application is made once, however its answer gets lost, while a
 * deliberate second one is still possible. For this the tests compare what the server has stored
 * with the requests it has received.
 */
import type {Page} from '@playwright/test';

import type {InscricaoCaptacao} from '../../App/api/gateway/candidatoTypes';
import {expect, readPort, tapAsOnPhone, test} from '../fixtures';
import type {LocalServer} from '../../local-server/start';
import {escolher, escolherCurso, maria, preencherCadastro, preencherDados} from './passos';

/**
 * The applications the server has stored, which can differ from the number of requests. They are
 * keyed by the digits of the CPF, so all other characters are removed first.
 */
const inscricoesDeMaria = async ({control}: LocalServer) =>
  (await control.get<Record<string, InscricaoCaptacao[]>>('', 'inscricoes'))[maria.cpf.replace(/\D/g, '')];

test('a degree course, from the login screen to the follow-up', async ({page, server}) => {
  await preencherDados(page);
  await escolherCurso(page);
  await page.getByText('Quero me inscrever').first().click();
  // The form stays hidden until a way of admission has been chosen.
  await expect(page.getByText('Preencha os campos abaixo')).toBeHidden();
  await page.getByRole('button', {name: 'Vestibular'}).click();
  await preencherCadastro(page);
  await page.getByRole('button', {name: 'Continuar'}).click();

  await expect(page.getByText('Tudo certo, Maria da Silva!')).toBeVisible();
  await expect(
    page.getByText('Sua inscrição foi concluída com sucesso. Agora você pode realizar sua matrícula!'),
  ).toBeVisible();
  expect(await inscricoesDeMaria(server)).toMatchObject([
    {cdCurso: 'EGRAD_ADM', nomePolo: 'MARINGÁ - PR', tpIngresso: 'VESTIBULAR'},
  ]);
  const [{body}] = await server.control.received('realizarInscricao');
  // The birth date goes out as year, month and day without a time, and a coupon that was never
  // given as null.
  expect(JSON.parse(body)).toMatchObject({
    dtNascimento: '1998-04-23',
    cdCep: '87050-390',
    dsEndereco: 'Avenida Guedner',
    dsNumero: '1610',
    cidade: {idCidade: '4115200'},
    cdCupom: null,
  });

  await page.getByRole('button', {name: 'Seguir para matrícula'}).click();
  await expect(page.getByText('Realizar o Vestibular', {exact: true})).toBeVisible();
  const eventos = (await readPort(page))
    .filter(({port, operation}) => port === 'analytics' && operation === 'event')
    .map(({args: [nome]}) => nome);
  // "view_item" is reported again whenever more of the course has loaded.
  expect([...new Set(eventos)]).toEqual([
    'generate_lead',
    'generate_lead_access',
    'view_item',
    'add_to_cart',
    'begin_checkout',
    'select_admission_type',
    'generate_application',
    'begin_registration',
  ]);
  // Going back from the enrolment leads to the start and not into the form that was already sent.
  await page.goBack();
  await expect(page.getByText('Inscreva-se')).toBeVisible();
});

test('who graduates only later applies for a postgraduate course', async ({page, server}) => {
  await preencherDados(page);
  await escolherCurso(page, 'PÓS-GRADUAÇÃO', 'Finanças Corporativas');
  await page.getByText('Quero me inscrever').first().click();
  const colacao = page.getByLabel('Data da colação *');
  const recusa = page.getByText('Data inválida ou maior que a data atual');
  // February has no 31st, and a lenient parser would turn this into a day in March. The date after
  // it lies in the future as well but is accepted, since the course may be applied for before
  // graduation.
  await colacao.fill('31/02/2099');
  await expect(recusa).toBeVisible();
  await colacao.fill('15/12/2099');
  await expect(recusa).toBeHidden();
  await page.getByText(/^Estou ciente de que é necessário/).click();
  await preencherCadastro(page);
  await page.getByRole('button', {name: 'Continuar'}).click();
  await expect(page.getByText('Tudo certo, Maria da Silva!')).toBeVisible();
  const [{body}] = await server.control.received('realizarInscricao');
  // Midnight of 15/12/2099 at three hours behind UTC is 03:00 in UTC on the same day.
  expect(JSON.parse(body)).toMatchObject({dtColacaoGraduacao: '2099-12-15T03:00:00.000Z'});
});

test('an address corrected and a coupon removed', async ({page, server}) => {
  await preencherDados(page);
  await escolherCurso(page);
  await page.getByText('Quero me inscrever').first().click();
  await page.getByRole('button', {name: 'Enem'}).click();
  await preencherCadastro(page, '01310-100');
  await expect(page.getByLabel('Endereço')).toHaveValue('Avenida Paulista');
  await expect(page.getByRole('button', {name: 'Cidade, São Paulo'})).toBeVisible();
  await page.getByLabel('Número').fill('');
  await expect(page.getByText('Falta preencher: Número')).toBeVisible();

  // A city belongs to its state, so another state empties the city and the form can't be sent. The
  // exact name below tells the empty field from 'Cidade, São Paulo'.
  await escolher(page, 'Estado', 'Paraná');
  await expect(page.getByRole('button', {name: 'Cidade', exact: true})).toBeVisible();
  await expect(page.getByRole('button', {name: 'Continuar'})).toBeDisabled();
  // The number need not be numeric, so 'S/N' fills the field and the city is all that is missing.
  await page.getByLabel('Número').fill('S/N');
  await expect(page.getByText('Falta preencher: Cidade')).toBeVisible();

  await page.getByLabel('CEP').fill('99999-999');
  await expect(page.getByText('não encontramos o CEP, tentar novamente?')).toBeVisible();

  // A code with path characters is answered like any other unknown coupon.
  await page.getByLabel('Cupom').fill('../pais');
  await page.getByRole('button', {name: 'aplicar'}).click();
  await expect(page.getByText('cupom inválido')).toBeVisible();
  await page.getByLabel('Cupom').fill('BEMVINDO10');
  await server.control.fault('buscarCupom', {status: 500});
  await page.getByRole('button', {name: 'aplicar'}).click();
  // Before that, the only "tentar novamente?" is the one for the CEP.
  await expect(page.getByText('não conseguimos consultar o cupom')).toBeVisible();
  await expect(page.getByText('cupom inválido')).toBeHidden();
  // The CEP and the coupon now both offer another try; that of the coupon comes last.
  await page.getByText('tentar novamente?').last().click();
  await expect(page.getByText('10% de desconto nas mensalidades')).toBeVisible();

  // A CEP that is found brings back the state's city, Maringá, but must not touch the number typed
  // by hand.
  await page.getByLabel('CEP').fill('87050-390');
  await expect(page.getByRole('button', {name: 'Cidade, Maringá'})).toBeVisible();
  await expect(page.getByLabel('Número')).toHaveValue('S/N');
  await expect(page.getByText('Falta preencher')).toBeHidden();
  await page.getByRole('button', {name: 'remover'}).click();
  await page.getByRole('button', {name: 'Continuar'}).click();
  await expect(page.getByText('Tudo certo, Maria da Silva!')).toBeVisible();
  const [{body}] = await server.control.received('realizarInscricao');
  // A removed coupon is sent as null, just as if there had never been one.
  expect(JSON.parse(body)).toMatchObject({cdTipoIngresso: 'ENEM', cdCep: '87050-390', cdCupom: null});
});

/**
 * Leaves the form filled in and one press on 'Continuar' short of being sent. Pass false for
 * flAbrir when the test has already pressed 'Inscreva-se' itself.
 */
const abrirCadastro = async (page: Page, flAbrir = true) => {
  await preencherDados(page, flAbrir);
  await escolherCurso(page);
  await page.getByText('Quero me inscrever').first().click();
  await page.getByRole('button', {name: 'Vestibular'}).click();
  await preencherCadastro(page);
};

/** The second of two taps comes a moment after the button has changed. */
const tocarDeNovo = async (rotulo: string) => {
  // This runs inside the page, where nothing of the test's scope exists, so the helper has to be
  // defined here and the label passed in.
  const achar = () =>
    [...document.querySelectorAll('[role=button]')].find(({textContent}) => textContent === rotulo);
  // Looks once per frame until the button with the new label is there.
  while (!achar()) await new Promise(requestAnimationFrame);
  await new Promise(resolve => setTimeout(resolve, 100));
  // Finds the button anew, as it may have been drawn again during the pause.
  const {x, y, width, height} = achar()!.getBoundingClientRect();
  // Clicks whatever lies on top at the button's centre, as a finger would, so a cover over the
  // button catches the tap.
  (document.elementFromPoint(x + width / 2, y + height / 2) as HTMLElement).click();
};

test('a coupon is applied, refused or deleted before the application goes out, never left out', async ({
  page,
  server,
}) => {
  const [cupom, aplicar, continuar] = [
    page.getByLabel('Cupom'),
    page.getByRole('button', {name: 'aplicar'}),
    page.getByRole('button', {name: 'Continuar'}),
  ];
  const aviso = page.getByText('Toque em “aplicar” para usar o cupom, ou apague-o.');
  await abrirCadastro(page);
  // Blanks alone count as no coupon and don't hold up the form.
  await cupom.fill('  ');
  await expect(continuar).toBeEnabled();
  await cupom.fill('ANTIGO5');
  await expect(aviso).toBeVisible();
  await expect(continuar).toBeDisabled();
  await aplicar.click();
  await expect(page.getByText('cupom inválido')).toBeVisible();
  // A space at the end doesn't change the code, so the refusal still stands and the form may go
  // out.
  await cupom.press('End');
  await cupom.pressSequentially(' ');
  await expect(continuar).toBeEnabled();

  // 'ANTIGO5 0' is a different code; the old verdict lapses and the form waits until the new one
  // has been applied.
  await cupom.pressSequentially('0');
  await expect(page.getByText('cupom inválido')).toBeHidden();
  await expect(continuar).toBeDisabled();
  await server.control.fault('buscarCupom', {status: 500});
  await aplicar.click();
  await expect(page.getByText('não conseguimos consultar o cupom')).toBeVisible();
  await expect(page.getByText('cupom inválido')).toBeHidden();
  // A failed lookup doesn't hold the applicant up: as after a refusal, the result has been shown
  // and the form may go out.
  await expect(continuar).toBeEnabled();

  // The leading space is dropped on the way; the request at the end carries plain 'BEMVINDO10'.
  await cupom.fill(' BEMVINDO10');
  await expect(aviso).toBeVisible();
  await server.control.fault('buscarCupom', {hold: true});
  await aplicar.click();
  await expect(aviso).toBeHidden();
  await expect(continuar).toBeDisabled();
  // The two must run together: 'remover' appears only once the held answer is released, so waiting
  // for the tap first would never end. The late second tap lands on the changed button and must
  // not remove the coupon just applied.
  await tapAsOnPhone(page, () =>
    Promise.all([page.evaluate(tocarDeNovo, 'remover'), server.control.release()]),
  );
  await expect(page.getByText('10% de desconto nas mensalidades')).toBeVisible();

  await server.control.fault('realizarInscricao', {hold: true});
  await continuar.click();
  // While the application is on its way, its coupon can't be changed any more.
  await expect(page.getByRole('button', {name: 'remover'})).toBeDisabled();
  await server.control.release();
  await expect(page.getByText('Tudo certo, Maria da Silva!')).toBeVisible();
  const [{body}] = await server.control.received('realizarInscricao');
  expect(JSON.parse(body)).toMatchObject({cdCupom: 'BEMVINDO10'});
});

test('an application whose answer gets lost is made once, also by who begins again', async ({
  page,
  server,
}) => {
  const continuar = page.getByRole('button', {name: 'Continuar'});
  await abrirCadastro(page);
  // A refusal is certain: the reason from the answer is shown, the form stays filled in, and it
  // may be sent again.
  await server.control.fault('realizarInscricao', {status: 400, body: {dsErro: 'CPF já inscrito'}});
  await continuar.click();
  await expect(page.getByText('CPF já inscrito')).toBeVisible();
  await page.getByRole('button', {name: 'OK'}).click();
  await expect(page.getByLabel('Número')).toHaveValue('1610');

  // The service takes the application, but its answer breaks off. The app then asks for the list
  // of applications, and as that fails too, it can't tell the applicant how it ended.
  await server.control.fault('realizarInscricao', {end: 'half'});
  await server.control.fault('postListaConcursoLyceum', {status: 500, times: 2});
  await continuar.click();
  await expect(page.getByText(/^Não foi possível confirmar se a operação foi concluída/)).toBeVisible();

  await abrirCadastro(page);
  await continuar.click();
  await expect(page.getByText('Tudo certo, Maria da Silva!')).toBeVisible();
  expect(await inscricoesDeMaria(server)).toHaveLength(1);
  // The refused request and the one with the broken answer. The third attempt finds the
  // application in the list and sends nothing, which is why one is stored.
  expect(await server.control.received('realizarInscricao')).toHaveLength(2);

  // Both failures are used up by the first press, so the second one gets through.
  await server.control.fault('postListaConcursoLyceum', {status: 404, times: 2});
  await page.getByRole('button', {name: 'Seguir para matrícula'}).click();
  await expect(page.getByText('volte para tela inicial e clique em "Minha inscrição"')).toBeVisible();
  await page.getByRole('button', {name: 'OK'}).click();
  await page.getByRole('button', {name: 'Seguir para matrícula'}).click();
  await expect(page.getByText('Realizar o Vestibular', {exact: true})).toBeVisible();
});

test('a second application takes no place of the first, and what is being sent holds still', async ({
  page,
  server,
}) => {
  await preencherDados(page);
  // Holds the request that opening a course sends, to go back while it is under way.
  await server.control.fault('salvarInteressado', {hold: true});
  await escolherCurso(page);
  await expect.poll(() => server.control.received('salvarInteressado')).toHaveLength(1);
  await page.goBack();
  // The choices must still be there, and after the release the course opens as if nobody had gone
  // back.
  await expect(page.getByRole('button', {name: 'Cidade do Polo, MARINGÁ - PR'})).toBeVisible();
  await server.control.release();
  await page.getByText('Quero me inscrever').first().click();
  await page.getByRole('button', {name: 'Vestibular'}).click();
  await preencherCadastro(page);
  await page.getByRole('button', {name: 'Continuar'}).click();
  await expect(page.getByText('Tudo certo, Maria da Silva!')).toBeVisible();

  await page.goBack();
  await expect(page.getByText('Inscreva-se')).toBeVisible();
  await abrirCadastro(page);
  await page.getByRole('button', {name: 'Continuar'}).click();
  await expect(page.getByText('Tudo certo, Maria da Silva!')).toBeVisible();
  // The first application was confirmed to the applicant, so the same course chosen again is a new
  // wish and is stored as a second one.
  expect(await inscricoesDeMaria(server)).toHaveLength(2);
});

test('an application that is accepted while the applicant fills everything in again is made once', async ({
  page,
  server,
}) => {
  // Without an installed clock the 20 seconds below would have to pass in real time.
  await page.clock.install();
  await abrirCadastro(page);
  await server.control.fault('realizarInscricao', {hold: true});
  await page.getByRole('button', {name: 'Continuar'}).click();
  await expect.poll(() => server.control.received('realizarInscricao')).toHaveLength(1);
  // After this wait the form can be left although the answer is still held.
  await page.clock.fastForward(20_000);
  await page.goBack();
  await page.getByText('Inscreva-se').click();
  // The service accepts the application only now, when the applicant has already begun again.
  await server.control.release();
  await abrirCadastro(page, false);
  await page.getByRole('button', {name: 'Continuar'}).click();
  await expect(page.getByText('Tudo certo, Maria da Silva!')).toBeVisible();
  expect(await inscricoesDeMaria(server)).toHaveLength(1);
  // The second press finds the accepted application and sends no request of its own.
  expect(await server.control.received('realizarInscricao')).toHaveLength(1);
});

test('an application in doubt is not replaced by another course', async ({page, server}) => {
  await abrirCadastro(page);
  await server.control.fault('realizarInscricao', {end: 'half'});
  // Keeps the app from finding out whether the first application was made.
  await server.control.fault('postListaConcursoLyceum', {status: 500, times: 2});
  await page.getByRole('button', {name: 'Continuar'}).click();
  await page.getByRole('button', {name: 'Fechar'}).click();
  await page.goBack();
  await expect(page.getByText('Inscreva-se')).toBeVisible();
  await preencherDados(page);
  await escolherCurso(page, 'GRADUAÇÃO', 'Pedagogia');
  await page.getByText('Quero me inscrever').first().click();
  await page.getByRole('button', {name: 'Vestibular'}).click();
  await preencherCadastro(page);
  await page.getByRole('button', {name: 'Continuar'}).click();
  await expect(page.getByText('Tudo certo, Maria da Silva!')).toBeVisible();
  // The application in doubt was in fact stored. The other course must neither be taken for it nor
  // overwrite it, so both are there in order.
  expect(await inscricoesDeMaria(server)).toMatchObject([{cdCurso: 'EGRAD_ADM'}, {cdCurso: 'EGRAD_PED'}]);
});

test('while people apply on the web, the enrolment site opens', async ({page, server}) => {
  await server.control.change('', 'servicos', {CAPTACAO_INSCRICAO_WEB: true});
  await page.goto('/');
  // Starts to wait before the click, as the popup could otherwise open unnoticed; it is awaited
  // further down.
  const site = page.waitForEvent('popup');
  await page.getByText('Inscreva-se').click();
  await expect(await site).toHaveURL(/\/inscricoes\/\?utm_source=optimize/);
  await expect(page.getByText('Inscreva-se')).toBeVisible();
  // No token was asked for, so the app hasn't begun an application of its own besides the site.
  expect(await server.control.received('postGerarToken')).toEqual([]);
});

test('what fails on the way can be tried again, and the university registers the course on the screen', async ({
  page,
  server,
}) => {
  // Both failures have to be used up before the message appears, so that the next try succeeds.
  await server.control.fault('postGerarToken', {status: 500, times: 2});
  await page.goto('/');
  await page.getByText('Inscreva-se').click();
  await expect(page.getByText('Ocorreu um erro ao inicializar as informações.')).toBeVisible();
  await page.getByRole('button', {name: 'Tentar novamente'}).click();

  await server.control.fault('getCidadePolo', {status: 500});
  // 'Inscreva-se' was pressed above, hence false.
  await preencherDados(page, false);
  await escolher(page, 'País', 'Brasil');
  await escolher(page, 'Tipo de Curso', 'GRADUAÇÃO');
  await escolher(page, 'Curso', 'Pedagogia');
  await escolher(page, 'Estado', 'Paraná');
  await expect(page.getByText('Não foi possível carregar os dados')).toBeVisible();
  await page.getByRole('button', {name: 'Recarregar'}).click();
  await escolher(page, 'Cidade do Polo', 'CURITIBA - PR');

  await server.control.fault('salvarInteressado', {status: 500});
  await page.getByRole('button', {name: 'Acessar'}).click();
  await expect(page.getByText('Não foi possível acessar o curso, por favor, tente novamente')).toBeVisible();
  await page.getByRole('button', {name: 'OK'}).click();
  await page.getByRole('button', {name: 'Acessar'}).click();
  await page.getByText('Quero me inscrever').first().click();
  // The course isn't offered in the applicant's state.
  await server.control.fault('getEstadosPorPaisCurso', {
    status: 200,
    body: [{idEstado: 16, nmEstado: 'Paraná'}],
    times: null,
  });
  await page.getByRole('button', {name: 'Transferência'}).click();
  await preencherCadastro(page, '01310-100');
  await expect(page.getByRole('button', {name: 'Cidade, São Paulo'})).toBeVisible();
  await page.getByRole('button', {name: 'Continuar'}).click();
  await expect(page.getByText('Tudo certo, Maria da Silva!')).toBeVisible();
  expect(await inscricoesDeMaria(server)).toMatchObject([
    {cdCurso: 'EGRAD_PED', nomePolo: 'CURITIBA - PR', tpIngresso: 'TRANSFERENCIA'},
  ]);
});

test('whoever has waited for a silent token service is told, and not made to wait again', async ({
  page,
  server,
}) => {
  await page.clock.install();
  await server.control.fault('createToken', {end: 'never', times: null});
  await page.goto('/');
  await page.getByText('Inscreva-se').click();
  // A function, so that the poll asks the server anew each time.
  const pedidos = () => server.control.received('createToken');
  await expect.poll(pedidos).toHaveLength(1);
  // Lets 20 seconds pass on the page's clock and fires the timers due within them, including the
  // one that gives up on the silent service.
  await page.clock.runFor(20_000);
  await expect(page.getByText('Ocorreu um erro ao inicializar as informações.')).toBeVisible();
  // After the timeout there is no second request, which would mean another wait of the same
  // length.
  expect(await pedidos()).toHaveLength(1);
});
