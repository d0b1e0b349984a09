/*
 * Shows the two filter buttons side by side, and lets the presence of a handler decide whether
 * each can be pressed. There is no separate disabled flag: a caller switches a button off by
 * passing undefined.
 */
import {StyleSheet, View} from 'react-native';

import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {readableWidth} from '@/shared/screens/readableWidth';
import {Colors} from '@/theme/Colors';

interface Props {
  onLimpar?: () => void;
  onFiltrar?: () => void;
}

export const BarraDeFiltros = ({onLimpar, onFiltrar}: Props) => (
  <View style={styles.barra}>
    <View style={[readableWidth, styles.botoes]}>
      <Botao texto="Limpar Filtros" onPress={onLimpar} fundo="#023557" cor={Colors.amber} />
      <Botao texto="Filtrar" onPress={onFiltrar} fundo={Colors.amber} cor={Colors.jellyBean} />
    </View>
  </View>
);

/**
 * One condition, onPress, drives the disabled state and both colours, so they can't disagree. With
 * onLimpar undefined, "Limpar Filtros" turns from dark blue to light grey with a grey label.
 */
const Botao = ({
  texto,
  onPress,
  fundo,
  cor,
}: {
  texto: string;
  onPress?: () => void;
  fundo: string;
  cor: string;
}) => (
  <SharedButtonComponent
    disabled={!onPress}
    onPress={onPress}
    style={[styles.botao, {backgroundColor: onPress ? fundo : '#DEE3EB'}]}
    labelStyle={{color: onPress ? cor : Colors.gray}}>
    {texto}
  </SharedButtonComponent>
);

const styles = StyleSheet.create({
  barra: {backgroundColor: '#023e67', padding: 12},
  botoes: {flexDirection: 'row', gap: 12},
  botao: {flex: 1},
});
