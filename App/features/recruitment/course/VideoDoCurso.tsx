/*
 * Plays a course video in a web view and covers it with a placeholder while the page loads.
 */
import {useState} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {montarSourceWebView} from '@/core/texts/youtube';
import {SharedContainerPlaceHolderComponent} from '@/shared/lists/SharedContainerPlaceHolderComponent';
import {CustomWebView} from '@/shared/web/CustomWebView';

interface Props {
  endereco: string;
  style?: StyleProp<ViewStyle>;
}

export function VideoDoCurso({endereco, style}: Props) {
  // Starts as false and follows the events of the web view. The hook must stay above the early
  // return, as React needs the same hooks in each render.
  const [flCarregando, setCarregando] = useState(false);
  // An address that gives no source leaves no empty frame behind.
  const source = montarSourceWebView(endereco);
  if (!source) return null;
  return (
    <View style={[styles.video, style]}>
      <CustomWebView
        source={source}
        onLoadStart={() => setCarregando(true)}
        onLoadEnd={() => setCarregando(false)}
      />
      {flCarregando && (
        <View style={[StyleSheet.absoluteFill, styles.carregando]}>
          <SharedContainerPlaceHolderComponent />
        </View>
      )}
    </View>
  );
}

/**
 * The cover lies over the web view, which must stay mounted to go on loading. Without
 * pointerEvents none it would also catch touches meant for the video.
 */
const styles = StyleSheet.create({
  video: {height: 220, borderRadius: 10, overflow: 'hidden'},
  carregando: {pointerEvents: 'none'},
});
