/*
 * Steps that the contract flows share: signing in, finding buttons and texts, opening the
 * contract, and signing it. The last helper turns the server's log of requests into a short list,
 * with which a flow checks what happened after the signature and in which order.
 */
import type {Page} from '@playwright/test';

import type {Regra} from '../../App/api/main/acessoTypes';
import {screenAddress} from '../../App/core/navigation/screenAddress';
import {regrasProntas} from '../../local-server/main/accessRules';
import type {LocalServer} from '../../local-server/start';
import {expect, tapTwice} from '../fixtures';

export const login = (username: string) => ({login: {username, password: 'norvel123'}});
export const botao = (page: Page, name: string) => page.getByRole('button', {name, exact: true});
/**
 * All texts must become visible, in any order, and each must match a whole text. Of several
 * matches the first one counts.
 */
export const sees = (page: Page, ...textos: string[]) =>
  Promise.all(textos.map(texto => expect(page.getByText(texto, {exact: true}).first()).toBeVisible()));

export async function abrirPelaRegra(page: Page, {control}: LocalServer, aluno: string) {
  const regra: Regra = regrasProntas.assinaturaContrato;
  await control.set(aluno, 'regras', []);
  await page.goto(
    screenAddress('ListagemDocumentosScreen', {flOrigemRegraAcesso: true, regraAcessoAtiva: {regra}}),
  );
  await sees(page, 'Docs. para Assinatura');
  // Only now: at the app's start the rule would open its own screen in place of this one.
  await control.set(aluno, 'regras', [regra]);
}

export const abrirContrato = (page: Page) => page.getByRole('button', {name: /TBR_ALUNO_CONTRATO/}).click();

export async function assinar(page: Page) {
  const termos = page.getByRole('checkbox', {name: 'Li e aceito os termos do contrato'});
  // A click on a checked box would take the consent back. The double tap below makes each
  // signature prove that it is sent once.
  if (!(await termos.isChecked())) await termos.click();
  await tapTwice(botao(page, 'Assinar contrato'));
}

export async function depoisDaAssinatura({control}: LocalServer) {
  // The webhook becomes "ticket", a deleted rule "libera" with the last part of its path, and a
  // body with "ACEITOU" that word; other requests keep their endpoint name and are filtered out
  // below.
  const pedidos = (await control.received()).map(({endpoint = '', path, body}) => {
    if (path.includes('/webhookNorvel/')) return 'ticket';
    if (endpoint === 'deleteRegra') return `libera ${path.split('/').at(-1)}`;
    return body.includes('"ACEITOU"') ? 'ACEITOU' : endpoint;
  });
  // Counts from the last signature request, so call this only after one was sent. Rules deleted
  // earlier, as for the personal data, are left out.
  const desde = pedidos.findLastIndex(pedido => pedido.startsWith('postContratoBry'));
  return pedidos.slice(desde).filter(pedido => /^(ticket|libera|ACEITOU)/.test(pedido));
}
