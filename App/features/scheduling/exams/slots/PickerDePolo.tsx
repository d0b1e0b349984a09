/*
 * Lets the student pick a study centre from a list, and shows the name of the selected one or
 * 'Polo' while there is none. The selection itself is held by the parent.
 */
import {StyleSheet} from 'react-native';

import type {PoloAvaliacao} from '@/api/main/agendamentoTypes';
import {AutoCompleteComponent} from '@/shared/fields/AutoCompleteComponent';
import {useTemaService} from '@/theme/useTemaService';

interface Props {
  polos: readonly PoloAvaliacao[];
  poloSelecionado: PoloAvaliacao | undefined;
  onSelecionarPolo: (polo: PoloAvaliacao | undefined) => void;
}

export function PickerDePolo({polos, poloSelecionado, onSelecionarPolo}: Props) {
  const {colors} = useTemaService();
  // Every item carries its whole centre, so a pick hands that object back without another search
  // through `polos`.
  const itens = polos.map((polo, id) => ({id, name: polo.nmPolo, polo}));
  return (
    <AutoCompleteComponent
      dataSource={itens}
      dummyDataSource={itens}
      placeholder="Polo"
      selectedLabel={poloSelecionado?.nmPolo ?? 'Polo'}
      selectedValue={poloSelecionado?.idPolo}
      selectLabelTextStyle={[styles.comoVem, poloSelecionado && {color: colors.onSurface}]}
      onItemSelect={(_, item) => onSelecionarPolo(item?.polo)}
    />
  );
}

const styles = StyleSheet.create({comoVem: {textTransform: 'none'}});
