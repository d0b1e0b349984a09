/*
 * Shows one section of videos: the progress, a row of cards and the window of the selected video.
 * The state hook joins the fixed list of videos with the student's marks, and the bar, the cards
 * and the window all read that joined list. A change made in the window therefore shows in all
 * three on the next render.
 */
import type {InteracoesEspacoCalouro} from '@/api/main/ensino/espacoCalouro';
import type {Load} from '@/core/hooks/useLoad';
import {SnapList} from '@/shared/lists/SnapList';
import {EspacoCalouroSecao} from '../space/EspacoCalouroSecao';
import {CARD_ESPACO, CARD_LARGURA} from '../space/medidas';
import type {ConteudoEspacoCalouro} from './conteudos';
import {EspacoCalouroCardComponent} from './EspacoCalouroCardComponent';
import {EspacoCalouroModalComponent} from './EspacoCalouroModalComponent';
import {EspacoCalouroProgressBarComponent} from './EspacoCalouroProgressBarComponent';
import {useEspacoCalouroConteudosState} from './useEspacoCalouroConteudosState';

interface Props {
  titulo: string;
  videos: readonly ConteudoEspacoCalouro[];
  interacoes: Load<InteracoesEspacoCalouro>;
}

export function EspacoCalouroVideosComponent({titulo, videos, interacoes}: Props) {
  // The handlers in `acoes` take the video as an argument; the window's callbacks below bind them
  // to the selected one, so the window itself never has to name its video.
  const {conteudos, totalVistos, conteudoSelecionado, ...acoes} = useEspacoCalouroConteudosState(
    videos,
    interacoes,
  );
  // The key on the window gives each video fresh state, so a typed comment or a send result can't
  // pass from one video to another.
  return (
    <EspacoCalouroSecao titulo={titulo}>
      <EspacoCalouroProgressBarComponent atual={totalVistos} total={conteudos.length} />
      <SnapList
        items={conteudos}
        keyOf={({cdVideo}) => cdVideo}
        cardWidth={CARD_LARGURA}
        gap={CARD_ESPACO}
        card={video => <EspacoCalouroCardComponent {...video} onPress={() => acoes.onConteudoPress(video)} />}
      />
      {conteudoSelecionado && (
        <EspacoCalouroModalComponent
          key={conteudoSelecionado.cdVideo}
          video={conteudoSelecionado}
          interacoes={interacoes}
          onAlterarVisto={flVisto => acoes.onAlterarVisto(conteudoSelecionado, flVisto)}
          onAvaliar={(util, comentario) => acoes.onAvaliar(conteudoSelecionado, util, comentario)}
          onFechar={acoes.onFecharModal}
        />
      )}
    </EspacoCalouroSecao>
  );
}
