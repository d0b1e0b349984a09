/*
 * Draws a sheet title with a chevron on its left, where the whole row is the button that goes
 * back. Screen readers get the destination's context from the label, for example "Voltar de
 * Material da disciplina", because the chevron itself has no text.
 */
import {StyleSheet} from 'react-native';

import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {TouchableDebounce} from '@/shared/buttons/TouchableDebounce';
import {SharedBottomSheetTitleComponent} from '@/shared/sheets/SharedBottomSheetTitleComponent';

export const CabecalhoVoltar = ({titulo, onPress}: {titulo: string; onPress?: () => void}) => (
  <TouchableDebounce accessibilityLabel={`Voltar de ${titulo}`} onPress={onPress} style={styles.cabecalho}>
    <SharedIconComponent type="MaterialCommunityIcons" name="chevron-left" />
    <SharedBottomSheetTitleComponent>{titulo}</SharedBottomSheetTitleComponent>
  </TouchableDebounce>
);

const styles = StyleSheet.create({
  cabecalho: {flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-start'},
});
