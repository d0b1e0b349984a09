import {SEM_RESPOSTA} from './controle';

export interface Desfecho {
  resultCode?: string;
  errorCode?: string;
}

/** With `fetch`, because on the phone the payment provider's library sends these requests. */
export async function provedor(
  {id, sessionData}: {id: string; sessionData: string},
  pedido: {acao: 'abrir' | 'pagar' | 'fechar'} & Record<string, unknown>,
): Promise<Desfecho> {
  try {
    // `local-server` gives the provider's address as `sessionData`.
    const answer = await fetch(sessionData, {method: 'POST', body: JSON.stringify({id, ...pedido})});
    return (await answer.json()) as Desfecho;
  } catch {
    return {errorCode: SEM_RESPOSTA};
  }
}
