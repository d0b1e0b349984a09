import type {ReactElement} from 'react';
import {StyleSheet, TouchableOpacity, View} from 'react-native';

import {LogoNupay} from '../../../Assets/Graphics/Images/financeiro/LogoNupay';
import {SharedIconComponent} from '../../../shared/buttons/SharedIconComponent';
import {SharedTextoBody1Component} from '../../../shared/texts/SharedTextoBody1Component';
import {SharedTextoCaptionComponent} from '../../../shared/texts/SharedTextoCaptionComponent';
import {Colors} from '../../../theme/Colors';
import {SvgComponent} from '../pix/SimboloPix';
import {type CobrancaComStatus, isAcordo} from './cobranca';
import type {OpcaoDePagamento} from './regrasDePagamento';

const ASPECTO: Partial<Record<OpcaoDePagamento, {rotulo: string; icone: ReactElement}>> = {
  pix: {rotulo: 'Pix • à vista', icone: <SvgComponent width={30} height={30} fill="#00bdae" />},
  nupay: {rotulo: 'NuPay', icone: <LogoNupay />},
  cartaoWeb: {
    rotulo: 'Cartão • Crédito / Débito Via Web',
    icone: <SharedIconComponent name="credit-card" size={30} />,
  },
};

interface Props {
  item: CobrancaComStatus;
  opcoes: OpcaoDePagamento[];
  abrir: Partial<Record<OpcaoDePagamento, () => void>>;
}

/** One row for each way to pay; without any nothing. */
export function OpcoesDePagamento({item, opcoes, abrir}: Props) {
  const oferecidas = opcoes.filter(opcao => abrir[opcao] && ASPECTO[opcao]);
  if (!oferecidas.length) return null;
  return (
    <View style={styles.opcoes}>
      <SharedTextoCaptionComponent>
        {isAcordo(item) ? 'Forma de pagamento escolhida:' : 'Outras formas de pagamento:'}
      </SharedTextoCaptionComponent>
      {oferecidas.map(opcao => (
        <TouchableOpacity key={opcao} accessibilityRole="button" style={styles.opcao} onPress={abrir[opcao]}>
          {ASPECTO[opcao]?.icone}
          <SharedTextoBody1Component style={styles.rotulo}>
            {ASPECTO[opcao]?.rotulo}
          </SharedTextoBody1Component>
        </TouchableOpacity>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  opcoes: {gap: 8},
  opcao: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    padding: 10,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: Colors.silverChalice2,
  },
  rotulo: {flexShrink: 1},
});
