import type {Page} from '@playwright/test';

import type {InscricaoCaptacao} from '../../App/api/gateway/candidatoTypes';
import type {LocalServer} from '../../local-server/start';
import {expect} from '../fixtures';

/**
 * The CPF of an applicant with three applications: for an undergraduate course, a course in public security and a
 * postgraduate course, in this order.
 */
export const MARIA = '111.444.777-35';

/** Looks up the applications for a CPF from the login screen. */
export async function buscarCpf(page: Page, cpf: string) {
  await page.goto('/');
  await page.getByText('Minha Inscrição').click();
  await page.getByLabel('CPF').fill(cpf);
  await page.getByRole('button', {name: 'Buscar'}).click();
}

/**
 * Opens the steps of one of Maria's applications directly by the screen's address. `posicao` is the index of the
 * application.
 */
export async function abrirEtapas(page: Page, {control}: LocalServer, posicao = 0) {
  const {[MARIA.replace(/\D/g, '')]: inscricoes} = await control.get<Record<string, InscricaoCaptacao[]>>(
    '',
    'inscricoes',
  );
  const params = JSON.stringify({inscricao: inscricoes[posicao]});
  await page.goto(`/CaptacaoAcompanhamentoFinalizarMatriculaScreen?params=${encodeURIComponent(params)}`);
  await expect(page.getByRole('button', {name: /^(Meu curso|Recarregar)$/}).first()).toBeVisible();
}
