import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {IconButton} from 'react-native-paper';

import {SharedButtonComponent} from '../../../shared/buttons/SharedButtonComponent';
import {CustomTextInput} from '../../../shared/fields/CustomTextInput';
import {Colors} from '../../../theme/Colors';
import {PainelDeEscolha} from './PainelDeEscolha';

interface Props {
  onMudar: (texto: string) => void;
  onFiltros: () => void;
  onBuscar: () => void;
  /** Some filter is set already. */
  flFiltrado: boolean;
}

/** Searches the catalogue by name. Typing redraws the box alone. */
export function CaixaDeBusca({onMudar, onFiltros, onBuscar, flFiltrado}: Props) {
  const [texto, setTexto] = useState('');
  return (
    <PainelDeEscolha>
      <View style={styles.linha}>
        <View style={styles.campo}>
          <CustomTextInput
            mode="outlined"
            dense
            label="Pesquisar curso"
            placeholder="Pesquisar curso"
            value={texto}
            returnKeyType="search"
            onSubmitEditing={onBuscar}
            onChangeText={digitado => {
              setTexto(digitado);
              onMudar(digitado);
            }}
          />
        </View>
        <IconButton
          icon={texto || flFiltrado ? 'filter-variant-plus' : 'filter-variant'}
          accessibilityLabel="Filtros"
          iconColor={Colors.cello}
          onPress={onFiltros}
          style={styles.icone}
        />
        <SharedButtonComponent mode="text" textColor={Colors.cello} onPress={onBuscar}>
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
