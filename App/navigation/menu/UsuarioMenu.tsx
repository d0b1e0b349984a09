/*
 * Draws the signed-in student's row with a copy button and, below it, the search row. It holds no
 * state: the text comes in through `dsPesquisa`, and each edit goes back through `setDsPesquisa`,
 * so the field changes only when the caller renders again with the new text. Copying is left to
 * the caller too.
 */
import {StyleSheet, View} from 'react-native';
import {IconButton} from 'react-native-paper';

import {SharedAvatarUsuarioLogadoComponent} from '../../shared/avatar/SharedAvatarUsuarioLogadoComponent';
import {SharedButtonComponent} from '../../shared/buttons/SharedButtonComponent';
import {SharedIconComponent} from '../../shared/buttons/SharedIconComponent';
import {CustomTextInput} from '../../shared/fields/CustomTextInput';
import {Colors} from '../../theme/Colors';
import {Metrics} from '../../theme/Metrics';
import {moderateScale} from '../../theme/moderateScale';

interface Props {
  dsPesquisa: string;
  /**
   * Without an argument the search is cleared. `useSharedMenuComponentState` turns the missing
   * text into an empty string, so the field stays controlled.
   */
  setDsPesquisa: (texto?: string) => void;
  onCopiarRa: () => void;
}

/**
 * Paper calls this with the button's own `size` and `iconColor`, so both are set on the
 * `IconButton` and not here.
 */
const IconeCopiar = ({size, color}: {size: number; color: string}) => (
  <SharedIconComponent name="file-copy" size={size} color={color} />
);

/** The upper part of the menu: the signed-in student and the search field. */
export function UsuarioMenu({dsPesquisa, setDsPesquisa, onCopiarRa}: Props) {
  return (
    <View style={styles.bloco}>
      <View style={styles.linha}>
        <SharedAvatarUsuarioLogadoComponent flMiniAvatar flExibirDadosUsuario flTocavel={false} />
        <IconButton
          icon={IconeCopiar}
          size={moderateScale(20)}
          iconColor={Colors.white}
          accessibilityLabel="Copiar R.A."
          onPress={onCopiarRa}
          style={styles.copiar}
        />
      </View>
      <View style={styles.linha}>
        <View style={styles.campo}>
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
 * The copy button keeps a fixed 48 by 48 touch area while its icon scales. `flex: 1` gives the
 * field the width that is left, so it shrinks when "Limpar" appears beside it.
 */
const styles = StyleSheet.create({
  bloco: {
    gap: 10,
    padding: Metrics.doubleBaseMargin,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    backgroundColor: Colors.cello2,
  },
  linha: {flexDirection: 'row', alignItems: 'center'},
  copiar: {width: 48, height: 48, margin: 0},
  campo: {flex: 1},
});
