import {createContext, type ReactNode, useContext} from 'react';

import type {MetodosPagamentoCartao} from '../../../../api/kestraboni/financeiroTypes';
import type {ConfiguracaoCheckoutCartao} from './configuracao';

/**
 * Properties of the card form for one session with the payment provider. The session ends with its first outcome, so
 * another attempt needs a new session.
 */
export interface CheckoutProps {
  configuracao: ConfiguracaoCheckoutCartao;
  /** The payment methods on offer. If missing, the form offers those of the session. */
  metodos?: MetodosPagamentoCartao;
  onResultado: (resultCode?: string) => void;
  /**
   * Called when the payment fails. Without a code if the provider's answer was lost, so that the outcome is unknown.
   */
  onErro: (errorCode?: string) => void;
  /** Called if the provider rejects the session before the student has opened the form. */
  onSemSessao: () => void;
  /** Called when the form has closed, after any outcome. */
  onFechado?: () => void;
  /** Contains the button that opens the form with `useCheckoutCartao`. */
  children: ReactNode;
}

interface Controle {
  flPronto: boolean;
  /** Opens the card form: "scheme" shows the card fields at once, "dropIn" a list of payment methods first. */
  iniciar: (schema?: string) => void;
}

export const ControleContext = createContext<Controle>({flPronto: false, iniciar: () => {}});

export const useCheckoutCartao = () => useContext(ControleContext);

export const CANCELADO = 'canceledByShopper';
export const ERRO_DE_SESSAO = 'sessionError';
export const SEM_RESPOSTA = 'networkError';
/**
 * The form has closed without reporting an outcome. Android closes it when the student returns to the app by tapping
 * its icon.
 */
const SEM_DESFECHO = 'unknown';

export const isAprovado = (resultCode = ''): boolean => ['Authorised', 'Received'].includes(resultCode);

/** Whether this result or error code leaves open if the card was charged. */
export const isIncerto = (codigo = ''): boolean =>
  ['', 'Pending', SEM_DESFECHO, SEM_RESPOSTA].includes(codigo);

export const PAGAMENTO_INCERTO =
  'Não foi possível confirmar o pagamento. Antes de pagar novamente, verifique em Financeiro se a cobrança está paga.';

/**
 * Adds a piece of advice to the message if Android has closed the form: how to return from the bank's app without
 * losing the form.
 */
export const comConselho = (texto: string, codigo = ''): string =>
  codigo === SEM_DESFECHO
    ? `${texto} Se o banco pedir uma confirmação no app dele, volte ao Norvel pelos apps recentes, não pelo ícone.`
    : texto;
