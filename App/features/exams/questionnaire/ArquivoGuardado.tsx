/*
 * Draws one row for a stored file: a wide area that downloads it and, if permitted, a bin icon
 * that removes it. It holds no state, so the parent decides when a download is running and whether
 * removal is possible.
 */
import {StyleSheet, View} from 'react-native';

import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {TouchableDebounce} from '@/shared/buttons/TouchableDebounce';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {Colors} from '@/theme/Colors';

interface Props {
  nome: string;
  /**
   * While true, the download area is disabled and its content fades to half opacity; the removal
   * button is unaffected.
   */
  flBaixando: boolean;
  onPress: () => void;
  /**
   * Leaving it out hides the bin, which is how a caller forbids the removal.
   */
  onRemover?: () => void;
}

export const ArquivoGuardado = ({nome, flBaixando, onPress, onRemover}: Props) => (
  <View style={styles.linha}>
    <TouchableDebounce
      accessibilityLabel={`Baixar ${nome}`}
      disabled={flBaixando}
      onPress={onPress}
      style={styles.nome}>
      <View style={[styles.rotulo, flBaixando && styles.ocupado]}>
        <SharedIconComponent type="MaterialCommunityIcons" name="download" size={20} />
        <SharedTextoBody1Component style={styles.texto}>{nome}</SharedTextoBody1Component>
      </View>
    </TouchableDebounce>
    {onRemover && (
      <TouchableDebounce accessibilityLabel="Remover o anexo" onPress={onRemover} style={styles.remover}>
        <SharedIconComponent type="MaterialCommunityIcons" name="delete" color={Colors.redRibbon} />
      </TouchableDebounce>
    )}
  </View>
);

const styles = StyleSheet.create({
  linha: {flexDirection: 'row', alignItems: 'center'},
  nome: {flex: 1},
  rotulo: {flexDirection: 'row', alignItems: 'center', gap: 8},
  texto: {flexShrink: 1, minWidth: 0},
  ocupado: {opacity: 0.5},
  remover: {minWidth: 48, alignItems: 'center'},
});
