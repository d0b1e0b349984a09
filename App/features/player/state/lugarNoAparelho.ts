import type {LogTempoAula} from '@/api/main/ensino/aulasTypes';
import type {Codigo} from '@/api/types';
import type {ApiResponse} from '@/core/http/types';
import {keyValue} from '@/core/platform/storage/keyValue';
import {parseStored} from '@/core/session/parseStored';
import {emSegundos} from './lugar';
import type {Posicao} from './posicaoASalvar';

const INICIO = '00:00:00';
const SEM_REGISTRO = 404;

const gravar = (chave: string, valor: string) => void keyValue.set(chave, valor).catch(() => undefined);

/**
 * Stores on the phone where a student has stopped in each class, until the server has saved that position. The phone
 * may close the app in the middle of a class, and a request may fail.
 */
export function lugaresNoAparelho(cdUsuario: string | undefined) {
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
    /**
     * Deletes the stored position, because the server has it now. A newer position that was stored meanwhile stays.
     */
    esquecer: async (log: LogTempoAula, idAula: Codigo): Promise<void> => {
      const chave = chaveDa(idAula, log.cdTipoAula);
      if ((await lerTexto(chave)) === JSON.stringify(log)) gravar(chave, '');
    },
  };
}

/**
 * Decides where the class goes on: at the position stored on the phone, or at the server's position if the student
 * has watched further on another device. In that case the server's position differs from `dsTempoInicio`, the
 * server's position at the time when the student began to watch on this phone.
 */
export function lugarMaisNovo(noServidor = INICIO, anotado: LogTempoAula | null = null): string {
  if (!anotado) return noServidor;
  const {dsTempoInicio, dsTempoFim} = anotado;
  const flAssistiuFora = noServidor !== dsTempoInicio && emSegundos(noServidor) > emSegundos(dsTempoFim);
  return flAssistiuFora ? noServidor : dsTempoFim;
}

/** Tells whether a new position in the class may replace the position `guardado`, which was stored before. */
export const flMaisNovo = (log: LogTempoAula, guardado?: string): boolean =>
  lugarMaisNovo(guardado, log) === log.dsTempoFim;

/**
 * Reads the position from the server's answer. Gives the start if the server has none yet, and undefined if the
 * request has failed.
 */
export function lugarNaResposta(answer: ApiResponse<Partial<LogTempoAula>>): string | undefined {
  if (answer.ok) return answer.data?.dsTempoFim || INICIO;
  return answer.status === SEM_REGISTRO ? INICIO : undefined;
}
