/*
 * Draws a card for one way to pay, with its icon, its label and its discount as a percentage. The
 * card holds no state, and a tap anywhere on it calls `onPress`.
 */
import type {ReactElement} from 'react';
import {StyleSheet, View} from 'react-native';

import {LogoNu} from '@/Assets/Graphics/Images/financeiro/LogoNu';
import {percentage} from '@/core/texts/percentage';
import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SvgComponent} from '../pix/SimboloPix';
import type {FormaPagamentoAntecipacao} from './antecipacao';
import {SeloDeDesconto} from './SeloDeDesconto';

const icone = (name: string) => <SharedIconComponent type="MaterialCommunityIcons" name={name} size={28} />;
/**
 * The keys are the values of `paymentType`. The record is partial, so a type without an entry
 * gives undefined and React draws no icon, while the label and the discount still appear. The
 * elements are created once and shared by the cards.
 */
const ICONES: Partial<Record<string, ReactElement>> = {
  P: <SvgComponent width={30} height={30} fill="#00bdae" />,
  C: icone('credit-card-outline'),
  D: icone('credit-card-multiple-outline'),
  B: icone('barcode'),
  N: <LogoNu width={40} height={30} />,
};

interface Props {
  forma: FormaPagamentoAntecipacao;
  onPress: () => void;
}

export const FinanceiroDescontoPorAntecipacaoFormaPagamentoCardComponent = ({forma, onPress}: Props) => (
  <SharedContainerListagemComponent onPress={onPress}>
    <View style={styles.linha}>
      <View style={styles.icone}>{ICONES[forma.paymentType]}</View>
      <View style={styles.texto}>
        <SharedTextoBody1Component style={styles.rotulo}>{forma.label}</SharedTextoBody1Component>
        <SeloDeDesconto>{`${percentage(forma.desconto)} de desconto`}</SeloDeDesconto>
      </View>
      <SharedIconComponent type="MaterialCommunityIcons" name="chevron-right" />
    </View>
  </SharedContainerListagemComponent>
);

/**
 * The icon's box is as wide as the widest icon, 40, so the labels start at the same position on
 * each card, even on one without an icon. The text takes the remaining width and thus keeps the
 * arrow at the right edge.
 */
const styles = StyleSheet.create({
  linha: {flexDirection: 'row', alignItems: 'center', gap: 12},
  icone: {width: 40, alignItems: 'center'},
  texto: {flex: 1, gap: 4},
  rotulo: {fontWeight: 'bold'},
});
