import {keptForStudent} from '../session/keptForStudent';
import {md5} from '../texts/md5';

/** A send of which nobody knows whether it has arrived. */
interface Incerto {
  /** The records that looked like it before it went out; none where they couldn't be read. */
  antes?: string[];
  /** The server has answered, if only with an error: it isn't at work on it any more. */
  isRespondido?: boolean;
}

/** By then the university's lists tell. What is sent in the same words later is meant anew. */
const VALIDADE = 24 * 60 * 60 * 1000;
const doAluno = keptForStudent<Incerto>('enviosIncertos', VALIDADE);

/** Nobody signs twice because the app was closed in between. No words are kept, though. */
export async function enviosIncertos() {
  const incertos = await doAluno();
  return {
    ler: (chave: string) => incertos.read(md5(chave)),
    anotar: (chave: string, incerto: Incerto): Promise<void> => incertos.keep(md5(chave), incerto),
    esquecer: (chave: string): Promise<void> => incertos.forget(md5(chave)),
  };
}
