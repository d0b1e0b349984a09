/*
 * Opens the freshman page for the tests and turns the usage events stored for it into lines of
 * text. Tests compare these lines, in order, with what they did; each opening through the helper
 * adds the same first line.
 */
import type {Page} from '@playwright/test';

import {screenAddress} from '../../App/core/navigation/screenAddress';
import type {Evento} from '../../local-server/main/account/usageLog';
import type {LocalServer} from '../../local-server/start';
import {expect} from '../fixtures';

export const botao = (page: Page, name: string) => page.getByRole('button', {name, exact: true});

export async function abrirEspaco(page: Page) {
  await page.goto(screenAddress('EspacoCalouroScreen', {origem: 'CARD HOME'}));
  await expect(page.getByRole('heading', {name: 'Boas-vindas da Drovenalia'})).toBeVisible();
}

/**
 * Its last part is the origin that abrirEspaco puts into the address.
 */
export const ABERTURA = 'ACESSO A TELA | TELA | CARD HOME';

export async function eventosDoEspaco({control}: LocalServer): Promise<string[]> {
  const eventos = (await control.get<Evento[]>('', 'eventos')).filter(
    ({cdTela}) => cdTela === 'EspacoCalouroScreen',
  );
  expect(eventos.every(({vlStatus}) => vlStatus === 1)).toBe(true);
  // Missing parts are dropped, so an event without content gives three parts and no trailing
  // separator.
  return eventos.map(({idTipoEvento, idTipoConteudo, cdItemTela, cdConteudo}) =>
    [idTipoEvento.dsTipoEvento, idTipoConteudo?.dsTipoConteudo, cdItemTela, cdConteudo]
      .filter(Boolean)
      .join(' | '),
  );
}
