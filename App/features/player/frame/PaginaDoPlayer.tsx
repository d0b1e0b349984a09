/*
 * Lays out the whole player over the app: header, video, details and toasts. The state decides
 * between three looks, expanded, minimised and full screen, while the drag hook supplies animated
 * styles that move the video and fade the details. Measures flow from the screen area through
 * `medidasDoPlayer` into both the static box and the hook. The video component keeps the same
 * place in the tree in all three looks, which keeps it mounted and playing.
 */
import {useMemo} from 'react';
import {StyleSheet, View} from 'react-native';
import {GestureDetector} from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';

import {useAppArea} from '@/core/device/useAppArea';
import {useIsMenuShown} from '@/core/navigation/menuVisibility';
import {device} from '@/core/platform/phone/device';
import {HeaderComponent} from '@/navigation/bar/HeaderComponent';
import {MENU_BUTTON_HEIGHT} from '@/shared/screens/menuSpace';
import {ToastHost} from '@/shared/toasts/ToastHost';
import {ToastUtil} from '@/shared/toasts/ToastUtil';
import {Colors} from '@/theme/Colors';
import {ArrastoContext} from '../controls/ArrastoContext';
import {PlayerDaAulaProvider, usePlayerDaAula} from '../state/PlayerDaAula';
import {VideoPlayerAulaComponent} from '../video/VideoPlayerAulaComponent';
import {Camada} from './Camada';
import {DetalhesDaAula} from './DetalhesDaAula';
import {medidasDoPlayer} from './geometria';
import {useArrastoDoPlayer} from './useArrastoDoPlayer';

/**
 * The provider has to be outside `Pagina`, which reads the player's context in its first line.
 */
export default function PaginaDoPlayer() {
  return (
    <PlayerDaAulaProvider>
      <Pagina />
    </PlayerDaAulaProvider>
  );
}

function Pagina() {
  // What remains in `operacoes` includes `onMaximizar` and `onMinimizar`, which the drag hook
  // calls when the finger lets go.
  const {estado, fecharPlayer, toastRef, ...operacoes} = usePlayerDaAula();
  const {width, height} = useAppArea();
  // Memoised because the gesture and the animated styles are built from this object; it changes
  // only with the size of the area.
  const medidas = useMemo(() => medidasDoPlayer({width, height}, device.facts().isTablet), [width, height]);
  const flExibirMenu = useIsMenuShown();
  const {arrasto, video, detalhes} = useArrastoDoPlayer(estado, medidas, operacoes);
  const {flMinimizado, flFullScreen} = estado;
  // Full screen and minimised both hide the header and cover the details, so this is the only look
  // in which they can be touched.
  const flExpandido = !flMinimizado && !flFullScreen;

  const {largura, altura, alturaDaBarra, folga} = medidas;
  // The minimised box is taller by the bar. At a scale of 0.65 the bar is 48 / 0.65, about 74
  // points, and is drawn 48 high. On a tablet area of 1280 by 800 the video is about 853 wide and
  // `folga` moves it in by about 213.
  const caixa = flFullScreen
    ? styles.telaCheia
    : {width: largura, height: altura + (flMinimizado ? alturaDaBarra : 0), marginLeft: folga};

  // `box-none` lets touches beside the mini-player reach the screen beneath. The conditional
  // siblings leave an empty slot when absent, so they don't shift the video's position in the
  // tree; moving the video into a branch would remount it. The black ground beside a narrower
  // video shares the `detalhes` style and fades with the details during a drag.
  return (
    <View pointerEvents="box-none" style={StyleSheet.absoluteFill}>
      {flExpandido && <HeaderComponent flExibirVoltar flExibirBotoes={false} onVoltar={fecharPlayer} />}
      <View pointerEvents="box-none" style={[styles.faixa, flFullScreen && styles.telaCheia]}>
        {flExpandido && folga > 0 && <Animated.View style={[styles.fundo, detalhes]} />}
        <ArrastoContext value={arrasto}>
          <GestureDetector gesture={arrasto}>
            <Animated.View style={[caixa, video]}>
              <VideoPlayerAulaComponent />
            </Animated.View>
          </GestureDetector>
        </ArrastoContext>
      </View>
      <Animated.View
        pointerEvents="box-none"
        style={[styles.detalhes, detalhes, flFullScreen && styles.ocultos]}>
        <Camada flCoberta={!flExpandido}>
          <DetalhesDaAula />
        </Camada>
      </Animated.View>
      <View pointerEvents="none" style={[styles.avisos, flExibirMenu && styles.acimaDoMenu]}>
        <ToastHost ref={toastRef} renderTypes={ToastUtil.renderTypes} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // The video is drawn over the details while the student drags it down.
  faixa: {zIndex: 1},
  telaCheia: {flex: 1},
  fundo: {...StyleSheet.absoluteFill, backgroundColor: Colors.black},
  detalhes: {flex: 1},
  // Not removed, so that the list of classes keeps its data and its scroll position.
  ocultos: {display: 'none'},
  avisos: {...StyleSheet.absoluteFill, zIndex: 1},
  acimaDoMenu: {bottom: MENU_BUTTON_HEIGHT},
});
