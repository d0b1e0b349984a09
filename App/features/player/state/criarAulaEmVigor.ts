import type {DadosAulaPlayer} from '../public/EstadoPlayerAula';
import {type EstadoDaAula, semAula} from './EstadoDaAula';

type Mudanca = Partial<EstadoDaAula>;

/**
 * Outside React, so that progress of the video renders only what shows the time, and the position in the old
 * class can still be saved when another one begins.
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
    entrar: (data?: DadosAulaPlayer): void =>
      trocar({...semAula, carga: estado.carga + 1, data, curtiu: data?.aula.curtiu}),
    assinar(listener: () => void): () => void {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

export type AulaEmVigor = ReturnType<typeof criarAulaEmVigor>;
