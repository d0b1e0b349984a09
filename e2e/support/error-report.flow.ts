/*
 * Drives the error report form against the local server and then compares what the server has
 * stored. Faults and refused permissions come first and a successful sending last, so the stored
 * list also proves that no earlier attempt got through. The first test covers blank text, a server
 * error and a double tap; the second covers refused access to files.
 */
import type {ReporteErro} from '../../App/api/main/ambiente/inicioTypes';
import {screenAddress} from '../../App/core/navigation/screenAddress';
import {eventosDe, expect, tapTwice, test} from '../fixtures';
import {lerAviso} from '../lerAviso';
import {ALUNO, botao, escolherArquivo, fotoEmBase64, login, negarArquivos, texto} from './passos';

test.use({login});

test('a report arrives once with its picture, whatever went wrong before', async ({page, server}) => {
  await page.goto('/');
  await botao(page, 'Mais opções').click();
  await page.getByRole('menuitem', {name: 'Reportar Erro'}).click();
  await botao(page, 'Confirmar').click();
  await expect(page.getByLabel('E-mail para contato *')).toHaveValue(
    'camila.duarte@aluno.drovenalia.example',
  );
  await expect(page.getByLabel('Usuário (R.A.) *')).toHaveValue(ALUNO);

  const mensagem = page.getByLabel('Mensagem', {exact: true});
  // Blanks and line breaks alone count as no message: the form must refuse them itself, without
  // asking the server.
  await mensagem.fill('  \n ');
  await botao(page, 'Confirmar').click();
  await lerAviso(page, 'ATENÇÃO!', 'Por favor, descreva com mais detalhes o que está ocorrendo.');
  expect(await server.control.received('postReportarErro')).toEqual([]);

  await mensagem.fill('A agenda <fecha>');
  await botao(page, /^Print da ocorrência \(opcional\)/).click();
  await escolherArquivo(page, () => botao(page, 'PROCURAR').click());
  await expect(botao(page, 'Remover o arquivo')).toBeVisible();
  await botao(page, 'OK').click();
  // The form shows the name it has made of the picked one: `Comprovante de março.v2.png` has lost
  // its spaces, its cedilla and its inner dot.
  await expect(botao(page, 'Print da ocorrência (opcional), Comprovante_de_marco_v2.png')).toBeVisible();

  // This fault answers one request only, so the sending after it succeeds with no `clearFaults` in
  // between.
  await server.control.fault('postReportarErro', {status: 500});
  await botao(page, 'Confirmar').click();
  await lerAviso(page, 'ATENÇÃO!', 'Houve um problema ao reportar o erro, tente novamente.');
  await expect(mensagem).toHaveValue('A agenda <fecha>');
  await tapTwice(botao(page, 'Confirmar'));
  await lerAviso(page, 'SUCESSO!', 'O erro foi reportado! Agradecemos o feedback!');
  await expect(mensagem).toHaveValue('');
  await expect(botao(page, 'Print da ocorrência (opcional)')).toBeVisible();

  const reportes = await server.control.get<ReporteErro[]>(ALUNO, 'reportesDeErro');
  // The list must hold exactly one report, although `Confirmar` was tapped once in vain and then
  // twice in a row. The angle brackets arrive unescaped, and the app adds three line breaks to the
  // message.
  expect(reportes).toEqual([
    {
      cdAluno: ALUNO,
      dsAlunoErro: 'A agenda <fecha>\n\n\n',
      dsDispositivo: expect.stringContaining('Número do Telefone: <br />'),
      nmAluno: 'CAMILA FERREIRA DUARTE',
      nmCurso: 'Engenharia de Software',
      dsEmail: 'camila.duarte@aluno.drovenalia.example',
      arquivos: [fotoEmBase64],
    },
  ]);
  await expect.poll(() => eventosDe(server, 'ReporteErroScreen')).toEqual(['ACESSO A TELA']);
  await page.goBack();
  await expect(texto(page, 'Teve problemas com nosso app?')).toHaveCount(0);
  await expect(page).toHaveURL(/HomeScreen|\/$/);
});

test('without access to files a report goes out as long as it has no picture', async ({page, server}) => {
  await page.goto(screenAddress('ReporteErroScreen'));
  const mensagem = page.getByLabel('Mensagem', {exact: true});
  await mensagem.fill('Abc');
  // This changes an object in the loaded page, so it has to come after `goto`.
  await negarArquivos(page);
  await botao(page, /^Print da ocorrência/).click();
  await escolherArquivo(page, () => botao(page, 'PROCURAR').click());
  await expect(botao(page, 'Remover o arquivo')).toBeVisible();
  await botao(page, 'OK').click();
  await botao(page, 'Confirmar').click();
  await lerAviso(
    page,
    'ATENÇÃO!',
    'Não foi possível reportar o erro, por favor, verifique as permissões de armazenamento',
  );
  await botao(page, /^Print da ocorrência/).click();
  await botao(page, 'Remover o arquivo').click();
  await botao(page, 'OK').click();
  await botao(page, 'Confirmar').click();
  await lerAviso(page, 'SUCESSO!', 'O erro foi reportado! Agradecemos o feedback!');
  const reportes = await server.control.get<ReporteErro[]>(ALUNO, 'reportesDeErro');
  // A report without a picture carries one `null`, not an empty list. Arrays are compared by
  // length too, so the refused attempt must have left nothing behind.
  expect(reportes).toMatchObject([{dsAlunoErro: 'Abc\n\n\n', arquivos: [null]}]);
});
