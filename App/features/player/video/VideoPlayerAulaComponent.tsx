import {useRef} from 'react';
import {StyleSheet, View} from 'react-native';

import {Video} from '../../../core/platform/video/Video';
import type {VideoRef} from '../../../core/platform/video/videoTypes';
import type {BottomSheetRef} from '../../../shared/sheets/BottomSheetModal';
import {Colors} from '../../../theme/Colors';
import {MediaControls} from '../controls/MediaControls';
import {OpcoesPlayerBottomSheetComponent} from '../sheets/OpcoesPlayerBottomSheetComponent';
import {useVelocidadePlayerContext, VelocidadePlayerProvider} from '../sheets/VelocidadePlayerContext';
import {PLAYER_STATES} from '../state/EstadoDaAula';
import {useAulaEmVigor, usePlayerDaAula} from '../state/PlayerDaAula';
import {VideoPlayerOverlayComponent} from '../VideoPlayerOverlayComponent';

/** The video of the class in force with all that lies over it. It fills the view that holds it. */
export function VideoPlayerAulaComponent() {
  return (
    <VelocidadePlayerProvider>
      <VideoDaAula />
    </VelocidadePlayerProvider>
  );
}

function VideoDaAula() {
  const {aula, estado} = usePlayerDaAula();
  const {velocidadePlayer} = useVelocidadePlayerContext();
  const uri = useAulaEmVigor(({uri}) => uri);
  const playerState = useAulaEmVigor(({playerState}) => playerState);
  const duration = useAulaEmVigor(({duration}) => duration);
  const progress = useAulaEmVigor(({currentTime}) => currentTime);
  const video = useRef<VideoRef>(null);
  const opcoes = useRef<BottomSheetRef>(null);
  return (
    <View style={styles.fundo}>
      {uri && (
        <Video
          ref={video}
          uri={uri}
          load={0}
          paused={playerState !== PLAYER_STATES.PLAYING}
          rate={velocidadePlayer.value}
          onLoad={({duration}) => aula.mudar({duration})}
          onProgress={currentTime => aula.mudar({currentTime})}
          onEnd={() => aula.mudar({playerState: PLAYER_STATES.ENDED})}
          onError={() => {}}
        />
      )}
      <MediaControls
        duration={duration}
        progress={progress}
        playerState={playerState}
        isLoading={false}
        mainColor="red"
        isFullScreen={estado.flFullScreen}
        onPaused={playerState => aula.mudar({playerState})}
        onSeek={seconds => video.current?.seek(seconds)}>
        <VideoPlayerOverlayComponent
          isMinimizado={estado.flMinimizado}
          onMaisOpcoes={() => opcoes.current?.open()}
        />
      </MediaControls>
      <OpcoesPlayerBottomSheetComponent ref={opcoes} />
    </View>
  );
}

const styles = StyleSheet.create({fundo: {flex: 1, backgroundColor: Colors.black}});
