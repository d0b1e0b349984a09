import {SEM_RESPOSTA} from './controle';

/** What the provider says of a session: how the payment ended, or what went wrong. */
export interface Desfecho {
  resultCode?: string;
  errorCode?: string;
}

/**
 * The provider's side of the form, at the address that the local server's sessions hold. Card data take no other way:
 * the app's own requests are counted and traced.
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
