import {type ReactNode, useMemo, useRef} from 'react';
import {StyleSheet} from 'react-native';

import {Appeared} from '../../../core/touch/Appeared';
import {GradeDeTiles} from '../../../shared/lists/GradeDeTiles';
import {Tela} from '../../../shared/screens/Tela';
import {
  type BottomSheetRef,
  SharedBottomSheetComponent,
} from '../../../shared/sheets/SharedBottomSheetComponent';
import {useEscolha} from '../screen/useEscolha';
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
  const {escolher} = useEscolha();
  const {data, componenteAtual, propsComponenteAtual, maxHeight, flRolagem} = state;

  return (
    <>
      <Tela flLarguraTotal>
        {renderHeader}
        <GradeDeTiles
          itens={data}
          chave={({nmItem}) => nmItem}
          style={styles.grade}
          tile={(item, largura) => (
            <TileAtividade
              item={item}
              largura={largura}
              onPress={() => escolher(() => onItemPress(item, parentBottomSheet))}
            />
          )}
        />
        {/* A tile that comes later moves those after it. */}
        <Appeared key={data.map(({nmItem}) => nmItem).join()} />
      </Tela>
      <SharedBottomSheetComponent
        ref={sheet}
        component={componenteAtual ?? SemConteudo}
        componentProps={{...propsComponenteAtual, parentBottomSheet}}
        maxHeight={maxHeight}
        flRolagem={flRolagem}
        flAlturaFixa
      />
    </>
  );
}

const SemConteudo = () => null;

const styles = StyleSheet.create({grade: {padding: 10}});
