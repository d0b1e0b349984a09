import {useState} from 'react';

import type {InteracoesEspacoCalouro} from '@/api/main/ensino/espacoCalouro';
import type {Load} from '@/core/hooks/useLoad';
import {espacoCalouroLog} from '../space/espacoCalouroLog';
import {aplicarInteracoes, type MarcasDoVideo, type VideoDoAluno} from './aplicarInteracoes';
import type {ConteudoEspacoCalouro} from './conteudos';
import {marcasEmCurso, useSalvarMarcas} from './useSalvarMarcas';

export function useEspacoCalouroConteudosState(
  videos: readonly ConteudoEspacoCalouro[],
  interacoes: Load<InteracoesEspacoCalouro>,
) {
  const {salvarVisto, salvarOpiniao} = useSalvarMarcas();
  const [mudancas, setMudancas] = useState(marcasEmCurso);
  const [cdSelecionado, setSelecionado] = useState<string>();
  const conteudos = aplicarInteracoes(videos, interacoes.data?.videos, mudancas);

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
      void salvarVisto(video, flVisto);
      espacoCalouroLog.alterouVisto(video, flVisto);
    },
    onAvaliar: (video: VideoDoAluno, util: boolean, comentario = ''): Promise<boolean> => {
      const opiniao = {util, observacao: util ? null : comentario || null};
      marcar(video, opiniao);
      return salvarOpiniao(video, opiniao);
    },
  };
}
