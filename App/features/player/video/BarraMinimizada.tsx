import {StyleSheet, View} from 'react-native';
import {IconButton} from 'react-native-paper';

import {Colors} from '../../../theme/Colors';

interface Props {
  onFechar: () => void;
  onExpandir: () => void;
  onFullScreen: () => void;
  onMaisOpcoes: () => void;
}

/** The mini-player's own bar. */
export const BarraMinimizada = ({onFechar, onExpandir, onFullScreen, onMaisOpcoes}: Props) => (
  <View pointerEvents="box-none" style={styles.barra}>
    <Botao icon="close" label="Fechar" onPress={onFechar} />
    <Botao icon="arrow-expand" label="Expandir" onPress={onExpandir} />
    <Botao icon="fullscreen" label="Tela cheia" onPress={onFullScreen} />
    <Botao icon="dots-vertical" label="Mais opções" onPress={onMaisOpcoes} />
  </View>
);

const Botao = ({icon, label, onPress}: {icon: string; label: string; onPress: () => void}) => (
  <IconButton
    icon={icon}
    size={40}
    iconColor={Colors.white}
    accessibilityLabel={label}
    onPress={onPress}
    style={styles.botao}
  />
);

const styles = StyleSheet.create({
  barra: {
    position: 'absolute',
    top: 0,
    right: 0,
    left: 0,
    flexDirection: 'row',
    justifyContent: 'space-between',
    backgroundColor: Colors.blackOpacity50,
  },
  // As large as a finger after the mini-player has shrunk.
  botao: {width: 74, height: 74, margin: 0},
});
