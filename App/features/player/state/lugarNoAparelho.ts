import type {LogTempoAula} from '../../../api/main/ensino/aulasTypes';
import type {Codigo} from '../../../api/types';
import {keyValue} from '../../../core/platform/storage/keyValue';
import {parseStored} from '../../../core/session/parseStored';
import {emSegundos} from './lugar';

const INICIO = '00:00:00';

const gravar = (chave: string, valor: string) => void keyValue.set(chave, valor).catch(() => undefined);

/**
 * Where a student is in his classes, until the university has it: the phone may end the app in the middle of a class,
 * and a request may fail or be overtaken.
 */
export function lugaresNoAparelho(cdUsuario: string | undefined) {
  const chaveDa = (idAula: Codigo, cdTipo: string) => `lugarDaAula ${cdUsuario} ${cdTipo} ${idAula}`;
  const lerTexto = (chave: string) => keyValue.get(chave).catch(() => null);

  return {
    ler: async (idAula: Codigo, cdTipo: string): Promise<LogTempoAula | null> =>
      cdUsuario ? parseStored<LogTempoAula>(await lerTexto(chaveDa(idAula, cdTipo))) : null,
    anotar: (log: LogTempoAula, idAula: Codigo): void => {
      if (cdUsuario) gravar(chaveDa(idAula, log.cdTipoAula), JSON.stringify(log));
    },
    /** The university has it. A later note of the same class stays. */
    esquecer: async (log: LogTempoAula, idAula: Codigo): Promise<void> => {
      const chave = chaveDa(idAula, log.cdTipoAula);
      if ((await lerTexto(chave)) === JSON.stringify(log)) gravar(chave, '');
    },
  };
}

/** The phone's note counts, unless the student has got further elsewhere since. */
export function lugarMaisNovo(noServidor = INICIO, anotado: LogTempoAula | null = null): string {
  if (!anotado) return noServidor;
  const {dsTempoInicio, dsTempoFim} = anotado;
  const flAssistiuFora = noServidor !== dsTempoInicio && emSegundos(noServidor) > emSegundos(dsTempoFim);
  return flAssistiuFora ? noServidor : dsTempoFim;
}
