import type {Page} from '@playwright/test';

import {enderecoDaTela} from '../../App/core/navigation/enderecoDaTela';
import {expect} from '../fixtures';

export const ALUNA = '473456-1';
/** The mandatory internship that has days and scores. */
export const CONTRATO = 50102;

/** Opens an entry of the actions sheet of one internship. */
export async function abrirEntrada(page: Page, estagio: RegExp, entrada: RegExp) {
  await page.goto(enderecoDaTela('EstagioScreen'));
  await page.getByRole('button', {name: estagio}).click();
  await page.getByRole('button', {name: entrada}).click();
}

/** The message says this; it goes with its button. */
export async function lerAviso(page: Page, titulo: string, texto: string) {
  await expect(page.getByRole('heading', {name: titulo, exact: true})).toBeVisible();
  await expect(page.getByText(texto, {exact: true})).toBeVisible();
  await page.getByRole('button', {name: 'Ok'}).click();
  await expect(page.getByRole('heading', {name: titulo, exact: true})).toBeHidden();
}
