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
  /** Those on the server's list that look like this one. An empty answer means none. */
  parecidos: (lista: Lista | undefined) => readonly Registro[];
}

/** An older list may lack what the student has sent from elsewhere. */
const VALIDADE_MS = 15 * 60_000;

/** Counts what has arrived, or may have: a list from before that lacks it. */
let chegadas = 0;
/** By then all systems know of what has arrived: until then a list may lack it, too. */
let conhecidasEm = 0;
session.onRaise(() => (conhecidasEm = 0));

/**
 * `envioUnico` for what the server may have several of that look alike. `reler` reads their list ahead: once the student
 * has pressed, a line that is about to break leaves no time for that.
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
    // One that fails leaves the list before.
    if ((answer.ok || saysNone(answer)) && leitura > (lida?.leitura ?? 0))
      lida = {data: answer.ok ? answer.data : undefined, leitura, isValida};
  }
  /** One that stays silent, on a line that has gone since, holds up no later one. */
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
      // A 404 leaves the record unknown, too: a service that is gone answers so, and the same would be sent twice.
      procurar: () => ifLoaded(ler(), parecidos),
    });
    const {fim} = desfecho;
    if (fim === 'enviado') conhecidasEm = Date.now() + NEWS_MS;
    if (fim !== 'falhou' || (await enviosIncertos()).ler(envio.chave)) chegadas++;
    return desfecho;
  }
  return {reler: (ler: Ler<Lista>): void => void reler(ler), enviar};
}
