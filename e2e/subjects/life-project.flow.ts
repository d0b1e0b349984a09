/*
 * Drives the life-project subject in a browser and checks its lessons, poster, files, forum topic,
 * allies and photos against a controllable server. The tests enter through abrir, which loads the
 * subject's screen and taps one section by its button name. They then work the page by role and
 * label, disturb chosen requests through server.control, and compare what the page shows with what
 * the server holds or has received. A fault must be set before the tap that sends its request, and
 * a held answer has to be released before its effect can be awaited.
 */
import type {Page} from '@playwright/test';

import type {AliadoPlanoDeEstudo, FotoPlanoDeEstudo} from '../../App/api/ava/projetoDeVida';
import {screenAddress} from '../../App/core/navigation/screenAddress';
import {portrait} from '../../local-server/pictures';
import {eventosDe, expect, readPort, tapTwice, test} from '../fixtures';

test.use({login: {username: '123456-7', password: 'norvel123'}});

/**
 * For a string, exact demands the whole name, case included. Playwright ignores it for a regular
 * expression, so /^cronograma/ still finds a button whose name goes on after that word.
 */
const botao = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: true});
/**
 * Playwright clicks the middle of an element unless told otherwise. The point 200 across and 20
 * down from the top left corner keeps the click near the upper edge, away from a middle that an
 * open sheet may cover.
 */
const fecharFolha = (page: Page) =>
  page.getByRole('button', {name: 'Dispensar'}).click({position: {x: 200, y: 20}});

/**
 * Goes straight to the screen with the subject as its parameter, so no test here depends on the
 * home page. The section must be given as the full button name, number included.
 */
async function abrir(page: Page, secao: string) {
  const disciplina = {
    cdShortname: 'PVIDA_51_2026',
    nmDisciplina: 'PROJETO DE VIDA',
    dsCaminhoTemplate: 'template-vyra-projeto-de-vida-51',
  };
  await page.goto(screenAddress('DisciplinaScreen', {disciplina}));
  await botao(page, secao).click();
}

test('a section shows its lessons and plays its videos, each when it comes near', async ({page, server}) => {
  await abrir(page, '1. Apresentação');
  const video = page.frameLocator('iframe').locator('video');
  // A readyState of 4 means the browser has enough data to play on. It is polled because the video
  // loads some time after its frame appears.
  await expect.poll(() => video.evaluate((element: HTMLVideoElement) => element.readyState)).toBe(4);
  await fecharFolha(page);

  await botao(page, '10. Estabelecendo plano de ação').click();
  await expect(page.getByRole('heading', {name: 'Metas que cabem no calendário'})).toBeVisible();
  // The title of the section may appear just once while its sheet is open, so a second copy of it
  // would fail here.
  await expect(page.getByText('10. Estabelecendo plano de ação')).toHaveCount(1);
  const pedidos = async () => (await server.control.received('/aula-download/')).length;
  // Between two and four downloads may have been requested before the page scrolls. The fifth has
  // to wait until the last lesson comes near, which is what shows that videos are not all loaded
  // at once.
  await expect.poll(pedidos).toBeGreaterThan(1);
  expect(await pedidos()).toBeLessThan(5);
  await page.getByRole('heading', {name: 'Acompanhando o caminho'}).scrollIntoViewIfNeeded();
  await expect.poll(pedidos).toBe(5);

  // The accordion numbers count from zero: section 1 is logged as 0 and section 10 as 9. The list
  // is compared whole, so an extra or repeated event fails too.
  await expect
    .poll(() => eventosDe(server, 'TemplateVyraComponent'))
    .toEqual(['ACESSO AO ACCORDION | ACCORDION 0', 'ACESSO AO ACCORDION | ACCORDION 9']);
});

test('the poster stands under its lesson and opens in place of the sheet', async ({page}) => {
  await abrir(page, '2. Projeto de Vida - Atividade Avaliativa');
  await expect(page.getByRole('heading', {name: 'Cartaz dos Sonhos'})).toBeVisible();
  await botao(page, /VORTENAPRAXA/).click();
  await expect(page.getByText('Envie a imagem do seu cartaz.')).toBeVisible();
  // The heading of the lesson must be gone, not merely covered: the poster's sheet replaces the
  // lesson's.
  await expect(page.getByRole('heading', {name: 'Cartaz dos Sonhos'})).toHaveCount(0);
});

test('the files have a way back, and a failed one says so inside the sheet', async ({page, server}) => {
  await abrir(page, 'Arquivos');
  await expect(page.getByText('Plano de ensino')).toHaveCount(0);
  await botao(page, 'Material da disciplina').click();
  await server.control.fault('/files/', {status: 500, times: null});
  await botao(page, /^cronograma/).click();
  // The search is confined to the dialog, because a message shown elsewhere on the page would be
  // hard to see behind the open sheet.
  await expect(page.getByRole('dialog').getByText('Falha ao baixar.')).toBeVisible();
  await botao(page, 'Voltar de Material da disciplina').click();
  await expect(botao(page, 'Material da disciplina')).toBeVisible();
  // The failed download must not have reached the files port at all, so nothing was saved or
  // opened on the device.
  expect((await readPort(page)).filter(({port}) => port === 'files')).toEqual([]);
});

test('a topic of the social room opens the forum', async ({page}) => {
  await abrir(page, 'Sala do Café');
  await botao(page, /Conte um sonho seu à turma/).click();
  await expect(page).toHaveURL(/ForumScreen/);
});

test('allies who share an address stay apart, and a refused change gives nothing up', async ({
  page,
  server,
}) => {
  await abrir(page, '4. Equilibrando os pilares da vida');
  // The stored ally has to be listed before the form is used, since the next step counts on the
  // page knowing her address.
  await expect(page.getByText('Lúcia Duarte')).toBeVisible();
  // Fills all four fields, as a blank one can keep 'Salvar' disabled; a later test shows this for
  // the relationship.
  const preencher = async (nome: string, email: string) => {
    await page.getByLabel('Nome', {exact: true}).fill(nome);
    await page.getByLabel('Grau de Parentesco', {exact: true}).fill('Irmão');
    await page.getByLabel('Telefone', {exact: true}).fill('44999112233');
    await page.getByLabel('E-mail', {exact: true}).fill(email);
  };
  // The name is new and the address is Lúcia's, so the address alone causes the refusal.
  await preencher('Caio Duarte', 'lucia.duarte@exemplo.com');
  await botao(page, 'Salvar').click();
  await expect(page.getByText('Aliado já adicionado.')).toBeVisible();
  // Just the address is replaced. The save that follows works only if the refusal left the other
  // three fields filled.
  await page.getByLabel('E-mail', {exact: true}).fill('caio@exemplo.com');
  await botao(page, 'Salvar').click();
  await expect(botao(page, 'Editar Caio Duarte')).toBeEnabled();

  // Only a new entry is refused if another one has the same e-mail address.
  await botao(page, 'Editar Caio Duarte').click();
  await page.getByLabel('E-mail', {exact: true}).fill('lucia.duarte@exemplo.com');
  await botao(page, 'Salvar').click();
  await expect(page.getByText('lucia.duarte@exemplo.com')).toHaveCount(2);
  // The list shows the change before the server has it, and this request must not meet the fault below.
  await expect.poll(() => server.control.received('postAliadosProjetoDeVida')).toHaveLength(2);

  // The two requests counted above are Caio's creation and his edit; the duplicate was turned down
  // without sending one. This fault therefore meets the third, the change of name.
  await server.control.fault('postAliadosProjetoDeVida', {status: 500});
  await botao(page, 'Editar Caio Duarte').click();
  await page.getByLabel('Nome', {exact: true}).fill('Caio Prado');
  await botao(page, 'Salvar').click();
  await expect(page.getByText('Não foi possível salvar o aliado. Por favor, tente novamente.')).toBeVisible();
  // After a failed save the form keeps the new name for another try, while the list goes back to
  // the old one.
  await expect(page.getByLabel('Nome', {exact: true})).toHaveValue('Caio Prado');
  await expect(botao(page, 'Editar Caio Duarte')).toBeVisible();

  // Nothing is typed again: the fault served one request, so the same form now goes through.
  await botao(page, 'Salvar').click();
  const nomes = async () =>
    (await server.control.get<AliadoPlanoDeEstudo[]>('123456-7', 'aliados')).map(({NM_ALIADO}) => NM_ALIADO);
  // The order matters: the edited ally keeps his place after Lúcia and is not added as a third
  // entry.
  await expect.poll(nomes).toEqual(['Lúcia Duarte', 'Caio Prado']);

  // The answer to the save is disturbed, and two readings of the list fail as well, so the page
  // can't confirm the new entry. The form must keep Rita's data, and the second tap must not store
  // her twice: the last check of this test finds her name once.
  await server.control.fault('postAliadosProjetoDeVida', {end: 'half'});
  await server.control.fault('getListAliadosProjetoDeVida', {status: 500, times: 2});
  await preencher('Rita Lima', 'rita@exemplo.com');
  await botao(page, 'Salvar').click();
  await expect(page.getByLabel('Nome', {exact: true})).toHaveValue('Rita Lima');
  await botao(page, 'Salvar').click();
  await expect(botao(page, 'Editar Rita Lima')).toBeEnabled();

  await botao(page, 'Remover Lúcia Duarte').click();
  await botao(page, 'Excluir').click();
  await expect(page.getByText('Lúcia Duarte')).toHaveCount(0);
  await expect.poll(nomes).toEqual(['Caio Prado', 'Rita Lima']);
});

test('a photo is uploaded and removed; what the server refuses is told', async ({page, server}) => {
  await abrir(page, '5. Espiritualidade e fé como valores pessoais');
  const png = Buffer.from(
    'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
    'base64',
  );
  // The wait for the file chooser starts before the click, because an event fired before anyone
  // listens would be missed.
  const escolher = async () => {
    const chooser = page.waitForEvent('filechooser');
    await page.getByText('Selecionar foto').click();
    await (await chooser).setFiles({name: 'eu.png', mimeType: 'image/png', buffer: png});
  };
  await server.control.fault('saveProjetoDeVidaFoto', {status: 500});
  await botao(page, 'Adicionar foto: Fim do curso').click();
  await escolher();
  await expect(page.getByText('Ops! Tivemos um problema ao fazer o upload do arquivo.')).toBeVisible();
  await botao(page, 'OK').click();
  // The choice is made again without tapping 'Adicionar foto', so a failed first upload must leave
  // the way to pick a file open.
  await escolher();
  await expect(botao(page, 'Remover foto: Fim do curso')).toBeVisible();
  await expect(page.getByRole('img', {name: 'Foto: Fim do curso'})).toBeVisible();
  await botao(page, 'Remover foto: Fim do curso').click();
  await botao(page, 'Excluir').click();
  await expect(botao(page, 'Remover foto: Fim do curso')).toHaveCount(0);
  // The other photo must survive, which shows that the removal touched just the one that was
  // named.
  await expect(botao(page, 'Remover foto: Início do curso')).toBeVisible();
});

test('allies show at once and are saved once; a removal empties the form and can be refused', async ({
  page,
  server,
}) => {
  // The pattern wants the dot and at least one character after it, so it finds the rows of the
  // list and not the form's bare 'Nome' label.
  const nomes = page.getByText(/^Nome • ./);
  await abrir(page, '4. Equilibrando os pilares da vida');
  await expect(nomes).toHaveText(['Nome • Lúcia Duarte']);
  await page.getByLabel('Nome', {exact: true}).fill('Caio Reis');
  await page.getByLabel('Telefone', {exact: true}).fill('44988887777');
  await page.getByLabel('E-mail', {exact: true}).fill('caio@exemplo.com');
  // Two spaces count as empty, so a field that merely looks filled does not enable the button.
  await page.getByLabel('Grau de Parentesco', {exact: true}).fill('  ');
  await expect(botao(page, 'Salvar')).toBeDisabled();
  await page.getByLabel('Grau de Parentesco', {exact: true}).fill('Amigo');

  // With the answer held, the test can see the state in between: the new ally is listed already
  // but can't be removed yet. The double tap must add one row, not two.
  await server.control.fault('postAliadosProjetoDeVida', {hold: true});
  await tapTwice(botao(page, 'Salvar'));
  await expect(nomes).toHaveText(['Nome • Lúcia Duarte', 'Nome • Caio Reis']);
  await expect(botao(page, 'Remover Caio Reis')).toBeDisabled();
  await server.control.release();
  await expect(botao(page, 'Remover Caio Reis')).toBeEnabled();
  // An array given to toMatchObject must agree in length, so this also proves a single save. The
  // eleven digits 44988887777 are stored as (44) 98888-7777.
  expect(await server.control.get('123456-7', 'aliados')).toMatchObject([
    {NM_ALIADO: 'Lúcia Duarte'},
    {NM_ALIADO: 'Caio Reis', NR_TELEFONE: '(44) 98888-7777'},
  ]);

  // Lúcia is loaded into the form first, so that her removal has something to empty. The form
  // stays empty even though the server refuses, and she returns to the list after Caio instead of
  // in her old place.
  await botao(page, 'Editar Lúcia Duarte').click();
  await server.control.fault('deleteAliadosProjetoDeVida', {status: 500});
  await botao(page, 'Remover Lúcia Duarte').click();
  await botao(page, 'Excluir').click();
  await expect(page.getByLabel('Nome', {exact: true})).toHaveValue('');
  await expect(nomes).toHaveText(['Nome • Caio Reis', 'Nome • Lúcia Duarte']);

  await botao(page, 'Editar Caio Reis').click();
  await page.getByLabel('Nome', {exact: true}).fill('Caio Prado');
  // The failure is held back until the sheet has been closed. The notice must still appear then,
  // or the student would believe the change was saved.
  await server.control.fault('postAliadosProjetoDeVida', {status: 500, hold: true});
  await botao(page, 'Salvar').click();
  await fecharFolha(page);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await server.control.release();
  await expect(page.getByText('Não foi possível salvar o aliado. Por favor, tente novamente.')).toBeVisible();
});

test('a new photo takes the place of the old one; refused, the old one stays', async ({page, server}) => {
  const inicio = page.getByRole('img', {name: 'Foto: Início do curso'});
  const falha = page.getByText('Ops! Tivemos um problema ao fazer o upload do arquivo.');
  const guardadas = () => server.control.get<FotoPlanoDeEstudo[]>('123456-7', 'fotosDoProjeto');
  // Replacing takes two taps, one on the photo and one on 'Selecionar foto'. The second opens the
  // file chooser, so the wait is set up just before it.
  const trocar = async () => {
    await botao(page, 'Trocar foto: Início do curso').click();
    const chooser = page.waitForEvent('filechooser');
    await botao(page, 'Selecionar foto').click();
    await (await chooser).setFiles({name: 'eu.png', mimeType: 'image/png', buffer: portrait('eu')});
  };
  await abrir(page, '5. Espiritualidade e fé como valores pessoais');
  await server.control.fault('postFotoProjetoDeVida', {status: 500});
  await trocar();
  await expect(falha).toBeVisible();
  // A refused replacement closes the choice, unlike a refused first upload, so trocar has to start
  // from the photo again.
  await expect(botao(page, 'Selecionar foto')).toHaveCount(0);
  await botao(page, 'OK').click();
  // Read after the refused upload, so the old file name proves that the failure did not disturb
  // the stored photo.
  const [antiga] = await guardadas();
  expect(antiga.NM_ARQUIVO).toBe('foto-do-inicio.png');

  await trocar();
  await expect.poll(async () => (await guardadas())[0].NM_ARQUIVO).not.toBe(antiga.NM_ARQUIVO);
  // Spreading the old record demands the same values in every field but the file name. The photo
  // was thus changed in place, and the single element rules out a second record.
  expect(await guardadas()).toMatchObject([{...antiga, NM_ARQUIVO: expect.any(String)}]);
  await expect(botao(page, 'Selecionar foto')).toHaveCount(0);

  // The status is 200 and the refusal stands in the body, so the page must read msg and not rely
  // on the status. Holding the answer lets the test see the photo vanish first and come back after
  // the release.
  await server.control.fault('deleteFotoProjetoDeVida', {status: 200, body: {msg: 'false'}, hold: true});
  await botao(page, 'Remover foto: Início do curso').click();
  await botao(page, 'Excluir').click();
  await expect(inicio).toHaveCount(0);
  await server.control.release();
  await expect(inicio).toBeVisible();
});

test('a photo whose file is lost can be replaced, and leaves the other alone', async ({page, server}) => {
  // Set before the page opens, so the first load already meets a record whose file does not exist
  // beside one whose file does.
  await server.control.set('123456-7', 'fotosDoProjeto', {
    1: {ID_PLANO_DE_ESTUDO_FOTOS: 81, NM_ARQUIVO: 'inexistente.png', TP_FOTO: '1'},
    2: {ID_PLANO_DE_ESTUDO_FOTOS: 82, NM_ARQUIVO: 'foto-do-fim.png', TP_FOTO: '2'},
  });
  await abrir(page, '5. Espiritualidade e fé como valores pessoais');
  await expect(page.getByRole('img', {name: 'Foto: Fim do curso'})).toBeVisible();
  // The other picture is awaited first, so this zero is not read from a page that has yet to draw.
  // The record without a picture still offers its removal.
  await expect(page.getByRole('img', {name: 'Foto: Início do curso'})).toHaveCount(0);
  await expect(botao(page, 'Remover foto: Início do curso')).toBeVisible();
});
