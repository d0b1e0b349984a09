import {keptForStudent} from '../session/keptForStudent';
import {md5} from '../texts/md5';

/** A submission of which nobody knows whether it has arrived. */
interface Incerto {
  /** The ids of the similar records that the server had before sending. Undefined if they couldn't be read. */
  antes?: string[];
  /**
   * The server has answered, even if only with an error. So it is no longer working on the request, and there is no
   * need to wait for it.
   */
  isRespondido?: boolean;
}

/**
 * For how long an uncertain submission is remembered. If the student sends the same text a day later, it is meant as
 * a new one.
 */
const VALIDADE = 24 * 60 * 60 * 1000;
const doAluno = keptForStudent<Incerto>('enviosIncertos', VALIDADE);

/**
 * Stores on the phone which submissions are uncertain, so that they aren't sent twice even if the app was closed
 * meanwhile. Only a digest of each key is stored, since a key may contain what the student has written.
 */
export async function enviosIncertos() {
  const incertos = await doAluno();
  return {
    ler: (chave: string) => incertos.read(md5(chave)),
    anotar: (chave: string, incerto: Incerto): Promise<void> => incertos.keep(md5(chave), incerto),
    esquecer: (chave: string): Promise<void> => incertos.forget(md5(chave)),
  };
}
