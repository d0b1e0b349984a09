import type {Page} from '@playwright/test';

import type {InscricaoCaptacao} from '../../App/api/gateway/candidatoTypes';
import type {LocalServer} from '../../local-server/start';
import {expect} from '../fixtures';

/** Has applied for an undergraduate course, one in public security and a postgraduate one, in this order. */
export const MARIA = '111.444.777-35';

export async function buscarCpf(page: Page, cpf: string) {
  await page.goto('/');
  await page.getByText('Minha Inscrição').click();
  await page.getByLabel('CPF').fill(cpf);
  await page.getByRole('button', {name: 'Buscar'}).click();
}

export async function abrirEtapas(page: Page, {control}: LocalServer, posicao = 0) {
  const {[MARIA.replace(/\D/g, '')]: inscricoes} = await control.get<Record<string, InscricaoCaptacao[]>>(
    '',
    'inscricoes',
  );
  const params = JSON.stringify({inscricao: inscricoes[posicao]});
  await page.goto(`/CaptacaoAcompanhamentoFinalizarMatriculaScreen?params=${encodeURIComponent(params)}`);
  await expect(page.getByRole('button', {name: /^(Meu curso|Recarregar)$/}).first()).toBeVisible();
}
