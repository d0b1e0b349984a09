import {type ReactNode, useMemo, useRef} from 'react';
import {StyleSheet, View} from 'react-native';

import {Tela} from '../../../shared/screens/Tela';
import {
  type BottomSheetRef,
  SharedBottomSheetComponent,
} from '../../../shared/sheets/SharedBottomSheetComponent';
import type {MenuState} from './ItemMenuAtividades';
import {TileAtividade} from './TileAtividade';
import {useMenuAtividadesComponentState} from './useMenuAtividadesComponentState';

interface Props {
  /** Scrolls with the tiles. */
  renderHeader?: ReactNode;
  /** Another set of tiles than that of the EAD and hybrid subjects. */
  customMenuState?: MenuState;
}

const COLUNAS = 3;

/** What a student can open in a subject: one coloured tile each, three to a row. */
export function MenuAtividadesComponent({
  renderHeader,
  customMenuState: useMenuState = useMenuAtividadesComponentState,
}: Props) {
  const sheet = useRef<BottomSheetRef>(null);
  const parentBottomSheet = useMemo(
    () => ({open: () => sheet.current?.open(), close: () => sheet.current?.close()}),
    [],
  );
  const {state, onItemPress} = useMenuState();
  const {data, componenteAtual, propsComponenteAtual, maxHeight} = state;
  const vazios = (COLUNAS - (data.length % COLUNAS)) % COLUNAS;

  return (
    <>
      <Tela flLarguraTotal>
        {renderHeader}
        <View style={styles.grade}>
          {data.map(item => (
            <TileAtividade
              key={item.nmItem}
              item={item}
              onPress={() => onItemPress(item, parentBottomSheet)}
            />
          ))}
          {Array.from({length: vazios}, (_, posicao) => (
            <View key={posicao} style={styles.vazio} />
          ))}
        </View>
      </Tela>
      <SharedBottomSheetComponent
        ref={sheet}
        component={componenteAtual ?? SemConteudo}
        componentProps={{...propsComponenteAtual, parentBottomSheet}}
        maxHeight={maxHeight}
      />
    </>
  );
}

const SemConteudo = () => null;

const styles = StyleSheet.create({
  grade: {flexDirection: 'row', flexWrap: 'wrap', gap: 5, padding: 10},
  vazio: {flexBasis: '30%', flexGrow: 1},
});
