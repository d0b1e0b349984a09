import {StyleSheet, View} from 'react-native';

import {SharedIconComponent} from '../../../shared/buttons/SharedIconComponent';
import {TouchableDebounce} from '../../../shared/buttons/TouchableDebounce';
import {SharedTextoSpanComponent} from '../../../shared/texts/SharedTextoSpanComponent';
import {larguraDaTela} from '../../../shared/screens/larguraDaTela';
import {Colors} from '../../../theme/Colors';
import {Images} from '../../../theme/Images';
import {moderateScale} from '../../../theme/moderateScale';

interface Props {
  /** The way out at the left; without it only the logo shows. */
  onPress?: () => void;
  /** Where it leads. */
  texto?: string;
}

const Logo = Images.logoWhite;

/** The band on top of the catalogue's pages, with room for the panel that lies over its lower edge. */
export const FaixaDaInscricao = ({onPress, texto}: Props) => (
  <View style={styles.faixa}>
    <View style={[larguraDaTela, styles.linha]}>
      {onPress && (
        <TouchableDebounce onPress={onPress} accessibilityLabel={texto ?? 'Voltar'} style={styles.volta}>
          <SharedIconComponent name="arrow-back" color={Colors.white} />
          {texto && <SharedTextoSpanComponent style={styles.texto}>{texto}</SharedTextoSpanComponent>}
        </TouchableDebounce>
      )}
      <View style={styles.logo}>
        <Logo width={moderateScale(150)} />
      </View>
    </View>
  </View>
);

const styles = StyleSheet.create({
  faixa: {backgroundColor: Colors.cello, paddingBottom: 32},
  linha: {flexDirection: 'row', alignItems: 'center', minHeight: 92, paddingHorizontal: 16},
  volta: {flexDirection: 'row', alignItems: 'center', gap: 8, minWidth: 48},
  texto: {color: Colors.white, flexShrink: 1},
  logo: {flex: 1, alignItems: 'flex-end'},
});
