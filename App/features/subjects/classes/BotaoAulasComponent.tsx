import {StyleSheet, TouchableOpacity} from 'react-native';
import {Icon} from 'react-native-paper';

import {device} from '@/core/platform/phone/device';
import {busyState} from '@/shared/buttons/busyState';
import {SharedActivityIndicatorComponent} from '@/shared/lists/SharedActivityIndicatorComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Colors} from '@/theme/Colors';
import {Fonts} from '@/theme/Fonts';
import {moderateScale} from '@/theme/moderateScale';
import {readableColor} from '@/theme/readableColor';
import {useTemaService} from '@/theme/useTemaService';

interface Props {
  icone: string;
  label: string;
  /** Read out by screen readers, since every row has the same buttons. */
  nmAula: string;
  onPress: () => void;
  flIconeIndicador?: boolean;
  flDark?: boolean;
  /** Hides the label on tablets, too. */
  flIgnorarValidacaoTablet?: boolean;
  flOcupado?: boolean;
}

export function BotaoAulasComponent({
  icone,
  label,
  nmAula,
  onPress,
  flIconeIndicador = true,
  flDark = false,
  flIgnorarValidacaoTablet = false,
  flOcupado = false,
}: Props) {
  const {colors} = useTemaService();
  const flRotulo = device.facts().isTablet && !flIgnorarValidacaoTablet;
  const color = flDark ? Colors.white : readableColor(Colors.limedSpruce, colors);
  const tamanho = moderateScale(20);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      {...busyState(flOcupado, `${label}, ${nmAula}`)}
      disabled={flOcupado}
      onPress={onPress}
      style={[
        styles.botao,
        {borderColor: flDark ? Colors.limedSpruce : color},
        flDark && styles.cheio,
        flRotulo && styles.comRotulo,
      ]}>
      {flOcupado ? (
        <SharedActivityIndicatorComponent color={color} />
      ) : (
        <Icon source={icone} size={tamanho} color={color} />
      )}
      {flRotulo && (
        <SharedTextoSpanComponent style={[styles.rotulo, {color}]}>{label}</SharedTextoSpanComponent>
      )}
      {flRotulo && flIconeIndicador && <Icon source="menu-down" size={tamanho} color={color} />}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  botao: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 44,
    minHeight: 44,
    marginLeft: 10,
    borderWidth: 2,
    borderRadius: 22,
  },
  cheio: {backgroundColor: Colors.limedSpruce},
  comRotulo: {paddingHorizontal: 12, gap: 6},
  rotulo: {fontSize: moderateScale(Fonts.size.small)},
});
