import {StyleSheet, View} from 'react-native';

import {Colors} from '@/theme/Colors';
import {readableColor} from '@/theme/readableColor';
import {smallTextColor} from '@/theme/smallTextColor';
import {useTemaService} from '@/theme/useTemaService';
import {SharedTextoSpanComponent} from '../texts/SharedTextoSpanComponent';

export const SharedCaixaAlertaComponentTipos = {SUCESSO: 1, ALERTA: 2, ERRO: 3, INFORMACAO: 4};

interface Props {
  /** One of `SharedCaixaAlertaComponentTipos`. */
  tipo?: number;
  dsTexto?: string;
  flUsarBorda?: boolean;
}

const {SUCESSO, ALERTA, ERRO, INFORMACAO} = SharedCaixaAlertaComponentTipos;

const colorByType = {[SUCESSO]: '#155724', [ALERTA]: Colors.amber, [ERRO]: Colors.redRibbon};

export function SharedCaixaAlertaComponent({tipo = INFORMACAO, dsTexto, flUsarBorda = false}: Props) {
  const {colors} = useTemaService();
  const color = colorByType[tipo] ?? Colors.cello;
  return (
    <View
      style={[
        styles.box,
        {backgroundColor: colors.surface},
        flUsarBorda && {borderWidth: 1, borderColor: readableColor(color, colors)},
      ]}>
      <SharedTextoSpanComponent style={{color: smallTextColor(color, colors)}}>
        {dsTexto}
      </SharedTextoSpanComponent>
    </View>
  );
}

const styles = StyleSheet.create({box: {borderRadius: 8, padding: 10}});
