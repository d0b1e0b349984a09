import {keyValue} from '../platform/storage/keyValue';
import {parseStored} from '../session/parseStored';
import {session} from '../session/session';
import {md5} from '../texts/md5';

/** A send of which nobody knows whether it has arrived. */
interface Incerto {
  /** The records that looked like it before it went out; none where they couldn't be read. */
  antes?: string[];
  dtEnvio: number;
}

/** By then the university's lists tell. What is sent in the same words later is meant anew. */
const VALIDADE = 24 * 60 * 60 * 1000;

const isRecente = ({dtEnvio}: Incerto) => Date.now() < dtEnvio + VALIDADE;

/** The phone keeps them for each student: nobody signs twice because the app was closed in between. No words, though. */
async function abrir() {
  const [[, usuario]] = await keyValue.multiGet(['userDetail']).catch(() => [['', null]] as const);
  const chaveDoAluno = `enviosIncertos ${parseStored<{cdUsuario?: string}>(usuario)?.cdUsuario ?? ''}`;
  const guardados = await keyValue.get(chaveDoAluno).catch(() => null);
  const incertos = new Map(Object.entries(parseStored<Record<string, Incerto>>(guardados) ?? {}));
  const guardar = () =>
    keyValue
      .set(chaveDoAluno, JSON.stringify(Object.fromEntries([...incertos].filter(([, um]) => isRecente(um)))))
      .catch(() => undefined);

  return {
    ler(chave: string): Incerto | undefined {
      const incerto = incertos.get(md5(chave));
      return incerto && isRecente(incerto) ? incerto : undefined;
    },
    anotar(chave: string, antes: string[] | undefined): Promise<void> {
      incertos.set(md5(chave), {antes, dtEnvio: Date.now()});
      return guardar();
    },
    async esquecer(chave: string): Promise<void> {
      if (incertos.delete(md5(chave))) await guardar();
    },
  };
}

let doAluno: ReturnType<typeof abrir> | undefined;
session.onRaise(() => (doAluno = undefined));

/** Of whoever is signed in; of nobody while somebody applies for a course. */
export const enviosIncertos = (): ReturnType<typeof abrir> => (doAluno ??= abrir());
