import type {Page} from '@playwright/test';

import {noticePicture} from '../../local-server/pictures';
import {expect} from '../fixtures';

export const ALUNO = '123456-7';
export const login = {username: ALUNO, password: 'norvel123'};

/** The app must change this name: the university's systems accept no spaces, accents or further dots. */
export const foto = {
  name: 'Comprovante de março.v2.png',
  mimeType: 'image/png',
  buffer: noticePicture('comprovante'),
};
export const fotoEmBase64 = foto.buffer.toString('base64');

/** The home screen stays rendered below the open one, and its hidden texts mustn't be found. */
export const texto = (page: Page, name: string | RegExp) =>
  page.getByText(name, {exact: true}).filter({visible: true});
export const botao = (page: Page, name: string | RegExp) =>
  page.getByRole('button', {name, exact: true}).filter({visible: true});

export async function escolher(page: Page, campo: string, opcao: string) {
  await botao(page, new RegExp(`^${campo.replace('*', '\\*')}`)).click();
  await page.getByRole('menuitem', {name: opcao, exact: true}).click();
  await expect(page.getByRole('menuitem')).toHaveCount(0);
}

export async function escolherArquivo(page: Page, abrir: () => Promise<void>) {
  const chooser = page.waitForEvent('filechooser');
  await abrir();
  await (await chooser).setFiles(foto);
}

/** With Android 12, because Android 13 has abolished this permission. */
export const negarArquivos = (page: Page) =>
  page.evaluate(() => {
    Object.assign(globalThis.norvelPort!.values!, {
      permissions: {'android.permission.WRITE_EXTERNAL_STORAGE': 'denied'},
      device: {systemVersion: '12'},
    });
  });
