import type {DadosAulaPlayer} from '../public/EstadoPlayerAula';
import {type EstadoDaAula, semAula} from './EstadoDaAula';

type Mudanca = Partial<EstadoDaAula>;

/**
 * The class in force, which links, saving and video ask and tell. It lives outside of React: a progress report draws
 * only what shows the time, and the old class is saved before the new one takes its place.
 */
export function criarAulaEmVigor() {
  let estado = semAula;
  const listeners = new Set<() => void>();
  const trocar = (novo: EstadoDaAula) => {
    estado = novo;
    listeners.forEach(listener => listener());
  };

  return {
    ler: () => estado,
    mudar(mudanca: Mudanca | ((antes: EstadoDaAula) => Mudanca | undefined)): void {
      const nova = typeof mudanca === 'function' ? mudanca(estado) : mudanca;
      if (nova) trocar({...estado, ...nova});
    },
    /** Another class, or none: nothing of the one before stays. */
    entrar: (data?: DadosAulaPlayer): void =>
      trocar({...semAula, carga: estado.carga + 1, data, curtiu: data?.aula.curtiu}),
    assinar(listener: () => void): () => void {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

export type AulaEmVigor = ReturnType<typeof criarAulaEmVigor>;
