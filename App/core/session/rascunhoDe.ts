import {foreground} from '../platform/phone/foreground';
import {keyValue} from '../platform/storage/keyValue';
import {parseStored} from './parseStored';

const ESPERA = 500;
/** Drafts that were changed less than half a second ago and aren't in the phone's storage yet, by storage key. */
const recentes = new Map<string, object>();

const gravar = (chave: string, texto: string) => void keyValue.set(chave, texto).catch(() => undefined);

function gravarRecente(chave: string) {
  const rascunho = recentes.get(chave);
  if (rascunho) gravar(chave, JSON.stringify(rascunho));
  recentes.delete(chave);
}
// Android pauses timers while the app is in the background, so waiting drafts are stored as soon as the student
// leaves the app.
foreground.onLeave(() => [...recentes.keys()].forEach(gravarRecente));

/**
 * Keeps a text that a student has typed but not sent, such as a forum answer. Android may end the app while the
 * student looks something up in another one; after the next start the text is restored. The draft is kept until
 * `esquecer` is called, after the text was sent or discarded.
 *
 * `nome` and `id` tell the place, such as the forum and its topic, and `cdUsuario` the student.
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
      // The timer isn't restarted by further typing. Otherwise nothing would be stored for a student who types
      // without a pause.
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
