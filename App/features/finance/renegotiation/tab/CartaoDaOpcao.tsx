/*
 * Shows one payment option as a card that folds open. The parent holds the open state, so it can
 * decide how many cards are open at once. The header toggles the card, and only the button in the
 * open part starts the payment or negotiation. The amounts arrive already calculated in the
 * option; here they are just formatted, and the letter decides between the wording for instalments
 * and for a payment at once.
 */
import {StyleSheet, View} from 'react-native';
import {TouchableRipple} from 'react-native-paper';

import {percentage} from '@/core/texts/percentage';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {SharedTextoH5Component} from '@/shared/texts/SharedTextoH5Component';
import {useTemaService} from '@/theme/useTemaService';
import type {OpcaoRenegociacao} from '../opcoes';
import {IconeDaOpcao} from './IconeDaOpcao';
import {emMoeda} from './valorDaParcela';

interface Props {
  opcao: OpcaoRenegociacao;
  flAberto: boolean;
  /**
   * Only asks for the change: the card stays as it is until the parent passes a new flAberto.
   */
  onToggle: () => void;
  onPress: () => void;
}

/**
 * The amount stands in the header only while the card is closed, because the open part repeats it
 * in large type. The instalment text is left out for two cards, even though their option carries
 * one such as "em até 6x".
 */
export function CartaoDaOpcao({opcao, flAberto, onToggle, onPress}: Props) {
  const {colors} = useTemaService();
  // valorNegociado isn't rounded, so it may hold a value such as 452.466 and has to go through
  // emMoeda before it is shown.
  const {letra, titulo, valorNegociado, valorOriginal, descontoPercent, parcelas, flDoisCartoes} = opcao;
  // True only for the slip in instalments. The slip in one payment has the letter 'BA' and keeps
  // its discount badge and the "Pagar" button.
  const flParcelado = letra === 'B';
  return (
    <View style={[styles.cartao, {backgroundColor: colors.surface}]}>
      <TouchableRipple
        accessibilityRole="button"
        aria-expanded={flAberto}
        style={styles.cabecalho}
        onPress={onToggle}>
        <View style={styles.linha}>
          <IconeDaOpcao letra={letra} />
          <View style={styles.nome}>
            <SharedTextoBody1Component style={styles.negrito}>{titulo}</SharedTextoBody1Component>
            <SharedTextoCaptionComponent style={[styles.selo, flParcelado ? styles.cinza : styles.verde]}>
              {flParcelado ? 'Sem desconto' : `${percentage(descontoPercent)} de desconto`}
            </SharedTextoCaptionComponent>
          </View>
          {!flAberto && (
            <SharedTextoBody1Component style={styles.negrito}>
              {emMoeda(valorNegociado)}
            </SharedTextoBody1Component>
          )}
          <SharedIconComponent name={flAberto ? 'expand-less' : 'expand-more'} />
        </View>
      </TouchableRipple>
      {flAberto && (
        <View style={styles.corpo}>
          <SharedTextoCaptionComponent>Você paga apenas</SharedTextoCaptionComponent>
          <SharedTextoH5Component>{emMoeda(valorNegociado)}</SharedTextoH5Component>
          <View style={styles.original}>
            {descontoPercent > 0 && (
              <SharedIconComponent name="arrow-downward" size={16} color={styles.verde.color} />
            )}
            <SharedTextoCaptionComponent>{`Valor original: ${emMoeda(valorOriginal)}`}</SharedTextoCaptionComponent>
          </View>
          {Boolean(parcelas) && !flDoisCartoes && (
            <SharedTextoCaptionComponent>{parcelas}</SharedTextoCaptionComponent>
          )}
          <SharedButtonComponent onPress={onPress}>
            {flParcelado ? 'Negociar' : 'Pagar'}
          </SharedButtonComponent>
        </View>
      )}
    </View>
  );
}

/**
 * overflow: 'hidden' cuts the header's ripple at the rounded corners. The green of the discount
 * badge also colours the arrow beside the original amount, so a change to it affects both.
 */
const styles = StyleSheet.create({
  cartao: {borderRadius: 12, boxShadow: '0 1px 6px rgba(0, 0, 0, 0.25)', overflow: 'hidden'},
  cabecalho: {minHeight: 56, justifyContent: 'center', padding: 12},
  linha: {flexDirection: 'row', alignItems: 'center', gap: 8},
  nome: {flex: 1, alignItems: 'flex-start', gap: 4},
  negrito: {fontWeight: 'bold'},
  selo: {borderRadius: 8, paddingHorizontal: 8, paddingVertical: 2},
  cinza: {backgroundColor: '#f5f5f5', color: '#666666'},
  verde: {backgroundColor: '#e8f5e9', color: '#09825E'},
  corpo: {gap: 8, padding: 12, paddingTop: 0},
  original: {flexDirection: 'row', alignItems: 'center', gap: 4},
});
