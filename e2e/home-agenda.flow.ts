import type {Page} from '@playwright/test';

import type {CompromissoPlanoEstudo} from '../App/api/main/ensino/calendario';
import {expect, test} from './fixtures';

test.use({login: {username: '123456-7', password: 'norvel123'}});

const button = (page: Page, name: string | RegExp) => page.getByRole('button', {name});
const openAgenda = (page: Page) => button(page, 'Meus Compromissos').click();
const day = (instant: number) =>
  new Date(instant).toLocaleDateString('pt-BR', {timeZone: 'America/Sao_Paulo'});

test('what is due today comes first, and leads to its subject', async ({page, server}) => {
  const [aula, prova] = await server.control.get<CompromissoPlanoEstudo[]>('123456-7', 'compromissos');
  await page.goto('/');
  await openAgenda(page);
  const itens = button(page, /Disciplina: /);
  await expect(itens).toHaveCount(4);
  await expect(itens.first()).toContainText('PROVA DISPONÍVEL');
  await expect(itens.first()).toContainText(`Disponível até: ${day(prova.dhFinal)}`);
  await expect(itens.first()).toHaveCSS('border-left-color', 'rgb(255, 0, 0)');
  await expect(itens.nth(1)).toContainText('AULA AO VIVO');
  await expect(itens.nth(1)).toContainText(`Começa em: ${day(aula.dhInicial ?? 0)}`);

  await itens.filter({hasText: 'PROVA SUBSTITUTIVA'}).click();
  const aviso = page.getByRole('alertdialog');
  await expect(aviso).toContainText('ATENÇÃO!');
  await expect(aviso).toContainText(
    'Para solicitar a Prova Substitutiva, acesse o Norvel pelo navegador. No menu lateral, vá em Serviços > Solicitação de Serviços, e selecione a "Prova Substitutiva" desejada.',
  );
  await button(page, 'OK').click();
  await expect(itens).toHaveCount(0);

  await openAgenda(page);
  await itens.first().click();
  await expect(page).toHaveURL(/DisciplinaScreen/);
  await expect(itens).toHaveCount(0);
});

test('a failed look-up is told after the sheet has closed', async ({page, server}) => {
  await server.control.fault('getDisciplinasByShortname', {status: 500});
  await page.goto('/');
  await openAgenda(page);
  await button(page, /PROVA DISPONÍVEL/).click();
  await expect(page.getByText('Ocorreu um erro!')).toBeVisible();
  await expect(page.getByText('Não foi possível buscar informações da disciplina')).toBeVisible();
  await expect(page).toHaveURL(/HomeScreen/);
});
