/*
 * Draws a switch that holds no state: a press reports the opposite of `valor`, and the knob moves
 * only when the parent passes the new value.
 */
import {Pressable, StyleSheet, View} from 'react-native';

import {EspacoCalouroCores} from '../space/EspacoCalouroCores';

interface Props {
  rotulo: string;
  valor: boolean;
  onValueChange?: (valor: boolean) => void;
}

export const EspacoCalouroSwitchComponent = ({rotulo, valor, onValueChange}: Props) => (
  <Pressable
    role="switch"
    aria-label={rotulo}
    aria-checked={valor}
    hitSlop={12}
    onPress={() => onValueChange?.(!valor)}
    style={[styles.trilho, valor && styles.ligado]}>
    <View style={styles.botao} />
  </Pressable>
);

/**
 * The knob of 18 fills the height left by the padding, 24 - 2 * 3. Switched on, it is aligned to
 * the other end, 17 further along.
 */
const styles = StyleSheet.create({
  trilho: {
    width: 41,
    height: 24,
    padding: 3,
    borderRadius: 12,
    backgroundColor: EspacoCalouroCores.switchDesligado,
  },
  ligado: {alignItems: 'flex-end', backgroundColor: EspacoCalouroCores.switchLigado},
  botao: {width: 18, height: 18, borderRadius: 9, backgroundColor: EspacoCalouroCores.branco},
});
