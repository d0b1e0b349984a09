/*
 * Gathers the log events of the finance screen, so that event names and content type are spelled
 * in one place. Components call these methods at the matching user action, and the events are sent
 * without waiting for them.
 */
import type {Codigo} from '@/api/types';
import {screenEvents} from '@/core/log/screenEvents';

const {logEvent, useLogOpening} = screenEvents('FinanceiroScreen');
const tipoConteudo = 'FINANCEIRO';
type Valor = Codigo | null | undefined;

/**
 * `useAcessoTela` is a hook and must be called while a component renders; the others belong in
 * event handlers.
 */
export const financeiroLog = {
  useAcessoTela: useLogOpening,
  entrouNoDetalhe: (boleto: Valor) =>
    void logEvent('ENTROU NO DETALHE', {tipoConteudo, conteudo: boleto, itemTela: 'ITEM DA LISTA'}),
  saiuDoDetalhe: (boleto: Valor) => void logEvent('SAIU DO DETALHE', {tipoConteudo, conteudo: boleto}),
  // Here the copied digits are the content, so the charge's code moves to `itemTela`, as text even
  // when it is missing.
  copiouLinhaDigitavel: (boleto: Valor, digitos: string) =>
    void logEvent('COPIOU LINHA DIGITÁVEL', {
      tipoConteudo,
      itemTela: String(boleto ?? ''),
      conteudo: digitos,
    }),
  baixouPdf: (dsUrl?: string) =>
    void logEvent('BAIXOU PDF BOLETO', {tipoConteudo, itemTela: 'BOTÃO BAIXAR BOLETO', conteudo: dsUrl}),
  clicouNoPix: () => void logEvent('CLICOU', {tipoConteudo, itemTela: 'BOTÃO PAGAR COM PIX'}),
  clicouCopiarCodigoPix: (codigo: string) =>
    void logEvent('CLICOU', {tipoConteudo, itemTela: 'BOTÃO COPIAR CODIGO PIX', conteudo: codigo}),
  clicouCompartilharCodigoPix: (codigo: string) =>
    void logEvent('CLICOU', {tipoConteudo, itemTela: 'BOTÃO COMPARTILHAR CODIGO PIX', conteudo: codigo}),
  clicouCartao: (boleto: Valor, itemTela: string) =>
    void logEvent('CLICOU', {tipoConteudo, itemTela, conteudo: boleto}),
};
