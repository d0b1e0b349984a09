import {useState} from 'react';
import {type ColorValue, StyleSheet, View} from 'react-native';

import {schemeOf} from '../../core/platform/phone/forbiddenAddress';
import {Colors} from '../../theme/Colors';
import {useTemaService} from '../../theme/useTemaService';
import {SemConteudoComponentRefresh} from '../lists/SemConteudoComponentRefresh';
import {SharedActivityIndicatorComponent} from '../lists/SharedActivityIndicatorComponent';
import {WebFrame} from './WebFrame';
import type {WebFrameProps} from './webFrameTypes';

interface Props extends WebFrameProps {
  spinnerColor?: ColorValue;
  /** Before a page that failed is loaded again. */
  onReload?: () => void;
}

/** A page in a frame that shows that it loads, and offers to load it again when it failed. */
export function WebPage({spinnerColor, onReload, style, ...props}: Props) {
  const {source, onLoadEnd, onError} = props;
  const {colors} = useTemaService();
  const address = 'uri' in source ? source.uri : '';
  const [loadedAddress, setLoadedAddress] = useState<string | null>(null);
  const [failedAddress, setFailedAddress] = useState<string | null>(null);

  if (failedAddress === address || schemeOf(address) === 'javascript') {
    return (
      // Its place may have a ground for the page alone, on which nobody would read this.
      <View style={[style, styles.center, {backgroundColor: colors.background}]}>
        <SemConteudoComponentRefresh
          texto="Não foi possível carregar o conteúdo"
          onRefresh={() => {
            onReload?.();
            setFailedAddress(null);
            setLoadedAddress(null);
          }}
        />
      </View>
    );
  }
  const isLoaded = loadedAddress === address;
  return (
    <View style={[styles.frame, style]}>
      <WebFrame
        {...props}
        style={[styles.page, isLoaded && styles.paper]}
        onLoadEnd={() => {
          setLoadedAddress(address);
          onLoadEnd?.();
        }}
        onError={() => {
          setFailedAddress(address);
          onError?.();
        }}
      />
      {!isLoaded && (
        <View style={[StyleSheet.absoluteFill, styles.center]}>
          <SharedActivityIndicatorComponent color={spinnerColor} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // Android can crash while it moves a web view whose parent is opaque, with its screen or its sheet.
  frame: {opacity: 0.99},
  page: {flex: 1},
  // Pages count on it, in the dark appearance too.
  paper: {backgroundColor: Colors.white},
  center: {justifyContent: 'center', alignItems: 'center', pointerEvents: 'box-none'},
});
