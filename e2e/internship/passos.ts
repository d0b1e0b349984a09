import type {Page} from '@playwright/test';

import {enderecoDaTela} from '../../App/core/navigation/enderecoDaTela';

export const ALUNA = '473456-1';
/** The mandatory internship that has days and scores. */
export const CONTRATO = 50102;

/** Opens an entry of the actions sheet of one internship. */
export async function abrirEntrada(page: Page, estagio: RegExp, entrada: RegExp) {
  await page.goto(enderecoDaTela('EstagioScreen'));
  await page.getByRole('button', {name: estagio}).click();
  await page.getByRole('button', {name: entrada}).click();
}
