/*
 * Joins the search field, the filter button and the search button in one row. Typed text goes to
 * busca through mudarTexto, and both the keyboard's search key and the button call busca.buscar.
 * The text itself lives in busca and the field; only whether it is empty is kept here, for the
 * icon.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {IconButton} from 'react-native-paper';

import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {Colors} from '@/theme/Colors';
import {CampoDePesquisa} from './CampoDePesquisa';
import {PainelDeEscolha} from './PainelDeEscolha';
import type {useBuscaDeCursos} from './useBuscaDeCursos';

interface Props {
  busca: ReturnType<typeof useBuscaDeCursos>;
  onFiltros: () => void;
}

export function CaixaDeBusca({busca, onFiltros}: Props) {
  const [flTexto, setFlTexto] = useState(() => busca.lerTexto() !== '');
  // One non-empty filter list is enough. Either this or typed text gives the icon its plus sign.
  const flFiltrado = Object.values(busca.filtros).some(({length}) => length > 0);
  return (
    <PainelDeEscolha>
      <View style={styles.linha}>
        <View style={styles.campo}>
          <CampoDePesquisa
            inicial={busca.lerTexto}
            onEnviar={busca.buscar}
            onMudar={texto => {
              busca.mudarTexto(texto);
              // The state changes only between empty and not empty, so typing a second letter sets
              // true again and needs no redraw of this box.
              setFlTexto(texto !== '');
            }}
          />
        </View>
        <IconButton
          icon={flTexto || flFiltrado ? 'filter-variant-plus' : 'filter-variant'}
          accessibilityLabel="Filtros"
          iconColor={Colors.cello}
          onPress={onFiltros}
          style={styles.icone}
        />
        <SharedButtonComponent mode="text" textColor={Colors.cello} onPress={busca.buscar}>
          Buscar
        </SharedButtonComponent>
      </View>
    </PainelDeEscolha>
  );
}

const styles = StyleSheet.create({
  linha: {flexDirection: 'row', alignItems: 'center'},
  campo: {flex: 1},
  icone: {margin: 0, width: 48, height: 48},
});
