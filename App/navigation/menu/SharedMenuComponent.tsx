import {ScrollView, StyleSheet, useWindowDimensions, View} from 'react-native';

import {Appeared} from '../../core/touch/Appeared';
import {SharedListagemPlaceHolderComponent} from '../../shared/lists/SharedListagemPlaceHolderComponent';
import {SharedTextoSpanComponent} from '../../shared/texts/SharedTextoSpanComponent';
import {Metrics} from '../../theme/Metrics';
import {AtalhosGerais} from './AtalhosGerais';
import {LinhaMenu} from './LinhaMenu';
import type {MenuItem} from './MenuItem';
import {UsuarioMenu} from './UsuarioMenu';
import {useSharedMenuComponentState} from './useSharedMenuComponentState';

/** The side menu with all the screens that the student may open. */
export function SharedMenuComponent({fecharMenu}: {fecharMenu?: () => void}) {
  const {menusGerais, menusDisponiveis, chaveDosMenus, flFetching, ...state} = useSharedMenuComponentState();
  const {dsPesquisa, setDsPesquisa, onCopiarRa, onAcessarItem} = state;
  // A tablet shows two entries side by side.
  const flLargo = useWindowDimensions().width >= 600;
  const abrir = (menu: MenuItem) => {
    onAcessarItem(menu);
    fecharMenu?.();
  };

  return (
    <ScrollView keyboardShouldPersistTaps="handled">
      <UsuarioMenu {...{dsPesquisa, setDsPesquisa, onCopiarRa}} />
      <AtalhosGerais menus={menusGerais} onPress={abrir} />
      {dsPesquisa ? (
        <SharedTextoSpanComponent style={styles.pesquisa}>
          Buscando por: {dsPesquisa}
        </SharedTextoSpanComponent>
      ) : (
        <View style={styles.espaco} />
      )}
      <View style={[styles.lista, flLargo && !flFetching && styles.colunas]}>
        {flFetching ? (
          <SharedListagemPlaceHolderComponent qtItens={5} height={56} />
        ) : (
          menusDisponiveis.map(menu => (
            <View key={menu.id} style={flLargo && styles.coluna}>
              <LinhaMenu menu={menu} onPress={() => abrir(menu)} />
            </View>
          ))
        )}
        {/* When the list of entries changes, they move. Touches are then blocked for a moment, so that the
            student doesn't open the wrong one. */}
        <Appeared key={`${flFetching} ${chaveDosMenus}`} />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  pesquisa: {padding: Metrics.doubleBaseMargin},
  espaco: {height: 20},
  lista: {paddingHorizontal: Metrics.doubleBaseMargin, paddingBottom: 100},
  colunas: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between'},
  coluna: {width: '49.5%'},
});
