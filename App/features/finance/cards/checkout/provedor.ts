import {SEM_RESPOSTA} from './controle';

/** The payment provider's answer: a result code if the payment was decided, an error code otherwise. */
export interface Desfecho {
  resultCode?: string;
  errorCode?: string;
}

/**
 * Sends a request of the browser's card form to the payment provider. In the browser the app always runs against
 * `local-server`, which gives the provider's address as `sessionData`. This uses `fetch` directly, because the app's
 * own requests are logged and card data must not be.
 */
export async function provedor(
  {id, sessionData}: {id: string; sessionData: string},
  pedido: {acao: 'abrir' | 'pagar' | 'fechar'} & Record<string, unknown>,
): Promise<Desfecho> {
  try {
    const answer = await fetch(sessionData, {method: 'POST', body: JSON.stringify({id, ...pedido})});
    return (await answer.json()) as Desfecho;
  } catch {
    return {errorCode: SEM_RESPOSTA};
  }
}
