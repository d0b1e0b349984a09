/*
 * Draws the top block of the menu: the signed-in user with a button for copying the R.A., and the
 * search field below. The search text belongs to the parent, so each keystroke goes up through
 * `setDsPesquisa` and comes back as `dsPesquisa`.
 */
import {StyleSheet, View} from 'react-native';
import {IconButton} from 'react-native-paper';

import {SharedAvatarUsuarioLogadoComponent} from '@/shared/avatar/SharedAvatarUsuarioLogadoComponent';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {CustomTextInput} from '@/shared/fields/CustomTextInput';
import {Colors} from '@/theme/Colors';
import {Metrics} from '@/theme/Metrics';
import {moderateScale} from '@/theme/moderateScale';

interface Props {
  dsPesquisa: string;
  /**
   * Called without an argument to clear the search, as the "Limpar" button does.
   */
  setDsPesquisa: (text?: string) => void;
  onCopiarRa: () => void;
}

/**
 * Declared outside `MenuUser` so that it stays the same function on each render. `IconButton`
 * supplies the size and colour.
 */
const CopyIcon = ({size, color}: {size: number; color: string}) => (
  <SharedIconComponent name="file-copy" size={size} color={color} />
);

export function MenuUser({dsPesquisa, setDsPesquisa, onCopiarRa}: Props) {
  // The avatar isn't pressable here, unlike in the app bar. "Limpar" appears only while there is
  // text to clear; the ternary gives null because a bare empty string inside a `View` is an error
  // on phones.
  return (
    <View style={styles.block}>
      <View style={styles.row}>
        <SharedAvatarUsuarioLogadoComponent flMiniAvatar flExibirDadosUsuario isPressable={false} />
        <IconButton
          icon={CopyIcon}
          size={moderateScale(20)}
          iconColor={Colors.white}
          accessibilityLabel="Copiar R.A."
          onPress={onCopiarRa}
          style={styles.copy}
        />
      </View>
      <View style={styles.row}>
        <View style={styles.field}>
          <CustomTextInput
            mode="outlined"
            dense
            maxLength={50}
            placeholder="Buscar itens..."
            accessibilityLabel="Buscar itens"
            value={dsPesquisa}
            onChangeText={setDsPesquisa}
          />
        </View>
        {dsPesquisa ? (
          <SharedButtonComponent mode="text" textColor={Colors.white} onPress={() => setDsPesquisa()}>
            Limpar
          </SharedButtonComponent>
        ) : null}
      </View>
    </View>
  );
}

/**
 * The copy button keeps a touch area of 48 by 48 while its icon scales with the screen. `field`
 * takes the width that "Limpar" leaves, and the full row when that button is absent.
 */
const styles = StyleSheet.create({
  block: {
    gap: 10,
    padding: Metrics.doubleBaseMargin,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    backgroundColor: Colors.cello2,
  },
  row: {flexDirection: 'row', alignItems: 'center'},
  copy: {width: 48, height: 48, margin: 0},
  field: {flex: 1},
});
