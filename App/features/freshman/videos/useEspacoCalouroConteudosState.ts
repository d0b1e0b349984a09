/*
 * Keeps the student's changes and the selected video for one section. A change is first put into
 * `mudancas`, which shows it at once, and then sent to the server. Every render merges these
 * changes over the loaded data, so a later load doesn't undo them on screen.
 */
import {useState} from 'react';

import type {InteracoesEspacoCalouro} from '@/api/main/ensino/espacoCalouro';
import {mainApi} from '@/api/main/MainApi';
import type {Load} from '@/core/hooks/useLoad';
import {espacoCalouroLog} from '../space/espacoCalouroLog';
import {
  aplicarInteracoes,
  type MarcasDoVideo,
  type MarcasPorVideo,
  type VideoDoAluno,
} from './aplicarInteracoes';
import type {ConteudoEspacoCalouro} from './conteudos';

export function useEspacoCalouroConteudosState(
  videos: readonly ConteudoEspacoCalouro[],
  interacoes: Load<InteracoesEspacoCalouro>,
) {
  const api = mainApi();
  const [mudancas, setMudancas] = useState<MarcasPorVideo>({});
  // Only the code is stored. The video itself is looked up in the merged list on each render, so
  // the open window gets the current marks and not those from the moment of the press.
  const [cdSelecionado, setSelecionado] = useState<string>();
  const conteudos = aplicarInteracoes(videos, interacoes.data?.videos, mudancas);

  // Merges into the video's earlier changes: after `{flVisto: true}`, an answer of `{util: true}`
  // leaves both in place.
  const marcar = ({cdVideo}: VideoDoAluno, marcas: Partial<MarcasDoVideo>) =>
    setMudancas(antes => ({...antes, [cdVideo]: {...antes[cdVideo], ...marcas}}));

  return {
    conteudos,
    totalVistos: conteudos.filter(({flVisto}) => flVisto).length,
    conteudoSelecionado: conteudos.find(({cdVideo}) => cdVideo === cdSelecionado),
    onConteudoPress: (video: VideoDoAluno) => {
      setSelecionado(video.cdVideo);
      espacoCalouroLog.entrouVideo(video);
      // Without the saved answers, the student would overwrite an earlier comment unseen.
      if (interacoes.hasFailed) void interacoes.fetch();
    },
    onFecharModal: () => setSelecionado(undefined),
    onAlterarVisto: (video: VideoDoAluno, flVisto: boolean) => {
      marcar(video, {flVisto});
      const {cdSecao, cdVideo} = video;
      void api.salvarVisualizacaoEspacoCalouro({cdSecao, cdVideo, visualizado: flVisto});
      espacoCalouroLog.alterouVisto(video, flVisto);
    },
    onAvaliar: async (video: VideoDoAluno, util: boolean, comentario = ''): Promise<boolean> => {
      // A positive answer carries no comment and clears an earlier one. An empty comment is saved
      // as null too.
      const observacao = util ? null : comentario || null;
      marcar(video, {util, observacao});
      const {cdSecao, cdVideo} = video;
      const {ok} = await api.salvarAvaliacaoEspacoCalouro({cdSecao, cdVideo, gostou: util, observacao});
      return ok;
    },
  };
}
