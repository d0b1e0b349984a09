import {mainApi} from '@/api/main/MainApi';
import {callQueue} from '@/core/basics/callQueue';
import {captureSession} from '@/core/session/captureSession';
import {session} from '@/core/session/session';
import type {MarcasDoVideo, MarcasPorVideo} from './aplicarInteracoes';
import type {ConteudoEspacoCalouro} from './conteudos';

interface Salvamento {
  cdVideo: string;
  marcas: Partial<MarcasDoVideo>;
  isCurrent: () => boolean;
}

const filas = new Map<string, ReturnType<typeof callQueue>>();
// Otherwise the next student's changes would wait for the previous student's requests.
session.onRaise(() => filas.clear());
const emCurso = new Set<Salvamento>();

/** The server's data may not contain these marks yet. */
export function marcasEmCurso(): MarcasPorVideo {
  const marcas: Record<string, Partial<MarcasDoVideo>> = {};
  for (const salvamento of emCurso)
    if (salvamento.isCurrent())
      marcas[salvamento.cdVideo] = {...marcas[salvamento.cdVideo], ...salvamento.marcas};
  return marcas;
}

/** Sent at the same time, an older change could arrive last and overwrite the newer one. */
async function emOrdem(
  tipo: 'visto' | 'opinião',
  cdVideo: string,
  marcas: Partial<MarcasDoVideo>,
  salvar: () => Promise<{ok: boolean}>,
): Promise<boolean> {
  const chave = `${tipo} ${cdVideo}`;
  const fila = filas.get(chave) ?? callQueue();
  filas.set(chave, fila);
  // A change that is saved after a sign-out would count for the next student.
  const isCurrent = captureSession();
  const salvamento = {cdVideo, marcas, isCurrent};
  emCurso.add(salvamento);
  try {
    return await fila(async () => isCurrent() && (await salvar()).ok);
  } finally {
    emCurso.delete(salvamento);
  }
}

export function useSalvarMarcas() {
  const api = mainApi();
  return {
    salvarVisto: ({cdSecao, cdVideo}: ConteudoEspacoCalouro, flVisto: boolean) =>
      emOrdem('visto', cdVideo, {flVisto}, () =>
        api.salvarVisualizacaoEspacoCalouro({cdSecao, cdVideo, visualizado: flVisto}),
      ),
    salvarOpiniao: ({cdSecao, cdVideo}: ConteudoEspacoCalouro, opiniao: Omit<MarcasDoVideo, 'flVisto'>) =>
      emOrdem('opinião', cdVideo, opiniao, () =>
        api.salvarAvaliacaoEspacoCalouro({
          cdSecao,
          cdVideo,
          gostou: opiniao.util,
          observacao: opiniao.observacao,
        }),
      ),
  };
}
