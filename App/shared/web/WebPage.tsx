import {useState} from 'react';
import {type ColorValue, StyleSheet, View} from 'react-native';

import {schemeOf} from '@/core/platform/phone/forbiddenAddress';
import {Colors} from '@/theme/Colors';
import {useTemaService} from '@/theme/useTemaService';
import {SemConteudoComponentRefresh} from '../lists/SemConteudoComponentRefresh';
import {SharedActivityIndicatorComponent} from '../lists/SharedActivityIndicatorComponent';
import {WebFrame} from './WebFrame';
import type {WebFrameProps} from './webFrameTypes';

interface Props extends WebFrameProps {
  spinnerColor?: ColorValue;
  onReload?: () => void;
}

export function WebPage({spinnerColor, onReload, style, ...props}: Props) {
  const {source, onLoadEnd, onError} = props;
  const {colors} = useTemaService();
  const address = 'uri' in source ? source.uri : '';
  const [loadedAddress, setLoadedAddress] = useState<string | null>(null);
  const [failedAddress, setFailedAddress] = useState<string | null>(null);

  if (failedAddress === address || schemeOf(address) === 'javascript') {
    return (
      // `style` may contain a colour that suits only the page, and on which the message couldn't be read.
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
  // Android can crash while a web view moves with its screen, unless the parent is slightly transparent.
  frame: {opacity: 0.99},
  page: {flex: 1},
  // Web pages expect a white background, in the dark appearance, too.
  paper: {backgroundColor: Colors.white},
  center: {justifyContent: 'center', alignItems: 'center', pointerEvents: 'box-none'},
});
