import type {DadosAulaPlayer} from '../public/EstadoPlayerAula';
import {type EstadoDaAula, semAula} from './EstadoDaAula';

type Mudanca = Partial<EstadoDaAula>;

/**
 * Holds the data of the class being played: its addresses, the position and the state of the video. It is kept
 * outside React for two reasons:
 *
 * 1. A progress of the video renders only the components that show the time.
 * 2. When another class begins, the position of the old one can still be read and saved.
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
    /** Changes to another class, or to none. No data of the class before are kept. */
    entrar: (data?: DadosAulaPlayer): void =>
      trocar({...semAula, carga: estado.carga + 1, data, curtiu: data?.aula.curtiu}),
    assinar(listener: () => void): () => void {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

export type AulaEmVigor = ReturnType<typeof criarAulaEmVigor>;
