import {type ReactNode, useMemo, useRef} from 'react';
import {StyleSheet, View} from 'react-native';

import {Tela} from '../../../shared/screens/Tela';
import {
  type BottomSheetRef,
  SharedBottomSheetComponent,
} from '../../../shared/sheets/SharedBottomSheetComponent';
import {useColunasDeTiles} from '../../../theme/useColunasDeTiles';
import type {MenuState} from './ItemMenuAtividades';
import {TileAtividade} from './TileAtividade';
import {useMenuAtividadesComponentState} from './useMenuAtividadesComponentState';

interface Props {
  /** Scrolls with the tiles. */
  renderHeader?: ReactNode;
  /** Another set of tiles than that of the EAD and hybrid subjects. */
  customMenuState?: MenuState;
}

/** What a student can open in a subject: one coloured tile each. */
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
  const {data, componenteAtual, propsComponenteAtual, maxHeight, flRolagem} = state;
  const colunas = useColunasDeTiles();
  const vazios = (colunas - (data.length % colunas)) % colunas;
  const largura = LARGURAS[colunas];

  return (
    <>
      <Tela flLarguraTotal>
        {renderHeader}
        <View style={styles.grade}>
          {data.map(item => (
            <TileAtividade
              key={item.nmItem}
              item={item}
              largura={largura}
              onPress={() => onItemPress(item, parentBottomSheet)}
            />
          ))}
          {Array.from({length: vazios}, (_, posicao) => (
            <View key={posicao} style={[styles.vazio, {flexBasis: largura}]} />
          ))}
        </View>
      </Tela>
      <SharedBottomSheetComponent
        ref={sheet}
        component={componenteAtual ?? SemConteudo}
        componentProps={{...propsComponenteAtual, parentBottomSheet}}
        maxHeight={maxHeight}
        flRolagem={flRolagem}
      />
    </>
  );
}

const SemConteudo = () => null;

// They grow to fill the row.
const LARGURAS = {2: '45%', 3: '30%'} as const;

const styles = StyleSheet.create({
  grade: {flexDirection: 'row', flexWrap: 'wrap', gap: 5, padding: 10},
  vazio: {flexGrow: 1},
});
