import {expect, type Page} from '@playwright/test';

import type {LocalServer} from '../../local-server/start';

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

export async function preencherCartao(page: Page, numero: string) {
  await page.getByLabel('Número do cartão').fill(numero);
  for (const [rotulo, valor] of Object.entries(CAMPOS))
    await page.getByLabel(rotulo, {exact: true}).fill(valor);
}

/** Ports, times and tokens, whose digits would be taken for card data. */
const DE_OUTROS = /:\d{5}\b|\b\d{10}(\d{3})?\b|\.\d{3}Z|[\w-]{32,}/g;

export function vigiarCartao(page: Page, server: LocalServer) {
  const linhas: string[] = [];
  page.on('console', mensagem => linhas.push(mensagem.text()));
  return async (dados: RegExp) => {
    const guardado = await page.evaluate(() => JSON.stringify([localStorage, sessionStorage, norvelPort]));
    const eventos = JSON.stringify(await server.control.get('', 'eventos'));
    expect(eventos).toContain('dsTipoEvento');
    const texto = [guardado, eventos, ...linhas].join('\n').replace(DE_OUTROS, '');
    expect(texto).not.toMatch(dados);
  };
}
