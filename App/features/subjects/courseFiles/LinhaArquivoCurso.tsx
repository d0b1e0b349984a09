/*
 * Draws one file of a course: a category heading if asked for, the description, and a button that
 * opens or downloads. The row holds no state of its own. The parent decides when the heading
 * appears, when the button is busy and what a press does, while dsUrl picks the icon, its colour
 * and the verb of the label.
 */
import {StyleSheet, TouchableOpacity, View} from 'react-native';

import type {ArquivoCurso} from '@/api/main/ambiente/disciplinasTypes';
import {busyState} from '@/shared/buttons/busyState';
import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {SharedActivityIndicatorComponent} from '@/shared/lists/SharedActivityIndicatorComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Colors} from '@/theme/Colors';
import {useTemaService} from '@/theme/useTemaService';

interface Props {
  arquivo: ArquivoCurso;
  /**
   * True where the category differs from that of the row before, so three files in one category
   * show a single heading.
   */
  flNovaCategoria: boolean;
  /**
   * While true, the button is disabled and a spinner replaces the icon, so a second press can't
   * start the same file again.
   */
  flOcupado: boolean;
  onPress: () => void;
}

export function LinhaArquivoCurso({arquivo, flNovaCategoria, flOcupado, onPress}: Props) {
  const {colors} = useTemaService();
  // An empty dsUrl counts as none, just as in the screen's abrir, so the label, the icon and the
  // press agree on link or download.
  const {nomeCategoria, descricao, dsUrl} = arquivo;
  return (
    <>
      {flNovaCategoria && (
        <View style={[styles.categoria, {backgroundColor: colors.surfaceVariant}]}>
          <SharedTextoSpanComponent role="heading" isCaption>
            {nomeCategoria}
          </SharedTextoSpanComponent>
        </View>
      )}
      <View style={styles.arquivo}>
        <SharedTextoSpanComponent style={[styles.descricao, {color: colors.onSurface}]}>
          {descricao}
        </SharedTextoSpanComponent>
        <TouchableOpacity
          accessibilityRole="button"
          {...busyState(flOcupado, `${dsUrl ? 'Abrir' : 'Baixar'} ${descricao ?? ''}`)}
          disabled={flOcupado}
          onPress={onPress}
          style={styles.botao}>
          {flOcupado ? (
            <SharedActivityIndicatorComponent />
          ) : (
            <SharedIconComponent
              name={dsUrl ? 'open-in-new' : 'file-download'}
              color={dsUrl ? Colors.hoki : Colors.cerulean}
            />
          )}
        </TouchableOpacity>
      </View>
    </>
  );
}

/**
 * With flex 1 the description takes the width that the button leaves, so a long text wraps instead
 * of pushing the button off the row.
 */
const styles = StyleSheet.create({
  categoria: {paddingVertical: 8, paddingLeft: 30, borderBottomWidth: 1, borderBottomColor: Colors.frost},
  arquivo: {flexDirection: 'row', alignItems: 'center', gap: 10, padding: 10, paddingLeft: 30},
  descricao: {flex: 1},
  botao: {
    minWidth: 48,
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 5,
    borderColor: Colors.steel,
  },
});
