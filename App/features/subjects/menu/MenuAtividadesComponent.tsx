/*
 * Shows the activities of a subject as a grid of tiles and the content of the chosen tile in one
 * shared bottom sheet. A state hook supplies both. A press goes back to that hook together with a
 * handle for the sheet, so the hook and not the view decides whether the sheet opens.
 */
import {type ReactNode, useMemo, useRef} from 'react';
import {StyleSheet} from 'react-native';

import {sceneChanged} from '@/core/platform/scene';
import {Appeared} from '@/core/touch/Appeared';
import {TileGrid} from '@/shared/lists/TileGrid';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {type BottomSheetRef, SharedBottomSheetComponent} from '@/shared/sheets/SharedBottomSheetComponent';
import type {MenuState} from './ItemMenuAtividades';
import {TileAtividade} from './TileAtividade';
import {useMenuAtividadesComponentState} from './useMenuAtividadesComponentState';

interface Props {
  renderHeader?: ReactNode;
  /**
   * A hook, called on each render under the name useMenuState. A caller must pass the same
   * function for the whole life of the component, or React's order of hooks breaks.
   */
  customMenuState?: MenuState;
}

export function MenuAtividadesComponent({
  renderHeader,
  customMenuState: useMenuState = useMenuAtividadesComponentState,
}: Props) {
  const sheet = useRef<BottomSheetRef>(null);
  // The ref is read only when open or close is called, so this object can be made before the sheet
  // is mounted and keeps one identity across renders.
  const parentBottomSheet = useMemo(
    () => ({open: () => sheet.current?.open(), close: () => sheet.current?.close()}),
    [],
  );
  const {state, onItemPress} = useMenuState();
  const {data, componenteAtual, propsComponenteAtual, maxHeight, flRolagem} = state;

  return (
    <>
      <ScreenFrame isFullWidth>
        {renderHeader}
        <TileGrid
          items={data}
          keyOf={({nmItem}) => nmItem}
          style={styles.grade}
          tile={(item, largura) => (
            <TileAtividade
              item={item}
              largura={largura}
              onPress={() => onItemPress(item, parentBottomSheet)}
            />
          )}
        />
        {/* A tile that appears late moves the following ones, and the student would hit the wrong one. */}
        <Appeared key={data.map(({nmItem}) => nmItem).join()} />
      </ScreenFrame>
      <SharedBottomSheetComponent
        ref={sheet}
        component={componenteAtual ?? SemConteudo}
        componentProps={{...propsComponenteAtual, parentBottomSheet}}
        maxHeight={maxHeight}
        canScroll={flRolagem}
        // A tap would hit the wrong thing just after the sheet has grown or shrunk with its content.
        onResize={sceneChanged}
      />
    </>
  );
}

/**
 * Fills the sheet as long as the state has no componenteAtual.
 */
const SemConteudo = () => null;

const styles = StyleSheet.create({grade: {padding: 10}});
