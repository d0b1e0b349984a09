/*
 * Shows how many charges are overdue and their total, in a box whose header expands a table of
 * them. The box keeps no state: a tap asks the parent for the opposite of `expanded`, and the
 * table appears once that prop comes back changed. The header total and the table rows take their
 * amounts from `valorDaParcela` in different orders of preference.
 */
import {StyleSheet, View} from 'react-native';
import {TouchableRipple} from 'react-native-paper';
import Animated, {FadeIn, LinearTransition, useReducedMotion} from 'react-native-reanimated';

import type {DebitoNegociavel} from '@/api/ead/acordoOnlineTypes';
import {formatCurrency} from '@/core/texts/formatCurrency';
import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {useTemaService} from '@/theme/useTemaService';
import {emReais} from '../../sums/centavos';
import {totalDasParcelas, valorCheio} from './valorDaParcela';

interface Props {
  parcelas: readonly DebitoNegociavel[];
  expanded?: boolean;
  /**
   * Receives the state the summary should take, not the one it is in.
   */
  onToggle: (expanded: boolean) => void;
}

/**
 * The header adds up amounts with the early discount while each row shows the full one, so the
 * rows can add up to more than the total. A charge of 100 that costs 90 with the discount counts
 * as 90 above and reads 100 below.
 */
export function ResumoParcelasAtraso({parcelas, expanded = false, onToggle}: Props) {
  const {colors} = useTemaService();
  // When the system asks for reduced motion, both the layout transition and the fade are left out,
  // and the table simply appears.
  const flParado = useReducedMotion();
  return (
    <Animated.View
      layout={flParado ? undefined : LinearTransition}
      style={[styles.caixa, {backgroundColor: colors.surface}]}>
      <TouchableRipple
        accessibilityRole="button"
        aria-expanded={expanded}
        style={styles.cabecalho}
        onPress={() => onToggle(!expanded)}>
        <View style={styles.linha}>
          <View style={styles.contagem}>
            <SharedTextoBody1Component style={styles.texto}>
              {`${parcelas.length} parcela(s) em atraso`}
            </SharedTextoBody1Component>
            <SharedIconComponent name={expanded ? 'expand-less' : 'expand-more'} />
          </View>
          <SharedTextoBody1Component>
            {`Total: ${formatCurrency(emReais(totalDasParcelas(parcelas)))}`}
          </SharedTextoBody1Component>
        </View>
      </TouchableRipple>
      {expanded && (
        <Animated.View entering={flParado ? undefined : FadeIn} style={styles.tabela}>
          {parcelas.length ? (
            <>
              <Linha celulas={['Cobrança', 'Vencimento', 'Valor']} flTitulo />
              {parcelas.map((parcela, posicao) => (
                <View
                  key={posicao}
                  style={
                    posicao < parcelas.length - 1 && [styles.divisa, {borderColor: colors.outlineVariant}]
                  }>
                  <Linha
                    celulas={[`#${parcela.cobranca ?? ''}`, parcela.dt_vencimento ?? '', valorCheio(parcela)]}
                  />
                </View>
              ))}
            </>
          ) : (
            <SharedTextoCaptionComponent textAlign="center">
              Não possui parcelas em atraso
            </SharedTextoCaptionComponent>
          )}
        </Animated.View>
      )}
    </Animated.View>
  );
}

/**
 * One entry for each column, in the order of `celulas`: charge, due date, amount. The third has a
 * minimum width so that amounts keep their room on narrow screens.
 */
const LARGURAS = [{flex: 2}, {flex: 2.5}, {flex: 1.2, minWidth: 92}];

/**
 * Serves the heading and the charges alike, so their columns line up. Only the first cell is cut
 * to one line; the others may wrap. It can be declared below the component that uses it because it
 * is read on render, after the module has loaded.
 */
const Linha = ({celulas, flTitulo = false}: {celulas: string[]; flTitulo?: boolean}) => (
  <View style={[styles.linha, styles.celulas]}>
    {celulas.map((celula, coluna) => (
      <SharedTextoCaptionComponent
        key={coluna}
        numberOfLines={coluna === 0 ? 1 : undefined}
        textAlign={coluna === 2 ? 'right' : 'left'}
        style={[LARGURAS[coluna], flTitulo && styles.titulo]}>
        {celula}
      </SharedTextoCaptionComponent>
    ))}
  </View>
);

/**
 * `linha` is shared by the header, which may wrap, and the table rows, which mustn't. The rows
 * list `celulas` after `linha`, so its `nowrap` wins.
 */
const styles = StyleSheet.create({
  caixa: {borderRadius: 12, boxShadow: '0 1px 4px rgba(0, 0, 0, 0.2)', overflow: 'hidden'},
  cabecalho: {minHeight: 48, justifyContent: 'center', padding: 12},
  linha: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between'},
  contagem: {flexDirection: 'row', alignItems: 'center', flexShrink: 1},
  texto: {flexShrink: 1},
  tabela: {padding: 12, paddingTop: 0},
  celulas: {flexWrap: 'nowrap', gap: 8, paddingVertical: 8},
  titulo: {fontWeight: 'bold'},
  divisa: {borderBottomWidth: StyleSheet.hairlineWidth},
});
