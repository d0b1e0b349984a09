import {foreground} from '../platform/phone/foreground';
import {keyValue} from '../platform/storage/keyValue';
import {parseStored} from './parseStored';

const ESPERA = 500;
/** By key, what was typed a moment ago and isn't written yet. */
const recentes = new Map<string, object>();

const gravar = (chave: string, texto: string) => void keyValue.set(chave, texto).catch(() => undefined);

function gravarRecente(chave: string) {
  const rascunho = recentes.get(chave);
  if (rascunho) gravar(chave, JSON.stringify(rascunho));
  recentes.delete(chave);
}
// No timer ends while the app is away.
foreground.onLeave(() => [...recentes.keys()].forEach(gravarRecente));

/**
 * What a student has typed in one place and not sent. The phone keeps it until it is sent or given up: it may end the
 * app while he looks something up in another one.
 */
export function rascunhoDe<T extends object>(
  nome: string,
  cdUsuario: string | null | undefined,
  id: string | number,
) {
  const chave = `${nome} ${cdUsuario ?? ''} ${id}`;
  return {
    ler: async (): Promise<T | null> =>
      (recentes.get(chave) as T | undefined) ?? parseStored<T>(await keyValue.get(chave).catch(() => null)),
    gravar(rascunho: T): void {
      // Whoever types without a pause is kept, too.
      if (!recentes.has(chave)) setTimeout(() => gravarRecente(chave), ESPERA);
      recentes.set(chave, rascunho);
    },
    esquecer(): void {
      recentes.delete(chave);
      gravar(chave, '');
    },
  };
}

export type Rascunho<T extends object> = ReturnType<typeof rascunhoDe<T>>;
