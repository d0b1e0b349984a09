/*
 * Runs the forms that come before the signature in a browser: the guardian's data, the student's
 * personal data and the joint debtors. Each group signs in as one student, sets the records, rules
 * and faults on the local server, acts on the page and then compares what the server has stored.
 * Drafts of the guardian and debtor forms are followed through localStorage, where they must
 * outlive a reload and vanish once they are saved or given up. A held request stays open until the
 * test releases it, so the steps between show the form while it waits.
 */
import {screenAddress} from '../../App/core/navigation/screenAddress';
import {regrasProntas} from '../../local-server/main/accessRules';
import {expect, outlastHold, phoneBack, tapTwice, test} from '../fixtures';
import {perderRecibo} from '../messaging/perderRecibo';
import {campo, digitados, ERRADO, escolher, escolherDia, preencher, rotuloDe, selecao} from './campos';
import {abrirContrato, assinar, botao, login, sees} from './passos';

test.describe('a student under age', () => {
  const ALUNO = '923456-5';
  test.use(login(ALUNO));

  test('leaves the guardian form, fills it in later, and the guardian signs', async ({page, server}) => {
    // Without rules the app stays on the addressed screen, where a rule would open its own at the
    // start.
    await server.control.set(ALUNO, 'regras', []);
    await page.goto(screenAddress('DocumentosAssinaturaScreen'));
    await abrirContrato(page);
    await sees(page, 'Dados do responsável');
    await campo(page, 'Complemento').fill('Casa 2');
    // A click refuses a locator that matches several buttons, so last() picks the later one if
    // there are more.
    await botao(page, 'Voltar').last().click();
    await sees(page, 'Tivemos um problema ao abrir o seu contrato. Tente novamente.');
    // Without the guardian's data there must be no way to sign.
    await expect(botao(page, 'Assinar contrato')).toHaveCount(0);

    await botao(page, 'Recarregar').click();
    await expect(campo(page, 'Complemento')).toHaveValue('Casa 2');
    // Two values are wrong on purpose: the CPF ends in 4 where its check digits require 25, and
    // the mobile number has ten digits instead of nine.
    await preencher(page, {
      'Nome do responsável *': 'RITA PIRES',
      'CPF *': '52998224724',
      'RG *': '12.345.678',
      'Órgão expedidor do RG *': 'SSP',
      'Título de eleitor *': '123',
      'DDD *': ['44', '44'],
      'Telefone *': '32211234',
      'Celular *': '9998812345',
      'E-mail *': 'rita@example.com',
      'Profissão *': 'Professora',
      'Endereço *': 'Rua das Flores',
      'Número *': '12',
      'CEP *': '87013000',
      'Bairro *': 'Centro',
    });
    await escolherDia(page, 'Data de nascimento *');
    await escolherDia(page, 'Data de expedição do RG *');
    await escolher(page, 'Estado *', 'PR');
    await escolher(page, 'Cidade *', 'Londrina');
    // Another state drops the city chosen for the old one, so the name is the bare label again and
    // one field counts as missing.
    await escolher(page, 'Estado *', 'SP');
    await expect(selecao(page, 'Cidade *')).toHaveAccessibleName('Cidade *');
    await sees(page, 'Falta preencher 1 campo com asterisco (*)');
    await escolher(page, 'Cidade *', 'Campinas');
    await expect(page.getByText('Falta preencher')).toHaveCount(0);

    // The code of Campinas must have reached localStorage before the next step, because goto loads
    // the page anew and whatever isn't stored by then is lost.
    await expect.poll(() => digitados(page)).toContain('3509502');
    await page.goto(screenAddress('DocumentosAssinaturaScreen'));
    await abrirContrato(page);
    await expect(selecao(page, 'Cidade *')).toHaveAccessibleName(/Campinas/);
    // No field is empty now, so it is the wrong CPF alone that keeps the button disabled and its
    // label in the error colour.
    await expect(botao(page, 'Confirmar dados')).toBeDisabled();
    await expect(rotuloDe(page, 'CPF *')).toHaveCSS('color', ERRADO);
    await campo(page, 'CPF *').fill('52998224725');
    await expect(rotuloDe(page, 'CPF *')).not.toHaveCSS('color', ERRADO);

    // The fault hits one request: the first confirmation fails and keeps the form as it is, and
    // the second one goes through without typing anything again.
    await server.control.fault('postDadosResponsavelAssinatura', {status: 500});
    await botao(page, 'Confirmar dados').click();
    await sees(page, 'Erro!', 'Tivemos um problema ao atualizar os dados do responsável.');
    await botao(page, 'Confirmar dados').click();
    await sees(page, 'Sucesso!', 'Dados do responsável atualizados com sucesso!');
    // Once the server has the data, the draft must be gone.
    await expect.poll(() => digitados(page)).toBe('');
    // The server gets cleaned values: 12.345.678 loses its dots, 32211234 gains a hyphen, and
    // 9998812345 is cut to nine digits and becomes 99988-1234.
    expect(await server.control.get(ALUNO, 'responsavel')).toMatchObject({
      nrCpf: '52998224725',
      nrRg: '12345678',
      nrFone: '3221-1234',
      nrCelular: '99988-1234',
      dsUf: 'SP',
      cdEndMunicipio: '3509502',
      nrCep: '87013000',
      dsEndCompl: 'Casa 2',
    });
    await assinar(page);
    await sees(page, 'Aguardando assinatura do responsável');
    // The guardian signs for a student under age, so the signatory is the name typed into the
    // form. The array must also match in length, which means one signature.
    expect(await server.control.get(ALUNO, 'assinaturas')).toMatchObject([{nomeSignatarios: 'RITA PIRES'}]);
  });
});

test.describe('a student under age with a guardian', () => {
  const ALUNO = '933456-9';
  // The types are mixed as a server may send them: RG and city code are numbers, one date is a
  // string and the other a number, and the complement is null. The form has to cope with them and
  // give them back unchanged.
  const responsavel = {
    nmComplResp: 'RITA NEVES',
    dtNasc: '1980-05-10T00:00:00.000Z',
    nrCpf: '52998224725',
    nrRg: 12345678,
    dtRgExp: 642124800000,
    dsRgEmissor: 'SSP',
    nrTitEleitor: '123',
    nrDddFone: '44',
    nrFone: '3221-1234',
    nrDddCelular: '44',
    nrCelular: '99988-1234',
    dsEmail: 'rita@example.com',
    dsProfissao: 'Professora',
    dsUf: 'PR',
    cdEndMunicipio: 4115200,
    dsEndereco: 'Rua das Flores',
    nrEnd: '12',
    nrCep: '87013000',
    dsEndCompl: null,
    dsBairro: 'Centro',
    tpParentesco: 'Mãe',
  };
  test.use(login(ALUNO));

  test('confirms both records on the way from the rule to the signature', async ({page, server}) => {
    await server.control.set(ALUNO, 'responsavel', responsavel);
    await page.goto('/');
    await botao(page, 'Ok, vamos lá!').click();
    // The app mustn't wait for the deletion of a rule that doesn't ask for the signature.
    await server.control.fault('deleteRegra', {hold: true});
    await botao(page, 'Confirmar dados').click();
    await botao(page, 'OK').click();
    await sees(page, 'Dados do responsável');
    // The stored date is midnight UTC, which is still 9 May in time zones west of it. The form
    // must show the 10th all the same.
    await expect(selecao(page, 'Data de nascimento *')).toHaveAccessibleName(/10\/05\/1980/);
    await expect(selecao(page, 'Cidade *')).toHaveAccessibleName(/Maringá/);

    // Holding the request makes the busy state last long enough to be checked.
    await server.control.fault('postDadosResponsavelAssinatura', {hold: true});
    await botao(page, 'Confirmar dados').last().click();
    await expect(botao(page, 'Confirmar dados').last()).toHaveAttribute('aria-busy', 'true');
    await server.control.release();
    await sees(page, 'Docs. para Assinatura');
    // Confirming without a change must not alter a value or its type: the RG stays the number
    // 12345678 and the complement stays null, not an empty string. That is why this is toEqual and
    // not toMatchObject.
    expect(await server.control.get(ALUNO, 'responsavel')).toEqual(responsavel);
    // The length counts as well, so the rule about the personal data must be gone and only the one
    // for the signature is left.
    expect(await server.control.get(ALUNO, 'regras')).toMatchObject([
      {cdRegra: 'PRIMEIRO_ACESSO_ASSINATURA_CONTRATO'},
    ]);
  });

  test('does not type in again a guardian who could not be loaded', async ({page, server}) => {
    await server.control.set(ALUNO, 'responsavel', responsavel);
    await server.control.set(ALUNO, 'regras', []);
    // An empty form after a failed load would invite the student to type in a guardian who exists
    // already and to overwrite the record. The error must appear instead, and reloading must bring
    // the stored name.
    await server.control.fault('getDadosResponsavelAssinatura', {status: 500});
    await page.goto(screenAddress('DocumentosAssinaturaCadastroResponsavelScreen'));
    await sees(page, 'Ocorreu um erro na busca de dados');
    await botao(page, 'Recarregar').click();
    await expect(campo(page, 'Nome do responsável *')).toHaveValue('RITA NEVES');
  });
});

test.describe('a student who was born abroad', () => {
  const ALUNO = '973456-4';
  test.use(login(ALUNO));

  test('corrects the personal data, and nothing else changes', async ({page, server}) => {
    // Taken before any change, so that the comparison at the end can tell which fields were
    // touched.
    const antes = await server.control.get<object>(ALUNO, 'dadosCadastrais');
    await page.goto('/');
    await page.getByRole('button', {name: 'Dados pessoais'}).first().click();
    await sees(page, 'Atualize ou confirme seus dados');
    await campo(page, 'RG **').fill('52998224725');
    // For this student the state of birth is free text. The cursor goes to the end and the keys
    // are pressed one by one, since fill would replace "Córdoba" instead of adding to it.
    await campo(page, 'Estado Nascimento').press('End');
    await campo(page, 'Estado Nascimento').pressSequentially(' Norte');
    // The new state empties the city of residence, which is why the next confirmation is refused
    // and names that field.
    await escolher(page, 'Estado Residência', 'SP');
    await botao(page, 'Confirmar dados').click();
    await sees(
      page,
      'Os campos marcados com asterisco (*) são obrigatórios',
      'Verifique o preenchimento',
      'Cidade Residência *',
    );
    await botao(page, 'OK').click();
    await escolher(page, 'Cidade Residência *', 'Campinas');

    // After the failure the form must keep the corrections, because the next attempt sends them
    // without typing them again.
    await server.control.fault('postDadosCadastrais', {status: 500});
    await botao(page, 'Confirmar dados').click();
    await sees(page, 'Não foi possível atualizar seus dados. Tente novamente.');
    await botao(page, 'OK').click();
    // Two quick taps must lead to a single request; the count below proves it.
    await tapTwice(botao(page, 'Confirmar dados'));
    await sees(page, 'Parabéns!', 'Os seus dados cadastrais foram atualizados com sucesso');
    await expect(page).toHaveURL(/HomeScreen/);

    // The earlier record is spread in first, so every field except the four listed after it must
    // still have its old value.
    expect(await server.control.get(ALUNO, 'dadosCadastrais')).toMatchObject({
      ...antes,
      rg_num: '52998224725',
      ufNascimento: 'Córdoba Norte',
      uf: 'SP',
      municipio: '3509502',
    });
    const pedidos = (await server.control.received()).map(({endpoint}) => endpoint);
    // One request is the failed one and one is for both taps; a third would mean that the second
    // tap was sent too.
    expect(pedidos.filter(endpoint => endpoint === 'postDadosCadastrais')).toHaveLength(2);
    // One for each state of residence, and none for the typed state of birth.
    expect(pedidos.filter(endpoint => endpoint === 'getCidadesPorEstado')).toHaveLength(2);
  });

  test('corrections that take too long are awaited by the form that opens next', async ({page, server}) => {
    const abrir = () => page.getByRole('button', {name: 'Dados pessoais'}).first().click();
    // Installed before the page opens, so that the app's timers run on the controlled clock from
    // the start.
    await page.clock.install();
    await page.goto('/');
    await abrir();
    await campo(page, 'Complemento').fill('Casa 9');
    await server.control.fault('postDadosCadastrais', {hold: true});
    await botao(page, 'Confirmar dados').click();
    await expect(botao(page, 'Confirmar dados')).toHaveAttribute('aria-busy', 'true');
    // While the corrections are on their way, going back must leave the form open. Only after
    // outlastHold does the test go back again and open the form anew.
    await phoneBack(page);
    await expect(page).toHaveURL(/AtualizarDadosScreen/);

    await outlastHold(page);
    await phoneBack(page);
    await abrir();
    await expect(page).toHaveURL(/AtualizarDadosScreen/);
    // The request comes from the form that was left, yet its success must be reported in the one
    // that is open now, which then shows the saved complement.
    await server.control.release();
    await sees(page, 'Parabéns!');
    await botao(page, 'OK').click();
    await expect(campo(page, 'Complemento')).toHaveValue('Casa 9');
  });

  test('loads again only what failed, and loses nothing typed', async ({page, server}) => {
    // Just one of the form's requests fails; the others have their answers when the reload is
    // pressed.
    await server.control.fault('getDadosPaisEstrangeiro', {status: 500});
    await page.goto(screenAddress('AtualizarDadosScreen'));
    await sees(page, 'Ocorreu um erro na busca de dados');
    await botao(page, 'Recarregar').click();
    await campo(page, 'Complemento').fill('Casa 2');
    // This failure comes after typing, so the reload must fetch the cities and leave "Casa 2" in
    // its field.
    await server.control.fault('getCidadesPorEstado', {status: 500});
    await escolher(page, 'Estado Residência', 'MG');
    await botao(page, 'Recarregar').click();
    await expect(campo(page, 'Complemento')).toHaveValue('Casa 2');
    await escolher(page, 'Cidade Residência *', 'Uberlândia');
    const pedidos = (await server.control.received()).map(({endpoint}) => endpoint);
    // Two reloads and still one request for the states: what has arrived once isn't fetched again.
    expect(pedidos.filter(endpoint => endpoint === 'getRecuperaDadosEstado')).toHaveLength(1);
  });
});

test.describe('a student with a rule to update the data', () => {
  const ALUNO = '123456-7';
  // Borrows the shape of the signature rule, but with a code of its own and without an address, so
  // it asks for the personal data instead of the contract.
  const regra = {...regrasProntas.assinaturaContrato, cdRegra: 'ATUALIZAR_CADASTRO_2026', dsUrl: null};
  test.use(login(ALUNO));

  test('fills in what is asked for, and the rule is gone', async ({page, server}) => {
    await server.control.set(ALUNO, 'regras', [regra]);
    // The server names the fields to be filled in as one string separated by commas. The form
    // marks them with an asterisk, even those that are optional otherwise, such as the complement.
    await server.control.change(ALUNO, 'dadosCadastrais', {
      campo_para_atualizar: 'bairro, polo, end_compl, canalComunicacao',
    });
    await page.goto('/');
    await botao(page, 'Ok, vamos lá!').click();
    await sees(page, 'Atualize ou confirme seus dados');
    // The missing channel alone keeps the button disabled. Once it is chosen, the button works,
    // and the fields still missing are reported after the press.
    await expect(botao(page, 'Confirmar dados')).toBeDisabled();
    await expect(rotuloDe(page, 'Canal de comunicação *')).toHaveCSS('color', ERRADO);
    await escolher(page, 'Canal de comunicação *', 'SMS');
    await botao(page, 'Confirmar dados').click();
    await botao(page, 'OK').click();
    // Closing the message must bring the fields still to be filled in into view.
    await expect(campo(page, 'Complemento *')).toBeInViewport();
    await preencher(page, {'Bairro *': 'Zona 7', 'Complemento *': 'Fundos'});
    await botao(page, 'Confirmar dados').click();
    await sees(page, 'Parabéns!');
    await expect(page).toHaveURL(/HomeScreen/);
    expect(await server.control.get(ALUNO, 'regras')).toEqual([]);
    // Of the fields asked for, polo is the one the test doesn't touch, and it must still hold 1.
    expect(await server.control.get(ALUNO, 'dadosCadastrais')).toMatchObject({
      bairro: 'Zona 7',
      end_compl: 'Fundos',
      polo: 1,
    });
  });
});

test.describe('a student of medicine', () => {
  const ALUNO = '943456-3';
  test.use(login(ALUNO));

  // These are the ten text fields with an asterisk. The selections are not among them, so the
  // count of missing fields is 10 once those are made.
  const devedor = (nome: string, cpf: string) => ({
    'Nome *': nome,
    'Data de Nascimento *': '10/05/1970',
    'E-mail *': 'devedor@example.com',
    'CPF *': cpf,
    'RG *': '1234567',
    'Órgão Expedidor *': 'SSP',
    'Endereço *': 'Rua A',
    'Bairro *': 'Centro',
    'Número *': '10',
    'CEP *': '87013000',
  });

  test('finds again what was typed of each debtor, until it is given up or the student signs out', async ({
    page,
    server,
  }) => {
    // Each call loads the page anew, so a value found afterwards comes from localStorage or from
    // the server, not from memory.
    const abrir = () => page.goto(screenAddress('DevedorSolidarioScreen', {flOrigemRegraAcesso: true}));
    const joana = {idAlunoDevSolidario: 7, nmDevedor: 'JOANA COUTO', nmPais: 'Brasil', dsEndereco: 'Rua A'};
    await server.control.set(ALUNO, 'regras', []);
    await server.control.set(ALUNO, 'devedores', [joana]);
    await abrir();
    // 31 February doesn't exist, so the label turns to the error colour although the date has all
    // its digits.
    await preencher(page, {'Nome *': 'PAULO COUTO', 'Data de Nascimento *': '31/02/1970'});
    await expect(rotuloDe(page, 'Data de Nascimento *')).toHaveCSS('color', ERRADO);
    await escolher(page, 'Nacionalidade *', 'Brasileira');
    await escolher(page, 'País *', 'Brasil');
    await escolher(page, 'Estado (sigla) *', 'PR');
    await escolher(page, 'Cidade *', 'Londrina');
    // Editing a stored debtor takes over the same form while a new one is half typed. The two
    // drafts must be kept apart.
    await botao(page, 'Editar JOANA COUTO').click();
    await expect(campo(page, 'Nome *')).toHaveValue('JOANA COUTO');
    await campo(page, 'Endereço *').fill('Rua B');
    // The draft is stored with some delay, and opening the page again before that would lose it.
    await expect.poll(() => digitados(page)).toContain('Rua B');

    await abrir();
    // After the reload the form starts with the new debtor, not with the one that was being
    // edited.
    await expect(campo(page, 'Nome *')).toHaveValue('PAULO COUTO');
    await expect(selecao(page, 'Nacionalidade *')).toHaveAccessibleName(/Brasileira/);
    await botao(page, 'Editar JOANA COUTO').click();
    // The server still has "Rua A", so "Rua B" can only come from the draft for this debtor.
    await expect(campo(page, 'Endereço *')).toHaveValue('Rua B');
    await expect(campo(page, 'Nome *')).toHaveValue('JOANA COUTO');
    // The first cancel gives up only the changes to JOANA COUTO and returns to the new debtor; the
    // second one gives up that draft too. After both nothing may be left in storage.
    await botao(page, 'Cancelar').click();
    await expect(campo(page, 'Nome *')).toHaveValue('PAULO COUTO');
    await expect(selecao(page, 'Cidade *')).toHaveAccessibleName(/Londrina/);
    await escolher(page, 'Cidade *', 'Maringá');
    await botao(page, 'Cancelar').click();
    await expect(campo(page, 'Nome *')).toHaveValue('');
    await expect.poll(() => digitados(page)).toBe('');

    await campo(page, 'Nome *').fill('RITA COUTO');
    // Makes sure there is a draft to delete; otherwise the empty result after signing out would
    // prove nothing.
    await expect.poll(() => digitados(page)).toContain('RITA COUTO');
    await page.goto('/');
    await botao(page, 'Mais opções').click();
    await page.getByRole('menuitem', {name: 'Sair'}).click();
    await expect(page).toHaveURL(/LoginScreen/);
    // Read once and not polled: when the login screen shows, the draft must already be gone, so
    // that the next user of the device doesn't find it.
    expect(await digitados(page)).toBe('');
  });

  test('names joint debtors on the way from the rule to the signature', async ({page, server}) => {
    await page.goto('/');
    await botao(page, 'Ok, vamos lá!').click();
    await botao(page, 'Confirmar dados').click();
    await sees(page, 'Parabéns!');
    await botao(page, 'OK').click();
    await sees(page, 'Nenhum devedor solidário adicionado.');
    // Without a debtor the way to the contract stays closed.
    await expect(botao(page, 'Confirmar Dados')).toBeDisabled();

    for (const [nome, cpf] of [
      ['JOANA COUTO', '52998224725'],
      ['PAULO COUTO', '12345678909'],
    ]) {
      // The selections come first, so that the count of missing fields covers exactly the ten that
      // devedor fills in. The state must precede the city, whose choices depend on it.
      await escolher(page, 'Nacionalidade *', 'Brasileira');
      await escolher(page, 'Estado Civil *', 'Solteiro');
      await escolher(page, 'País *', 'Brasil');
      await escolher(page, 'Estado (sigla) *', 'PR');
      await escolher(page, 'Cidade *', 'Londrina');
      await sees(page, 'Falta preencher 10 campos com asterisco (*)');
      await preencher(page, devedor(nome, cpf));
      if (nome === 'PAULO COUTO') {
        // Only the second debtor is refused first. The hold shows the waiting form, and then the
        // answer with status 400 arrives.
        await server.control.fault('postDevedorSolidario', {
          hold: true,
          status: 400,
          body: {errors: [{message: 'dsCpf: Documento recusado.'}]},
        });
        await botao(page, 'Adicionar').click();
        await expect(botao(page, 'Adicionar')).toHaveAttribute('aria-busy', 'true');
        // Going on while a debtor is still being saved would leave the list incomplete.
        await expect(botao(page, 'Confirmar Dados')).toBeDisabled();
        await server.control.release();
        // The text must match exactly, so the field name "dsCpf: " before the message may not be
        // shown.
        await sees(page, 'Documento recusado.');
        // After the refusal, the repeated attempt meets a lost receipt. The debtor must appear in
        // the list all the same, and the comparison at the end shows whether there was only one.
        await perderRecibo(page, /dados-devedor-solidario/);
      }
      await botao(page, 'Adicionar').click();
      await sees(page, nome);
    }
    await sees(
      page,
      'Atenção aluno, você já atingiu o limite de devedores solidários cadastrados, para cadastrar outro, remova ou altere um deles.',
    );
    // Two debtors are the limit, so the button for adding disappears.
    await expect(botao(page, 'Adicionar')).toHaveCount(0);

    await botao(page, 'Editar JOANA COUTO').click();
    await expect(campo(page, 'Data de Nascimento *')).toHaveValue('10/05/1970');
    // This is the CPF of the other debtor. Duplicates are refused when editing as well, while the
    // debtor's own number, typed in again below, must pass.
    await campo(page, 'CPF *').fill('12345678909');
    await botao(page, 'Salvar').click();
    await sees(page, 'Você já cadastrou um usuário com esse CPF.');
    await campo(page, 'CPF *').fill('52998224725');
    await campo(page, 'Nome *').fill('JOANA MARIA COUTO');
    await botao(page, 'Salvar').click();
    await sees(page, 'JOANA MARIA COUTO');

    await botao(page, 'Excluir PAULO COUTO').click();
    await sees(page, 'Deseja mesmo excluir o devedor solidário "PAULO COUTO"?');
    // The deletion itself works and only the list read after it fails. The reload must show the
    // list without the deleted debtor.
    await server.control.fault('getDevedoresSolidarios', {status: 500});
    await botao(page, 'SIM').click();
    await sees(page, 'Ocorreu um erro na busca de dados');
    await botao(page, 'Recarregar').click();
    await sees(page, 'JOANA MARIA COUTO');
    await expect(page.getByText('PAULO COUTO', {exact: true})).toHaveCount(0);
    await expect.poll(() => digitados(page)).toBe('');
    // The length must match too, so a second PAULO COUTO from the lost receipt would still be here
    // after one deletion. The birth date 10/05/1970 is stored as midnight three hours behind UTC,
    // hence 03:00 in the string.
    expect(await server.control.get(ALUNO, 'devedores')).toMatchObject([
      {
        nmDevedor: 'JOANA MARIA COUTO',
        dtNascimento: '1970-05-10T03:00:00.000Z',
        dsCpf: '52998224725',
        dsCep: '87013000',
        dsMunicipio: 'Londrina',
        nmConjuge: null,
      },
    ]);
    await botao(page, 'Confirmar Dados').click();
    await sees(page, 'Docs. para Assinatura');
    // Going back from the contract list leads to the debtors, who must still be there.
    await phoneBack(page);
    await sees(page, 'JOANA MARIA COUTO');
  });
});
