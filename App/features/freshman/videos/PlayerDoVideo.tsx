/*
 * Embeds a video in a box of 16:9 and asks the player to start by itself.
 */
import {StyleSheet, View} from 'react-native';

import {montarSourceWebView, type WebViewSource} from '@/core/texts/youtube';
import {CustomWebView} from '@/shared/web/CustomWebView';
import {EspacoCalouroCores} from '../space/EspacoCalouroCores';

export function PlayerDoVideo({endereco}: {endereco: string}) {
  const source = comInicio(montarSourceWebView(endereco));
  return <View style={styles.player}>{source && <CustomWebView source={source} playsWithoutTouch />}</View>;
}

/**
 * Adds the autoplay parameter to the page's own HTML. A null, a source without `html`, or HTML
 * without `playsinline=1` passes through unchanged; for null only the dark box is shown.
 */
const comInicio = (source: WebViewSource | null) =>
  source && 'html' in source
    ? {...source, html: source.html.replace('playsinline=1', 'playsinline=1&autoplay=1')}
    : source;

const styles = StyleSheet.create({
  player: {
    width: '100%',
    aspectRatio: 16 / 9,
    marginTop: 12,
    borderRadius: 12,
    backgroundColor: EspacoCalouroCores.background,
    overflow: 'hidden',
  },
});
