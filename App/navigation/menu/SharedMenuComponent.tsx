/*
 * Puts the whole menu together: user and search, general shortcuts, then the list of available
 * entries. All data comes from `useSharedMenuComponentState`, and the search text passes through
 * here on its way to `MenuUser`. Shortcuts and rows share one `open` function, so both act alike
 * when pressed.
 */
import {ScrollView, StyleSheet, useWindowDimensions, View} from 'react-native';

import {Appeared} from '@/core/touch/Appeared';
import {SharedListagemPlaceHolderComponent} from '@/shared/lists/SharedListagemPlaceHolderComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Metrics} from '@/theme/Metrics';
import {GeneralShortcuts} from './GeneralShortcuts';
import type {MenuItem} from './MenuItem';
import {MenuRow} from './MenuRow';
import {MenuUser} from './MenuUser';
import {useSharedMenuComponentState} from './useSharedMenuComponentState';

export function SharedMenuComponent({fecharMenu}: {fecharMenu?: () => void}) {
  const {menusGerais, menusDisponiveis, menusKey, flFetching, ...state} = useSharedMenuComponentState();
  const {dsPesquisa, setDsPesquisa, onCopiarRa, onAcessarItem} = state;
  // At a width of 600 the list has two columns, at 599 one. The value follows a rotation or a
  // resized window.
  const isWide = useWindowDimensions().width >= 600;
  // The entry is handled first and the menu closed afterwards. `fecharMenu` is optional, for
  // places where there is nothing to close.
  const open = (menu: MenuItem) => {
    onAcessarItem(menu);
    fecharMenu?.();
  };

  // With `handled`, a tap on an entry works at once while the keyboard is open; by default the
  // first tap would only close the keyboard. The placeholders get no columns, so they keep the
  // full width.
  return (
    <ScrollView keyboardShouldPersistTaps="handled">
      <MenuUser {...{dsPesquisa, setDsPesquisa, onCopiarRa}} />
      <GeneralShortcuts menus={menusGerais} onPress={open} />
      {dsPesquisa ? (
        <SharedTextoSpanComponent style={styles.search}>Buscando por: {dsPesquisa}</SharedTextoSpanComponent>
      ) : (
        <View style={styles.space} />
      )}
      <View style={[styles.list, isWide && !flFetching && styles.columns]}>
        {flFetching ? (
          <SharedListagemPlaceHolderComponent qtItens={5} height={56} />
        ) : (
          menusDisponiveis.map(menu => (
            <View key={menu.id} style={isWide && styles.column}>
              <MenuRow menu={menu} onPress={() => open(menu)} />
            </View>
          ))
        )}
        {/* When the list changes, the entries move under the student's finger. */}
        <Appeared key={`${flFetching} ${menusKey}`} />
      </View>
    </ScrollView>
  );
}

/**
 * Two columns of 49.5% fill 99% of the row, and `space-between` turns the rest into the gap: 6
 * between two columns of 297 if the row is 600 wide.
 */
const styles = StyleSheet.create({
  search: {padding: Metrics.doubleBaseMargin},
  space: {height: 20},
  list: {paddingHorizontal: Metrics.doubleBaseMargin, paddingBottom: 100},
  columns: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between'},
  column: {width: '49.5%'},
});
