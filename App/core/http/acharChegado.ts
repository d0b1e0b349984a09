import {atMost} from '../hooks/atMost';
import type {EnvioComLista} from './envioComLista';
import {enviosIncertos} from './enviosIncertos';
import {LEITURA_MS} from './envioUnico';
import type {ApiResponse} from './types';

/**
 * The record of what went out before and whose end nobody has heard of: the line broke, or the app was closed. Nothing
 * where it hasn't arrived, or nobody can tell. Once it was found, the same again is meant anew.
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
