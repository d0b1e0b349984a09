/*
 * Finds the fields of the contract forms by their visible labels, fills them in, and reads what
 * the app keeps of typed values in localStorage. The other functions that fill in or choose rest
 * on the two locators for text fields and selections.
 */
import {expect, type Page} from '@playwright/test';

export const campo = (page: Page, name: string) => page.getByRole('textbox', {name, exact: true});
/**
 * The name is the label alone or followed by a comma and the value, so "Cidade *" also finds
 * "Cidade *, Campinas". The escaping makes * ? ( ) count literally.
 */
export const selecao = (page: Page, rotulo: string) =>
  page.getByRole('button', {name: new RegExp(`^${rotulo.replace(/[*?()]/g, '\\$&')}(,|$)`)});

export const ERRADO = 'rgb(179, 38, 30)';
export const rotuloDe = (page: Page, texto: string) => page.getByText(texto, {exact: true}).first();

/**
 * An empty string means that no draft is left.
 */
export const digitados = (page: Page) =>
  page.evaluate(() =>
    Object.entries<string>(localStorage)
      .filter(([chave]) => /^(responsavel|devedor)Digitado /.test(chave))
      .map(([, valor]) => valor)
      .join(''),
  );

export async function escolher(page: Page, rotulo: string, opcao: string) {
  await selecao(page, rotulo).click();
  const menu = page.getByRole('menuitem', {name: opcao, exact: true});
  await menu.click();
  // While the menu closes, it still receives clicks.
  await expect(menu).toHaveCount(0);
}

/** A list of values is for fields with the same label, in their order. */
export async function preencher(page: Page, campos: Record<string, string | string[]>) {
  // A single string becomes a list of one; two values for "DDD *" go to its first and second
  // field.
  for (const [nome, valores] of Object.entries(campos))
    for (const [posicao, valor] of [valores].flat().entries())
      await campo(page, nome).nth(posicao).fill(valor);
}

/**
 * Saves the day that the picker proposes, without choosing one.
 */
export async function escolherDia(page: Page, rotulo: string) {
  await selecao(page, rotulo).click();
  await page.getByRole('button', {name: 'Salvar'}).click();
}
