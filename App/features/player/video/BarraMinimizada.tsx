/*
 * Shows the row of buttons of the minimised player and passes each tap to a callback of the
 * parent. The buttons are laid out larger than they appear, because the bar shrinks together with
 * the mini-player.
 */
import {StyleSheet, View} from 'react-native';
import {IconButton} from 'react-native-paper';

import {device} from '@/core/platform/phone/device';
import {Colors} from '@/theme/Colors';
import {escalaMinimizado} from '../frame/geometria';

interface Props {
  onFechar: () => void;
  onExpandir: () => void;
  onFullScreen: () => void;
  onMaisOpcoes: () => void;
}

export const BarraMinimizada = ({onFechar, onExpandir, onFullScreen, onMaisOpcoes}: Props) => (
  <View style={styles.barra}>
    <Botao icon="close" label="Fechar" onPress={onFechar} />
    <Botao icon="arrow-expand" label="Expandir" onPress={onExpandir} />
    <Botao icon="fullscreen" label="Tela cheia" onPress={onFullScreen} />
    <Botao icon="dots-vertical" label="Mais opções" onPress={onMaisOpcoes} />
  </View>
);

/**
 * The icons have no visible text, so `label` is what a screen reader says.
 */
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

// At the scale of the mini-player the button is 48 points wide, enough for a finger.
const LADO = 48 / escalaMinimizado(device.facts().isTablet);

/**
 * At a scale of 0.5, for example, `LADO` would be 96, which appears as 48.
 */
const styles = StyleSheet.create({
  barra: {flexDirection: 'row', justifyContent: 'space-between'},
  botao: {width: LADO, height: LADO, margin: 0},
});
