/*
 * Shares test constants and one walk: open the internship screen, press the matching internship,
 * then the matching entry inside it.
 */
import type {Page} from '@playwright/test';

import {screenAddress} from '../../App/core/navigation/screenAddress';

export const ALUNA = '473456-1';
export const CONTRATO = 50102;

export async function abrirEntrada(page: Page, estagio: RegExp, entrada: RegExp) {
  await page.goto(screenAddress('EstagioScreen'));
  await page.getByRole('button', {name: estagio}).click();
  await page.getByRole('button', {name: entrada}).click();
}
