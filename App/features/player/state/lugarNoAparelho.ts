/*
 * Keeps positions in the phone's key-value storage and decides whether a noted position or the
 * server's counts. A note is written by `anotar`, read by `ler` and overwritten by `esquecer`,
 * which belongs after a successful save on the server. The comparison relies on the note holding
 * both where the viewing began and where it ended.
 */
import type {LogTempoAula} from '@/api/main/ensino/aulasTypes';
import type {Codigo} from '@/api/types';
import type {ApiResponse} from '@/core/http/types';
import {keyValue} from '@/core/platform/storage/keyValue';
import {parseStored} from '@/core/session/parseStored';
import {emSegundos} from './lugar';
import type {Posicao} from './posicaoASalvar';

const INICIO = '00:00:00';
const SEM_REGISTRO = 404;

/**
 * Nobody waits for the write, and a failure is swallowed: playback must not stop over a lost note.
 */
const gravar = (chave: string, valor: string) => void keyValue.set(chave, valor).catch(() => undefined);

/** The phone keeps a position until the server has it: the app may be closed, or a request may fail. */
export function lugaresNoAparelho(cdUsuario: string | undefined) {
  // The user is part of the key, so students who share a phone don't get each other's positions.
  const chaveDa = (idAula: Codigo, cdTipo: string) => `lugarDaAula ${cdUsuario} ${cdTipo} ${idAula}`;
  const lerTexto = (chave: string) => keyValue.get(chave).catch(() => null);

  const ler = async (idAula: Codigo, cdTipo: string): Promise<LogTempoAula | null> =>
    cdUsuario ? parseStored<LogTempoAula>(await lerTexto(chaveDa(idAula, cdTipo))) : null;

  return {
    ler,
    anotar: async (...[log, idAula, flLugarIncerto]: Posicao): Promise<void> => {
      if (!cdUsuario) return;
      if (flLugarIncerto && !flMaisNovo(log, (await ler(idAula, log.cdTipoAula))?.dsTempoFim)) return;
      gravar(chaveDa(idAula, log.cdTipoAula), JSON.stringify(log));
    },
    esquecer: async (log: LogTempoAula, idAula: Codigo): Promise<void> => {
      const chave = chaveDa(idAula, log.cdTipoAula);
      // A newer position may have been stored meanwhile.
      if ((await lerTexto(chave)) === JSON.stringify(log)) gravar(chave, '');
    },
  };
}

/** The server's position differs from `dsTempoInicio` if the student has watched on another device. */
export function lugarMaisNovo(noServidor = INICIO, anotado: LogTempoAula | null = null): string {
  if (!anotado) return noServidor;
  const {dsTempoInicio, dsTempoFim} = anotado;
  // With a note from 00:00:00 to 00:05:00, a server position of 00:40:00 wins, but 00:02:00
  // doesn't.
  const flAssistiuFora = noServidor !== dsTempoInicio && emSegundos(noServidor) > emSegundos(dsTempoFim);
  return flAssistiuFora ? noServidor : dsTempoFim;
}

/**
 * Equal positions count as newer, and a missing `guardado` counts as 00:00:00.
 */
export const flMaisNovo = (log: LogTempoAula, guardado?: string): boolean =>
  lugarMaisNovo(guardado, log) === log.dsTempoFim;

/**
 * Undefined means that the position is unknown, unlike 00:00:00 for a class without a record.
 */
export function lugarNaResposta(answer: ApiResponse<Partial<LogTempoAula>>): string | undefined {
  if (answer.ok) return answer.data?.dsTempoFim || INICIO;
  return answer.status === SEM_REGISTRO ? INICIO : undefined;
}
