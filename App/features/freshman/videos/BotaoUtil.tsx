/*
 * Draws one answer button with an icon and a label, and keeps no state of its own. The caller
 * decides whether it looks chosen or disabled and receives the press.
 */
import {Pressable} from 'react-native';
import {Text} from 'react-native-paper';

import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {Fonts} from '@/theme/Fonts';
import {ScaledSheet} from '@/theme/ScaledSheet';
import {EspacoCalouroCores} from '../space/EspacoCalouroCores';

interface Props {
  rotulo: string;
  icone: string;
  flEscolhido: boolean;
  disabled: boolean;
  onPress: () => void;
}

/**
 * The style list on the button is applied in order, so the chosen border and background replace
 * the plain ones, while the disabled style only lowers the opacity. A chosen button therefore
 * still looks chosen when it is disabled.
 */
const {azulBotao, azulHover, branco, lightBorder} = EspacoCalouroCores;

export const BotaoUtil = ({rotulo, icone, flEscolhido, disabled, onPress}: Props) => (
  <Pressable
    role="button"
    aria-label={rotulo}
    aria-selected={flEscolhido}
    disabled={disabled}
    hitSlop={2}
    onPress={onPress}
    style={[styles.botao, flEscolhido && styles.escolhido, disabled && styles.parado]}>
    <SharedIconComponent name={icone} size={20} color={azulBotao} />
    <Text style={styles.texto}>{rotulo}</Text>
  </Pressable>
);

const styles = ScaledSheet.create({
  botao: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 24,
    borderWidth: 1,
    borderColor: lightBorder,
    borderRadius: 8,
    backgroundColor: branco,
  },
  escolhido: {borderColor: azulBotao, backgroundColor: azulHover},
  parado: {opacity: 0.5},
  texto: {color: azulBotao, fontFamily: Fonts.type.robotoMedium, fontSize: '14@ms'},
});
