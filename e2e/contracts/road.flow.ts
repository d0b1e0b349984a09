/*
 * Walks the whole road from the rule at the start to the open app, for an adult, a student under
 * age and a student of medicine. The confirmation of the personal data is common to all three;
 * then come the guardian or the debtors where the student needs them, and the signature. At the
 * end the flows compare the remaining rules, the signatures or the order of the requests that
 * followed.
 */
import type {Page} from '@playwright/test';

import {conselho, regrasProntas} from '../../local-server/main/accessRules';
import {expect, phoneBack, test} from '../fixtures';
import {abrirContrato, assinar, botao, depoisDaAssinatura, login, sees} from './passos';

const PRIMEIRO = 'libera PRIMEIRO_ACESSO_ASSINATURA_CONTRATO';

/**
 * Complete except for the e-mail address, so the guardian form needs just that one field before it
 * can be confirmed.
 */
const semEmail = {
  nmComplResp: 'RITA LACERDA',
  dtNasc: '1980-03-09',
  nrCpf: '52998224725',
  nrRg: '391234567',
  dtRgExp: '2001-07-02',
  dsRgEmissor: 'SSP',
  nrTitEleitor: '123456789012',
  nrDddFone: '44',
  nrFone: '3221-1234',
  nrDddCelular: '44',
  nrCelular: '99988-1234',
  dsEmail: '',
  dsProfissao: 'Enfermeira',
  dsUf: 'PR',
  cdEndMunicipio: '4115200',
  dsEndereco: 'Avenida Brasil',
  nrEnd: '1250',
  nrCep: '87013000',
  dsBairro: 'Centro',
};

async function confirmarDados(page: Page) {
  await botao(page, 'Ok, vamos lá!').click();
  await sees(page, 'Atualize ou confirme seus dados');
  await botao(page, 'Confirmar dados').click();
  await sees(page, 'Parabéns!', 'Os seus dados cadastrais foram atualizados com sucesso');
  await botao(page, 'OK').click();
}

test('an adult signs the first contract, from the login to the login that finds the app open', async ({
  page,
  server,
}) => {
  await page.goto('/');
  await botao(page, 'Entrar').click();
  // This flow signs in by hand instead of using login, because the login screen is part of the
  // road.
  await page.locator('#RATextField').fill('913456-2');
  await botao(page, 'Próximo').click();
  await page.locator('#SenhaTextField').fill('norvel123');
  await page.locator('#EntrarButton').click();
  await confirmarDados(page);
  await abrirContrato(page);
  await assinar(page);
  await sees(page, 'Contrato assinado!');
  await phoneBack(page);
  // The rules were met before the home screen was ever reached, so going back after the signature
  // leads to the login.
  await expect(page).toHaveURL(/LoginScreen/);
  expect(await server.control.get('913456-2', 'regras')).toEqual([]);
  expect(await server.control.get('913456-2', 'assinaturas')).toHaveLength(1);
});

test.describe('a student under age', () => {
  const ALUNO = '923456-5';
  test.use(login(ALUNO));

  test('names the guardian, can look at the rule meanwhile, and gets in once it is signed', async ({
    page,
    server,
  }) => {
    await server.control.set(ALUNO, 'responsavel', semEmail);
    const {pesquisa, assinaturaContrato} = regrasProntas;
    // The survey comes first as mere advice that can be skipped, so the contract is the second of
    // two rules and shows as "2/2".
    await server.control.set(ALUNO, 'regras', [conselho(pesquisa), assinaturaContrato]);
    await page.goto('/');
    await botao(page, 'Próximo').click();
    await confirmarDados(page);
    await sees(page, 'Dados do responsável');
    await page.getByLabel('E-mail').fill('rita@example.com');
    await botao(page, 'Confirmar dados').click();
    await abrirContrato(page);
    await assinar(page);
    // Each way out of the waiting screen must lead back to the rule, from where the student can
    // open the waiting screen again.
    const saidas = [
      () => botao(page, 'Verificar mais tarde').click(),
      () => botao(page, 'Voltar').click(),
      () => phoneBack(page),
      () => page.goBack(),
    ];
    for (const sair of saidas) {
      await sees(page, 'Aguardando assinatura do responsável');
      await sair();
      await sees(page, '2/2');
      // The guardian signs only in the last of the four rounds, before the rule is opened again.
      // The first three rounds therefore find the contract unsigned, and the loop ends on the
      // screen that reports the signature.
      if (sair === saidas.at(-1)) await server.control.change(ALUNO, 'contrato', {status: 'Assinado'});
      await botao(page, 'Ok, vamos lá!').click();
    }
    await sees(page, 'O contrato foi assinado com sucesso.');
    await botao(page, 'Continuar').click();
    // The contract rule is gone, but the survey is still there and has to be dismissed before the
    // home screen opens.
    await botao(page, 'Ignorar avisos').click();
    await expect(page).toHaveURL(/HomeScreen/);
    expect(await server.control.get(ALUNO, 'assinaturas')).toMatchObject([
      {nomeSignatarios: 'RITA LACERDA', emailSignatarios: 'rita@example.com'},
    ]);
    // Only requests after the signature count, and no ticket is among them.
    expect(await depoisDaAssinatura(server)).toEqual([PRIMEIRO, 'ACEITOU']);
  });
});

test.describe('a student of medicine', () => {
  const ALUNO = '943456-3';
  test.use(login(ALUNO));

  test('names who answers for the debt before signing; the rule goes by its own code', async ({
    page,
    server,
  }) => {
    // The debtor is already stored, so the form can be confirmed without adding anyone.
    await server.control.set(ALUNO, 'devedores', [
      {idAlunoDevSolidario: 1, nmDevedor: 'JOSÉ COUTO', dsCpf: '52998224725', dsEmail: 'jose@example.com'},
    ]);
    await page.goto('/');
    await confirmarDados(page);
    await sees(page, 'Dados do(s) Devedor(es) Solidário(s)', 'JOSÉ COUTO');
    await botao(page, 'Confirmar Dados').click();
    await abrirContrato(page);
    await assinar(page);
    await botao(page, 'Continuar').click();
    await expect(page).toHaveURL(/HomeScreen/);
    // The contract rule of medicine has its own code and is deleted under it, before the general
    // one. Then the acceptance is recorded.
    expect(await depoisDaAssinatura(server)).toEqual(['libera CONTRATO_MEDICINA_2026', PRIMEIRO, 'ACEITOU']);
    expect(await server.control.get(ALUNO, 'regras')).toEqual([]);
  });
});
