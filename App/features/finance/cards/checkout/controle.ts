import {createContext, type ReactNode, useContext} from 'react';

import type {MetodosPagamentoCartao} from '@/api/kestraboni/financeiroTypes';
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
   * Called with an error code when the payment fails. The code is missing if the provider's answer was lost. In that
   * case the card may have been charged.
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
 * The code for a card form that has closed without reporting an outcome. Android closes the form when the student
 * returns to the app by tapping its icon.
 */
const SEM_DESFECHO = 'unknown';

export const isAprovado = (resultCode = ''): boolean => ['Authorised', 'Received'].includes(resultCode);

/** Whether the outcome is unknown after this result or error code. The card may have been charged. */
export const isIncerto = (codigo = ''): boolean =>
  ['', 'Pending', SEM_DESFECHO, SEM_RESPOSTA].includes(codigo);

export const PAGAMENTO_INCERTO =
  'Não foi possível confirmar o pagamento. Antes de pagar novamente, verifique em Financeiro se a cobrança está paga.';

/**
 * Adds advice to the message if Android has closed the card form. Android does that when the student taps this app's
 * icon to return from the bank's app. The advice is to return through the list of recent apps.
 */
export const comConselho = (texto: string, codigo = ''): string =>
  codigo === SEM_DESFECHO
    ? `${texto} Se o banco pedir uma confirmação no app dele, volte ao Norvel pelos apps recentes, não pelo ícone.`
    : texto;
