import {StyleSheet, View} from 'react-native';

import {Colors} from '../../theme/Colors';
import {corDeTexto} from '../../theme/corDeTexto';
import {corLegivel} from '../../theme/corLegivel';
import {useTemaService} from '../../theme/useTemaService';
import {SharedTextoSpanComponent} from '../texts/SharedTextoSpanComponent';

export const SharedCaixaAlertaComponentTipos = {SUCESSO: 1, ALERTA: 2, ERRO: 3, INFORMACAO: 4};

interface SharedCaixaAlertaComponentProps {
  /** One of `SharedCaixaAlertaComponentTipos`. */
  tipo?: number;
  dsTexto?: string;
  flUsarBorda?: boolean;
}

const {SUCESSO, ALERTA, ERRO, INFORMACAO} = SharedCaixaAlertaComponentTipos;

const cores = {[SUCESSO]: '#155724', [ALERTA]: Colors.amber, [ERRO]: Colors.redRibbon};

export function SharedCaixaAlertaComponent({
  tipo = INFORMACAO,
  dsTexto,
  flUsarBorda = false,
}: SharedCaixaAlertaComponentProps) {
  const {colors} = useTemaService();
  const cor = cores[tipo] ?? Colors.cello;
  return (
    <View
      style={[
        styles.caixa,
        {backgroundColor: colors.surface},
        flUsarBorda && {borderWidth: 1, borderColor: corLegivel(cor, colors)},
      ]}>
      <SharedTextoSpanComponent style={{color: corDeTexto(cor, colors)}}>{dsTexto}</SharedTextoSpanComponent>
    </View>
  );
}

const styles = StyleSheet.create({caixa: {borderRadius: 8, padding: 10}});
