import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {montarSourceWebView} from '../../../core/texts/youtube';
import {SharedContainerPlaceHolderComponent} from '../../../shared/lists/SharedContainerPlaceHolderComponent';
import {CustomWebView} from '../../../shared/web/CustomWebView';

export function VideoDoCurso({endereco}: {endereco: string}) {
  const [flCarregando, setCarregando] = useState(false);
  const source = montarSourceWebView(endereco);
  if (!source) return null;
  return (
    <View style={styles.video}>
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

const styles = StyleSheet.create({
  // Android can crash while it moves a screen with a web view, unless its parent is translucent.
  video: {height: 220, opacity: 0.99, borderRadius: 10, overflow: 'hidden'},
  carregando: {pointerEvents: 'none'},
});
