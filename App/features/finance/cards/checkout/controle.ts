import {createContext, type ReactNode, useContext} from 'react';

import type {MetodosPagamentoCartao} from '@/api/kestraboni/financeiroTypes';
import type {ConfiguracaoCheckoutCartao} from './configuracao';

/** A payment session ends with its first outcome, so another attempt needs a new session. */
export interface CheckoutProps {
  configuracao: ConfiguracaoCheckoutCartao;
  /** If missing, the form offers those of the session. */
  metodos?: MetodosPagamentoCartao;
  onResultado: (resultCode?: string) => void;
  /** Without a code the outcome is unknown, and the card may have been charged. */
  onErro: (errorCode?: string) => void;
  /** Called if the provider rejects the session before the student has opened the form. */
  onSemSessao: () => void;
  /** Called after any outcome. */
  onFechado?: () => void;
  /** Must contain the component that opens the form with `useCheckoutCartao`. */
  children: ReactNode;
}

interface Controle {
  flPronto: boolean;
  /** "scheme" shows the card fields at once, "dropIn" a list of payment methods first. */
  iniciar: (schema?: string) => void;
}

export const ControleContext = createContext<Controle>({flPronto: false, iniciar: () => {}});

export const useCheckoutCartao = () => useContext(ControleContext);

export const CANCELADO = 'canceledByShopper';
export const ERRO_DE_SESSAO = 'sessionError';
export const SEM_RESPOSTA = 'networkError';
/** Android closes the form when the student returns to the app by tapping its icon. */
const SEM_DESFECHO = 'unknown';

export const isAprovado = (resultCode = ''): boolean => ['Authorised', 'Received'].includes(resultCode);

/** After these codes the card may have been charged. */
export const isIncerto = (codigo = ''): boolean =>
  ['', 'Pending', SEM_DESFECHO, SEM_RESPOSTA].includes(codigo);

export const PAGAMENTO_INCERTO =
  'Não foi possível confirmar o pagamento. Antes de pagar novamente, verifique em Financeiro se a cobrança está paga.';

export const comConselho = (texto: string, codigo = ''): string =>
  codigo === SEM_DESFECHO
    ? `${texto} Se o banco pedir uma confirmação no app dele, volte ao Norvel pelos apps recentes, não pelo ícone.`
    : texto;
