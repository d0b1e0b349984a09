import {atMost} from '../hooks/atMost';
import {pause} from '../hooks/pause';
import {naSessao} from '../session/naSessao';
import {session} from '../session/session';
import {enviosIncertos} from './enviosIncertos';
import {type Desfecho, type Envio, envioUnico, LEITURA_MS} from './envioUnico';
import {ifLoaded} from './ifLoaded';
import {NEWS_MS} from './lookTwice';
import {saysNone} from './saysNone';
import type {ApiResponse} from './types';

type Ler<Lista> = () => Promise<ApiResponse<Lista>>;

export interface EnvioComLista<T, Registro, Lista> extends Omit<Envio<T, Registro>, 'procurar'> {
  /**
   * Picks the records that look like this submission from the server's list. Gets undefined if the server has no
   * list.
   */
  parecidos: (lista: Lista | undefined) => readonly Registro[];
}

/**
 * How long a list read earlier counts as current. After that it is read again, since the student may have sent
 * something from another device.
 */
const VALIDADE_MS = 15 * 60_000;

/**
 * Rises with each submission that has arrived or may have arrived. A list that was read before it lacks that record
 * and no longer counts.
 */
let chegadas = 0;
/**
 * The moment from which all of the university's systems know of the last arrived submission. A list read before that
 * moment may lack its record.
 */
let conhecidasEm = 0;
session.onRaise(() => (conhecidasEm = 0));

/**
 * `envioUnico` for submissions of which the server may already hold similar ones, such as messages or requests. It
 * needs the list of those records from before sending. `reler` loads that list in advance, so that a student whose
 * connection is about to break needn't wait for it after pressing "send".
 */
export function envioComLista<Lista>() {
  let lida: {data: Lista | undefined; leitura: number; isValida: () => boolean} | undefined;
  let lendo: Promise<unknown> | undefined;
  let leituras = 0;

  async function guardar(ler: Ler<Lista>): Promise<void> {
    const falta = Math.min(conhecidasEm - Date.now(), NEWS_MS);
    if (falta > 0) await pause(falta);
    const leitura = ++leituras;
    const [at, antes, isCurrent] = [Date.now(), chegadas, naSessao()];
    const isValida = () => antes === chegadas && isCurrent() && Date.now() < at + VALIDADE_MS;
    const answer = await ler();
    // A failed request leaves the earlier list in place.
    if ((answer.ok || saysNone(answer)) && leitura > (lida?.leitura ?? 0))
      lida = {data: answer.ok ? answer.data : undefined, leitura, isValida};
  }
  /** Loads the list. Sending waits for this at most five seconds, in case the request gets no answer. */
  const reler = (ler: Ler<Lista>) => (lendo = atMost(LEITURA_MS, guardar(ler)));

  async function listaDeAntes(ler: Ler<Lista>) {
    await lendo;
    if (!lida?.isValida()) await reler(ler);
    return lida?.isValida() ? lida : undefined;
  }

  async function enviar<T, Registro>(
    ler: Ler<Lista>,
    {parecidos, ...envio}: EnvioComLista<T, Registro, Lista>,
  ): Promise<Desfecho<T, Registro>> {
    const desfecho = await envioUnico({
      ...envio,
      antes:
        envio.antes ??
        (async () => {
          const lista = await listaDeAntes(ler);
          return lista && parecidos(lista.data);
        }),
      // A 404 doesn't count as "no such record" here, because a server whose service is down answers so, too, and the
      // submission would be sent twice.
      procurar: () => ifLoaded(ler(), parecidos),
    });
    const {fim} = desfecho;
    if (fim === 'enviado') conhecidasEm = Date.now() + NEWS_MS;
    if (fim !== 'falhou' || (await enviosIncertos()).ler(envio.chave)) chegadas++;
    return desfecho;
  }
  return {reler: (ler: Ler<Lista>): void => void reler(ler), enviar};
}
