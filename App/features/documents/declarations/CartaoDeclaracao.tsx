/*
 * Shows one declaration as a card with a pressable row to issue it and, if it has options, a menu
 * below. The card keeps no state: the parent passes the selected option and the busy flag, and
 * learns of a choice or a press through the callbacks. While the declaration is being issued, a
 * spinner takes the place of the download icon.
 */
import {StyleSheet, TouchableOpacity, View} from 'react-native';

import {busyState} from '@/shared/buttons/busyState';
import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {CustomSelectMenu} from '@/shared/fields/CustomSelectMenu';
import {SharedActivityIndicatorComponent} from '@/shared/lists/SharedActivityIndicatorComponent';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {Metrics} from '@/theme/Metrics';
import type {Declaracao} from './catalogo';
import type {Opcao} from './opcoes';

interface Props {
  declaracao: Declaracao;
  /**
   * Undefined as long as nothing is selected; the menu then shows its placeholder. The menu
   * compares options by label, so the labels within one declaration should differ.
   */
  selecionada?: Opcao;
  /**
   * Receives the whole option, found by its position in `opcoes`. The menu must therefore get that
   * same list in the same order.
   */
  onEscolher: (opcao: Opcao) => void;
  flEmitindo: boolean;
  onEmitir: () => void;
}

/** The options lie outside the pressable area, because a screen reader couldn't reach them inside. */
export const CartaoDeclaracao = ({
  declaracao: {documento, opcoes},
  selecionada,
  onEscolher,
  flEmitindo,
  onEmitir,
}: Props) => (
  <SharedContainerListagemComponent mainContainerStyle={styles.cartao} isFetching={flEmitindo}>
    <TouchableOpacity
      accessibilityRole="button"
      {...busyState(flEmitindo)}
      style={styles.toque}
      onPress={onEmitir}>
      <SharedTextoBody1Component style={styles.titulo}>{documento}</SharedTextoBody1Component>
      {flEmitindo ? <SharedActivityIndicatorComponent /> : <SharedIconComponent name="file-download" />}
    </TouchableOpacity>
    {opcoes.length > 0 && (
      <View style={styles.escolha}>
        <CustomSelectMenu
          data={opcoes}
          placeholder="Selecione"
          accessibilityLabel={`Escolha para ${documento}`}
          value={selecionada?.label}
          valueExtractor={({label}) => label}
          onChangeText={(_, posicao) => onEscolher(opcoes[posicao])}
        />
      </View>
    )}
  </SharedContainerListagemComponent>
);

/**
 * The card has no padding of its own, so that the pressable row reaches its edges. The row and the
 * menu set the same side padding instead, which keeps the title and the field aligned.
 */
const styles = StyleSheet.create({
  cartao: {padding: 0},
  toque: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 56,
    paddingHorizontal: Metrics.doubleBaseMargin,
    paddingVertical: 12,
  },
  titulo: {flex: 1},
  escolha: {paddingHorizontal: Metrics.doubleBaseMargin, paddingBottom: Metrics.doubleBaseMargin},
});
