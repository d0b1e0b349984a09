import type {Page} from '@playwright/test';

import {screenAddress} from '../../App/core/navigation/screenAddress';

export const ALUNA = '473456-1';
/** A mandatory internship for which the student has recorded days and the supervisor has given scores. */
export const CONTRATO = 50102;

/** Opens the menu of an internship and chooses one of its entries. */
export async function abrirEntrada(page: Page, estagio: RegExp, entrada: RegExp) {
  await page.goto(screenAddress('EstagioScreen'));
  await page.getByRole('button', {name: estagio}).click();
  await page.getByRole('button', {name: entrada}).click();
}
