import {createContext, type ReactNode, useContext} from 'react';

import type {MetodosPagamentoCartao} from '../../../../api/kestraboni/financeiroTypes';
import type {ConfiguracaoCheckoutCartao} from './configuracao';

/** One session of the card provider. It ends with the first outcome; the next try needs another one. */
export interface CheckoutProps {
  configuracao: ConfiguracaoCheckoutCartao;
  /** The ways to pay; without them those of the session. */
  metodos?: MetodosPagamentoCartao;
  onResultado: (resultCode?: string) => void;
  /** Without a code when the provider's answer got lost. */
  onErro: (errorCode?: string) => void;
  /** The session turned out to be none before anybody began to pay. */
  onSemSessao: () => void;
  /** The form has closed, after every outcome. */
  onFechado?: () => void;
  /** Among them the control that opens the form: `useCheckoutCartao`. */
  children: ReactNode;
}

interface Controle {
  flPronto: boolean;
  /** Opens the card form: "scheme", or "dropIn" with the list of ways to pay. */
  iniciar: (schema?: string) => void;
}

export const ControleContext = createContext<Controle>({flPronto: false, iniciar: () => {}});

export const useCheckoutCartao = () => useContext(ControleContext);

export const CANCELADO = 'canceledByShopper';
export const ERRO_DE_SESSAO = 'sessionError';
export const SEM_RESPOSTA = 'networkError';
/** The form has gone without a word: Android clears it away when somebody taps the app's icon. */
const SEM_DESFECHO = 'unknown';

export const isAprovado = (resultCode = ''): boolean => ['Authorised', 'Received'].includes(resultCode);

/** Nobody can tell yet whether the card was charged. */
export const isIncerto = (codigo = ''): boolean =>
  ['', 'Pending', SEM_DESFECHO, SEM_RESPOSTA].includes(codigo);

export const PAGAMENTO_INCERTO =
  'Não foi possível confirmar o pagamento. Antes de pagar novamente, verifique em Financeiro se a cobrança está paga.';

/** What was told of a payment or a card, with the way that keeps the form the next time. */
export const comConselho = (texto: string, codigo = ''): string =>
  codigo === SEM_DESFECHO
    ? `${texto} Se o banco pedir uma confirmação no app dele, volte ao Norvel pelos apps recentes, não pelo ícone.`
    : texto;
