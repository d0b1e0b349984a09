/*
 * A floating button in the bottom right corner that shows whether the menu is open by its icon and
 * label, while the state itself and its change on a press belong to the parent.
 */
import {StyleSheet} from 'react-native';
import {FAB} from 'react-native-paper';

import {Colors} from '@/theme/Colors';

interface Props {
  flAberto: boolean;
  onPress: () => void;
}

export function BotaoMenu({flAberto, onPress}: Props) {
  return (
    <FAB
      icon={flAberto ? 'close' : 'menu'}
      accessibilityLabel={flAberto ? 'Fechar menu' : 'Abrir menu'}
      color={Colors.white}
      onPress={onPress}
      style={styles.botao}
    />
  );
}

const styles = StyleSheet.create({
  botao: {position: 'absolute', right: 16, bottom: 16, borderRadius: 28, backgroundColor: Colors.cello},
});
