import {atMost} from '../hooks/atMost';
import type {EnvioComLista} from './envioComLista';
import {enviosIncertos} from './enviosIncertos';
import {LEITURA_MS} from './envioUnico';
import type {ApiResponse} from './types';

/**
 * Looks for the record of an earlier submission whose result was unknown, because its answer got lost or the app was
 * closed. Gives undefined if it hasn't arrived or the list can't be read. Once its record is found, the submission is
 * no longer uncertain, and the same text can be sent as a new one.
 */
export async function acharChegado<Registro extends string | number, Lista>(
  {chave, parecidos}: Pick<EnvioComLista<unknown, Registro, Lista>, 'chave' | 'parecidos'>,
  ler: () => Promise<ApiResponse<Lista>>,
): Promise<Registro | undefined> {
  const incertos = await enviosIncertos();
  const antes = incertos.ler(chave)?.antes;
  if (!antes) return undefined;
  const lista = await atMost(LEITURA_MS, ler());
  const chegado = lista?.ok
    ? parecidos(lista.data).find(registro => !antes.includes(String(registro)))
    : undefined;
  if (chegado !== undefined) await incertos.esquecer(chave);
  return chegado;
}
