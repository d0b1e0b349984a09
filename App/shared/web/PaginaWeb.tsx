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
  corIndicador?: ColorValue;
  /** Before a page that failed is loaded again. */
  onRecarregar?: () => void;
}

/** A page in a frame that shows that it loads, and offers to load it again when it failed. */
export function PaginaWeb({corIndicador, onRecarregar, style, ...props}: Props) {
  const {source, onLoadEnd, onError} = props;
  const {colors} = useTemaService();
  const endereco = 'uri' in source ? source.uri : '';
  const [carregado, setCarregado] = useState<string | null>(null);
  const [falho, setFalho] = useState<string | null>(null);

  if (falho === endereco || schemeOf(endereco) === 'javascript') {
    return (
      // Its place may have a ground for the page alone, on which nobody would read this.
      <View style={[style, styles.centro, {backgroundColor: colors.background}]}>
        <SemConteudoComponentRefresh
          texto="Não foi possível carregar o conteúdo"
          onRefresh={() => {
            onRecarregar?.();
            setFalho(null);
            setCarregado(null);
          }}
        />
      </View>
    );
  }
  const flCarregada = carregado === endereco;
  return (
    <View style={[styles.moldura, style]}>
      <WebFrame
        {...props}
        style={[styles.pagina, flCarregada && styles.papel]}
        onLoadEnd={() => {
          setCarregado(endereco);
          onLoadEnd?.();
        }}
        onError={() => {
          setFalho(endereco);
          onError?.();
        }}
      />
      {!flCarregada && (
        <View style={[StyleSheet.absoluteFill, styles.centro]}>
          <SharedActivityIndicatorComponent color={corIndicador} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // Android can crash while it moves a web view whose parent is opaque, with its screen or its sheet.
  moldura: {opacity: 0.99},
  pagina: {flex: 1},
  // Pages count on it, in the dark appearance too.
  papel: {backgroundColor: Colors.white},
  centro: {justifyContent: 'center', alignItems: 'center', pointerEvents: 'box-none'},
});
