import type {Page} from '@playwright/test';

import {noticePicture} from '../../local-server/pictures';
import {expect} from '../fixtures';

export const ALUNO = '123456-7';
export const login = {username: ALUNO, password: 'norvel123'};

/** A picture with a name that the university's systems don't take as it is. */
export const foto = {
  name: 'Comprovante de março.v2.png',
  mimeType: 'image/png',
  buffer: noticePicture('comprovante'),
};
export const fotoEmBase64 = foto.buffer.toString('base64');

/** Home lies hidden beneath a screen, with texts of its own. */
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

/** An older phone that keeps the app away from its files. */
export const negarArquivos = (page: Page) =>
  page.evaluate(() => {
    Object.assign(globalThis.norvelPort!.values!, {
      permissions: {'android.permission.WRITE_EXTERNAL_STORAGE': 'denied'},
      device: {systemVersion: '12'},
    });
  });
