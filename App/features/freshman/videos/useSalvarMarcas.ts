import {useMainApi} from '../../../api/main/MainApi';
import {callQueue} from '../../../core/platform/services/callQueue';
import {naSessao} from '../../../core/session/naSessao';
import type {MarcasDoVideo} from './aplicarInteracoes';
import type {ConteudoEspacoCalouro} from './conteudos';

type Fila = ReturnType<typeof callQueue>;

const filas = new Map<string, Fila>();

/** A slow save must not bring back an older mark: those of one kind and video go out one after the other. */
function emOrdem(chave: string, salvar: () => Promise<{ok: boolean}>): Promise<boolean> {
  const fila = filas.get(chave) ?? callQueue();
  filas.set(chave, fila);
  const isCurrent = naSessao();
  // After a sign-out it would land under the next student.
  return fila(async () => isCurrent() && (await salvar()).ok);
}

/** Saves what the student did with a video; each resolves with whether the server has kept it. */
export function useSalvarMarcas() {
  const api = useMainApi();
  return {
    salvarVisto: ({cdSecao, cdVideo}: ConteudoEspacoCalouro, visualizado: boolean) =>
      emOrdem(`visto ${cdVideo}`, () => api.salvarVisualizacaoEspacoCalouro({cdSecao, cdVideo, visualizado})),
    salvarOpiniao: (
      {cdSecao, cdVideo}: ConteudoEspacoCalouro,
      {util, observacao}: Omit<MarcasDoVideo, 'flVisto'>,
    ) =>
      emOrdem(`opinião ${cdVideo}`, () =>
        api.salvarAvaliacaoEspacoCalouro({cdSecao, cdVideo, gostou: util, observacao}),
      ),
  };
}
