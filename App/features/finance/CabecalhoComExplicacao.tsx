/*
 * Shows a screen title that works as a button: pressing anywhere on the row opens a bottom sheet
 * with an explanation.
 */
import {type FunctionComponent, useRef} from 'react';
import {StyleSheet, TouchableOpacity, View} from 'react-native';

import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {type BottomSheetRef, SharedBottomSheetComponent} from '@/shared/sheets/SharedBottomSheetComponent';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';

interface Props {
  dsTitulo: string;
  dsSubtitulo: string;
  /**
   * A component, not an element, because the sheet is given it to render by itself.
   */
  explicacao: FunctionComponent;
}

/**
 * Everything except `explicacao` goes on to the title, so a prop added to `Props` reaches the
 * title too unless it is taken out here.
 */
export function CabecalhoComExplicacao({explicacao, ...titulo}: Props) {
  const sobreRef = useRef<BottomSheetRef>(null);
  return (
    <>
      <TouchableOpacity
        accessibilityRole="button"
        style={styles.cabecalho}
        onPress={() => sobreRef.current?.open()}>
        <View style={styles.titulo}>
          <SharedTituloTelaComponent {...titulo} flAdicionarPadding={false} />
        </View>
        <SharedIconComponent name="chevron-right" />
      </TouchableOpacity>
      <SharedBottomSheetComponent ref={sobreRef} component={explicacao} />
    </>
  );
}

const styles = StyleSheet.create({
  cabecalho: {flexDirection: 'row', alignItems: 'center', marginBottom: 20},
  titulo: {flex: 1},
});
