/*
 * Renders the class player as layers: the video, the panel for watching again, the controls and
 * the status panel, with a bar above them while the player is minimised. What is visible is
 * derived from the class state by `vistaDa`, and the children report playback events and taps
 * through the actions of one hook. Each part subscribes only to the values it needs, because the
 * position changes all the time during playback.
 */
import {useEffect, useRef} from 'react';
import {StyleSheet, useWindowDimensions, View} from 'react-native';

import {Video} from '@/core/platform/video/Video';
import type {VideoRef} from '@/core/platform/video/videoTypes';
import type {BottomSheetRef} from '@/shared/sheets/BottomSheetModal';
import {Colors} from '@/theme/Colors';
import {MediaControls} from '../controls/MediaControls';
import {OpcoesPlayerBottomSheetComponent} from '../sheets/OpcoesPlayerBottomSheetComponent';
import {useVelocidadePlayerContext, VelocidadePlayerProvider} from '../sheets/VelocidadePlayerContext';
import {PLAYER_STATES} from '../state/EstadoDaAula';
import {getTitulo} from '../state/getTitulo';
import {useAulaEmVigor, usePlayerDaAula} from '../state/PlayerDaAula';
import {VideoPlayerOverlayComponent} from '../VideoPlayerOverlayComponent';
import {BarraMinimizada} from './BarraMinimizada';
import {PainelReplay} from './PainelReplay';
import {PainelStatus} from './PainelStatus';
import {useVideoPlayerAulaState} from './useVideoPlayerAulaState';
import {flCarregandoVideo, vistaDa} from './vistaDa';

/**
 * The provider has to be outside `VideoDaAula`, since the video below it reads the speed from this
 * context.
 */
export function VideoPlayerAulaComponent() {
  return (
    <VelocidadePlayerProvider>
      <VideoDaAula />
    </VelocidadePlayerProvider>
  );
}

/**
 * The hook's result doubles as the children's props, so they can be given all actions at once and
 * pick their own.
 */
type Acoes = ReturnType<typeof useVideoPlayerAulaState>;

function VideoDaAula() {
  const {estado, fecharPlayer, onMaximizar, onRefresh} = usePlayerDaAula();
  const acoes = useVideoPlayerAulaState();
  // Four single values instead of the whole view, so that a mere change of position doesn't render
  // the player again.
  const titulo = useAulaEmVigor(aula => vistaDa(aula).painel?.titulo);
  const subtitulo = useAulaEmVigor(aula => vistaDa(aula).painel?.subtitulo);
  const flFim = useAulaEmVigor(aula => vistaDa(aula).flFim);
  const flControles = useAulaEmVigor(aula => vistaDa(aula).flControles);
  // The bar and the controls open the same sheet through this ref.
  const opcoes = useRef<BottomSheetRef>(null);
  const onMaisOpcoes = () => opcoes.current?.open();

  // Later children lie over earlier ones. A status title removes the video altogether, while the
  // controls may remain under the panel.
  return (
    <View style={styles.fundo}>
      {estado.flMinimizado && !estado.flFullScreen && (
        <BarraMinimizada
          onFechar={fecharPlayer}
          onExpandir={onMaximizar}
          onFullScreen={acoes.onFullScreenDaBarra}
          onMaisOpcoes={onMaisOpcoes}
        />
      )}
      <View style={styles.video}>
        {titulo === undefined && <VideoEmVigor {...acoes} />}
        {flFim && <PainelReplay onPress={acoes.onReplay} />}
        {flControles && <Controles {...acoes} onMaisOpcoes={onMaisOpcoes} />}
        {/* After the controls, which would otherwise catch the taps on the panel's button. */}
        {titulo !== undefined && (
          <PainelStatus
            titulo={titulo}
            subtitulo={subtitulo}
            flControles={flControles}
            onTentar={onRefresh}
          />
        )}
      </View>
      <OpcoesPlayerBottomSheetComponent ref={opcoes} />
    </View>
  );
}

/**
 * Connects the class state to the video component: address, pause and speed go in as props, but
 * jumps are commands given through the ref.
 */
function VideoEmVigor({onLoad, onProgress, onPausedChange, onEnd, onError}: Acoes) {
  const {velocidadePlayer} = useVelocidadePlayerContext();
  const uri = useAulaEmVigor(aula => aula.uri);
  const carga = useAulaEmVigor(aula => aula.carga);
  // During the delay the video stands still although `playerState` may already be PLAYING.
  const flParado = useAulaEmVigor(
    ({playerState, flEsperandoDelay}) => playerState !== PLAYER_STATES.PLAYING || flEsperandoDelay,
  );
  const title = useAulaEmVigor(({data}) => getTitulo(data));
  // `irPara` makes a new object for each jump, so two jumps to the same second, such as 0, both
  // run the effect; a plain number would run it only once.
  const salto = useAulaEmVigor(aula => aula.salto);
  const video = useRef<VideoRef>(null);
  // Without a mounted video the jump does nothing. For a recorded class `aoCarregar` asks for a
  // new one once the video has loaded.
  useEffect(() => {
    if (salto) video.current?.seek(salto.para);
  }, [salto]);

  const {width, height} = useWindowDimensions();
  const {flFullScreen} = usePlayerDaAula().estado;

  // Comes after all hooks, because React needs them in the same order in each render.
  if (!uri) return null;
  return (
    // If the phone stays upright in full screen, the video keeps its proportions.
    <View style={flFullScreen && width < height ? styles.emPe : styles.video}>
      <Video
        ref={video}
        uri={uri}
        title={title}
        load={carga}
        paused={flParado}
        rate={velocidadePlayer.value}
        onLoad={onLoad}
        onProgress={onProgress}
        onPausedChange={onPausedChange}
        onEnd={onEnd}
        onError={onError}
      />
    </View>
  );
}

/** Apart, so that the rest of the player doesn't render again whenever the position changes. */
function Controles({onPaused, onSeek, onFullScreen, onMaisOpcoes}: Acoes & {onMaisOpcoes: () => void}) {
  const {estado} = usePlayerDaAula();
  const duration = useAulaEmVigor(aula => aula.duration);
  const progress = useAulaEmVigor(aula => aula.currentTime);
  const playerState = useAulaEmVigor(aula => aula.playerState);
  // Without an address no video is mounted that could load, so this state has to count as loading
  // too.
  const isLoading = useAulaEmVigor(aula => flCarregandoVideo(aula) || !aula.uri || aula.flEsperandoDelay);
  return (
    <MediaControls
      duration={duration}
      progress={progress}
      playerState={playerState}
      isLoading={isLoading}
      mainColor="red"
      isFullScreen={estado.flFullScreen}
      onPaused={onPaused}
      onSeek={onSeek}
      onFullScreen={onFullScreen}>
      <VideoPlayerOverlayComponent isMinimizado={estado.flMinimizado} onMaisOpcoes={onMaisOpcoes} />
    </MediaControls>
  );
}

/**
 * In `emPe` a window 360 points wide gives a video 202.5 points high, and the automatic margins
 * centre it vertically.
 */
const styles = StyleSheet.create({
  fundo: {flex: 1, backgroundColor: Colors.black},
  video: {flex: 1},
  emPe: {width: '100%', aspectRatio: 16 / 9, marginVertical: 'auto'},
});
