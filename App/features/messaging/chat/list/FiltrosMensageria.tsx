/*
 * Shows the title and the filters above the conversation list: one chip for each entry of
 * `mensageriaAbas`, the checkbox for unread messages and the search field. All values come from
 * the caller and each change goes back through a callback, so nothing is stored here.
 */
import {StyleSheet, View} from 'react-native';

import {SharedCheckboxChipComponent} from '@/shared/buttons/SharedCheckboxChipComponent';
import {SharedCheckboxComponent} from '@/shared/buttons/SharedCheckboxComponent';
import {CustomTextInput} from '@/shared/fields/CustomTextInput';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {type MensageriaAba, mensageriaAbas} from './mensageriaAbas';

interface Props {
  aba: MensageriaAba;
  /**
   * May also get the tab that is already active; the list's state then clears the name and
   * switches the unread filter off.
   */
  toggleFiltro: (aba: MensageriaAba) => void;
  flSomenteNaoLidas: boolean;
  /**
   * Unlike the name, which filters the rows already loaded, this makes the list's state empty the
   * tab and request it again.
   */
  toggleNaoLidas: () => void;
  dsFiltro: string;
  onChangeFiltroTexto: (dsFiltro: string) => void;
}

export function FiltrosMensageria({
  aba,
  toggleFiltro,
  flSomenteNaoLidas,
  toggleNaoLidas,
  dsFiltro,
  onChangeFiltroTexto,
}: Props) {
  // `Object.entries` types its keys as plain strings, hence the cast for `filterId`. The chips
  // follow the order of the entries in `mensageriaAbas`.
  return (
    <>
      <SharedTituloTelaComponent
        dsTitulo="Mensagens"
        dsSubtitulo="Acompanhe as suas conversas, comunicados e históricos"
      />
      <View style={styles.abas}>
        {Object.entries(mensageriaAbas).map(([chave, {dsChip, color}]) => (
          <SharedCheckboxChipComponent
            key={chave}
            dsChip={dsChip}
            selectedColor={color}
            filterId={chave as MensageriaAba}
            flAtivo={chave === aba}
            toggleFiltro={toggleFiltro}
          />
        ))}
      </View>
      <SharedCheckboxComponent
        flUsarContainer
        dsCheckbox="Exibir somente mensagens não lidas"
        status={flSomenteNaoLidas}
        onPress={toggleNaoLidas}
      />
      <CustomTextInput
        mode="outlined"
        label="Buscar por nome"
        value={dsFiltro}
        onChangeText={onChangeFiltroTexto}
        style={styles.busca}
      />
    </>
  );
}

const styles = StyleSheet.create({
  abas: {flexDirection: 'row', flexWrap: 'wrap', columnGap: 8},
  busca: {marginBottom: 16},
});
