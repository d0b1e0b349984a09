import type {Page} from '@playwright/test';

const CAMPOS = {
  'Data de validade': '12/30',
  'Código de segurança': '737',
  'Nome no cartão': 'NATALIA B AMARAL',
  CEP: '01310-100',
  Rua: 'Avenida Paulista',
  Número: '1000',
  Cidade: 'São Paulo',
  Estado: 'SP',
};

/** Fills in the card provider's form. */
export async function preencherCartao(page: Page, numero: string) {
  await page.getByLabel('Número do cartão').fill(numero);
  for (const [rotulo, valor] of Object.entries(CAMPOS))
    await page.getByLabel(rotulo, {exact: true}).fill(valor);
}
