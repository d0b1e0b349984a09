/*
 * Fills in the recruitment form for the flows, in the order personal data, course, registration.
 * `preencherDados` and `preencherCadastro` return once the page is ready for the next step,
 * whereas `escolherCurso` returns right after its last click, so its caller must wait for the
 * course page.
 */
import type {Page} from '@playwright/test';

import {expect} from '../fixtures';

export const maria = {
  nome: 'Maria da Silva',
  cpf: '529.982.247-25',
  telefone: '(44) 99999-1234',
  email: 'maria@exemplo.example',
};

/**
 * Pass false for `flAbrir` when the form is already open, as going to the start page would begin
 * anew.
 */
export async function preencherDados(page: Page, flAbrir = true) {
  if (flAbrir) {
    await page.goto('/');
    await page.getByText('Inscreva-se').click();
  }
  await page.getByLabel('Nome completo').fill(maria.nome);
  await page.getByLabel('CPF').fill(maria.cpf);
  await page.getByLabel('Telefone').fill(maria.telefone);
  // Phone keyboards add a space to a suggested e-mail address.
  await page.getByLabel('E-mail').fill(`${maria.email} `);
  await page.getByRole('checkbox').click({position: {x: 20, y: 20}});
  await page.getByRole('button', {name: 'Seguir em frente'}).click();
  await expect(page.getByText('Onde você quer estudar?')).toBeVisible();
}

/** The closing list gives the focus back to the field. Text typed elsewhere before that would be lost. */
export async function escolher(page: Page, campo: string, opcao: string) {
  // The button is named after the field alone, or after the field, a comma and its value. So
  // "Curso" finds neither "Tipo de Curso" nor "Curso de interesse". `campo` goes into the pattern
  // unescaped and must hold no special characters.
  await page.getByRole('button', {name: new RegExp(`^${campo}(,|$)`)}).click();
  await page.getByText(opcao, {exact: true}).last().click();
  await expect(page.getByRole('button', {name: `${campo}, ${opcao}`})).toBeFocused();
}

export async function escolherCurso(page: Page, tipo = 'GRADUAÇÃO', curso = 'Administração') {
  await escolher(page, 'País', 'Brasil');
  await escolher(page, 'Tipo de Curso', tipo);
  await escolher(page, 'Curso', curso);
  await escolher(page, 'Estado', 'Paraná');
  await escolher(page, 'Cidade do Polo', 'MARINGÁ - PR');
  await page.getByRole('button', {name: 'Acessar'}).click();
}

export async function preencherCadastro(page: Page, cep = '87050-390') {
  await page.getByLabel('Data de Nascimento').fill('23/04/1998');
  await escolher(page, 'Gênero', 'Feminino');
  await page.getByLabel('CEP').fill(cep);
  await page.getByLabel('Número').fill('1610');
  await expect(page.getByRole('button', {name: 'Continuar'})).toBeEnabled();
}
