import {session} from '../../core/session/session';

/** Whoever asks for the same again while it is under way gets the first one's answer. */
export function juntarPedidos<Pedido, Resposta>(atender: (pedido: Pedido) => Promise<Resposta>) {
  const emCurso = new Map<string, Promise<Resposta>>();
  return (pedido: Pedido): Promise<Resposta> => {
    // What was begun for another student may never end.
    const chave = JSON.stringify([session.number(), pedido]);
    const resposta = emCurso.get(chave) ?? atender(pedido).finally(() => emCurso.delete(chave));
    emCurso.set(chave, resposta);
    return resposta;
  };
}
