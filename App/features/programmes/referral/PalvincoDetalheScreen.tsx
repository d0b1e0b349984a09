/*
 * Lists the coupons for the chosen filter and opens a bottom sheet with the months of one of them.
 * A chip changes the filter in `usePalvincoDetalhesScreenState`, which loads the matching list; a
 * tap on a card of the 'descontos' list stores the coupon there and opens the sheet through its
 * ref.
 */
import {StyleSheet, View} from 'react-native';

import {SharedCheckboxChipComponent} from '@/shared/buttons/SharedCheckboxChipComponent';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedList} from '@/shared/lists/SharedList';
import {SharedListagemPlaceHolderComponent} from '@/shared/lists/SharedListagemPlaceHolderComponent';
import {SharedBottomSheetComponent} from '@/shared/sheets/SharedBottomSheetComponent';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {Colors} from '@/theme/Colors';
import {DetalheIndicacaoComponent} from './DetalheIndicacaoComponent';
import {linhasDoCupom} from './linhasDaIndicacao';
import {RotulosComValores} from './RotulosComValores';
import {type Filtro, usePalvincoDetalhesScreenState} from './usePalvincoDetalhesScreenState';

/**
 * The chips appear in this order. The type rejects an unknown filter, but doesn't notice when a
 * value of `Filtro` has no chip.
 */
const FILTROS: {filterId: Filtro; dsChip: string}[] = [
  {filterId: 'vouchers', dsChip: 'Vouchers'},
  {filterId: 'matriculas', dsChip: 'Matrículas'},
  {filterId: 'descontos', dsChip: 'Descontos'},
];

/**
 * The first list is 'vouchers', the initial filter of the state hook.
 */
export default function PalvincoDetalheScreen() {
  const {filtro, onMudarFiltro, cupons, onCupomPress, cupomSelecionado, detalheIndicacaoComponentRef} =
    usePalvincoDetalhesScreenState();
  // One sheet beside the list serves all the cards and gets the selected coupon as a prop. The
  // chips are in the list's header, so they scroll with it. `empty` is an empty fragment, which
  // adds no message when there are no rows.
  return (
    <>
      <SharedList
        load={cupons}
        placeholder={<SharedListagemPlaceHolderComponent qtItens={5} />}
        defaultFailureText="Ocorreu um erro ao consultar os dados"
        empty={<></>}
        header={
          <>
            <SharedTituloTelaComponent
              dsTitulo="Acompanhe suas indicações"
              dsSubtitulo="Aqui, você poderá acompanhar todas as indicações e descontos pelo seu cupom"
            />
            <View style={styles.filtros}>
              {FILTROS.map(chip => (
                <SharedCheckboxChipComponent
                  key={chip.filterId}
                  {...chip}
                  flAtivo={chip.filterId === filtro}
                  selectedColor={Colors.cello}
                  toggleFiltro={onMudarFiltro}
                />
              ))}
            </View>
          </>
        }
        renderRow={cupom => (
          <SharedContainerListagemComponent
            {...(filtro === 'descontos' && {
              flExibirIconeTouch: true,
              icone: 'chevron-right',
              // With another filter the spread value is `false`, which adds no props, so those
              // cards have neither chevron nor press handler. Even here `onCupomPress` ignores a
              // coupon without an id.
              onPress: () => onCupomPress(cupom),
            })}>
            <RotulosComValores linhas={linhasDoCupom(cupom)} />
          </SharedContainerListagemComponent>
        )}
      />
      <SharedBottomSheetComponent
        ref={detalheIndicacaoComponentRef}
        component={DetalheIndicacaoComponent}
        componentProps={{cupom: cupomSelecionado}}
        maxHeight={0.9}
      />
    </>
  );
}

/**
 * The chips wrap onto further lines when the screen is narrow or the text large.
 */
const styles = StyleSheet.create({
  filtros: {flexDirection: 'row', flexWrap: 'wrap', columnGap: 10, marginBottom: 10},
});
