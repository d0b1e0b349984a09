import {StyleSheet, View} from 'react-native';

import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {TouchableDebounce} from '@/shared/buttons/TouchableDebounce';
import {readableWidth} from '@/shared/screens/readableWidth';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Colors} from '@/theme/Colors';
import {Images} from '@/theme/Images';
import {moderateScale} from '@/theme/moderateScale';

interface Props {
  /** Called when the applicant presses the back arrow on the left. If missing, there is no arrow. */
  onPress?: () => void;
  /** The text beside the arrow, which tells where it leads. */
  texto?: string;
}

const Logo = Images.logoWhite;

/**
 * The coloured band with the logo at the top of the catalogue's pages. It is high enough for `PainelDeEscolha`, which
 * overlaps its lower edge.
 */
export const FaixaDaInscricao = ({onPress, texto}: Props) => (
  <View style={styles.faixa}>
    <View style={[readableWidth, styles.linha]}>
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
