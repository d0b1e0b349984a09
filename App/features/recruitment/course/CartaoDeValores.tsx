/*
 * Shows the price card of a course: its name and study centre, the first monthly fee and the later
 * ones. The card itself does no arithmetic; primeiraMensalidade and demaisMensalidades turn the
 * raw price into finished texts. Each price ends in an asterisk, which refers to the note that
 * DadosDoCurso prints under the card.
 */
import {StyleSheet, View} from 'react-native';

import type {PrecoCursoPolo} from '@/api/gateway/captacaoTypes';
import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {TouchableDebounce} from '@/shared/buttons/TouchableDebounce';
import {SharedTextoH5Component} from '@/shared/texts/SharedTextoH5Component';
import {SharedTextoH6Component} from '@/shared/texts/SharedTextoH6Component';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Colors} from '@/theme/Colors';
import {useTemaService} from '@/theme/useTemaService';
import {demaisMensalidades, primeiraMensalidade, SEM_VALORES} from './valoresDoCurso';

/**
 * The texts arrive ready to show; the price is still raw and is formatted here.
 */
interface Props {
  nmCurso: string;
  nmPolo: string;
  /**
   * Undefined until the price has loaded, or when the answer held none. The card then shows
   * SEM_VALORES in place of the amounts.
   */
  preco: PrecoCursoPolo | undefined;
  /**
   * Runs when the line with the study centre is pressed, not just its map marker.
   */
  onComoChegar: () => void;
}

/**
 * Reads no theme itself, because its two upper bands have fixed colours. The lowest band follows
 * the theme, which is why it is a component of its own with the hook inside.
 */
export const CartaoDeValores = ({nmCurso, nmPolo, preco, onComoChegar}: Props) => (
  <View style={styles.cartao}>
    <View style={styles.cabeca}>
      <SharedTextoH5Component accessibilityRole="header" textAlign="center" style={styles.curso}>
        {nmCurso}
      </SharedTextoH5Component>
      <TouchableDebounce onPress={onComoChegar} style={styles.polo}>
        <SharedIconComponent type="MaterialCommunityIcons" name="map-marker" color={Colors.white} size={20} />
        <SharedTextoSpanComponent style={styles.nomePolo}>
          Cidade do polo:{' '}
          <SharedTextoSpanComponent style={styles.destaque}>{nmPolo}</SharedTextoSpanComponent>
        </SharedTextoSpanComponent>
      </TouchableDebounce>
    </View>
    <View style={styles.primeira}>
      <SharedTextoSpanComponent style={[styles.escuro, styles.negrito]}>
        1ª Mensalidade
      </SharedTextoSpanComponent>
      <SharedTextoH5Component style={[styles.escuro, styles.negrito]}>
        {`${primeiraMensalidade(preco)}*`}
      </SharedTextoH5Component>
    </View>
    <Demais preco={preco} />
  </View>
);

/**
 * Has three outcomes. With 300 before and 189.9 after the discount it shows "De: R$ 300,00" struck
 * through and "Por: R$ 189,90"; without the higher price the "De" part is left out; without a
 * currency or a price to pay, SEM_VALORES stands alone.
 */
function Demais({preco}: Pick<Props, 'preco'>) {
  const {colors} = useTemaService();
  // Undefined means that there is nothing to pay to show, even if the price has a vlDemaisBruto.
  const valores = demaisMensalidades(preco);
  return (
    <View style={[styles.demais, {backgroundColor: colors.surface}]}>
      <SharedTextoSpanComponent textAlign="center">Demais mensalidades</SharedTextoSpanComponent>
      <View style={[styles.caixa, {borderColor: colors.onSurface}]}>
        {!valores && <SharedTextoSpanComponent>{SEM_VALORES}</SharedTextoSpanComponent>}
        {valores?.de && (
          <SharedTextoSpanComponent>
            De: <SharedTextoSpanComponent style={styles.riscado}>{valores.de}</SharedTextoSpanComponent>
          </SharedTextoSpanComponent>
        )}
        {valores && (
          <SharedTextoH6Component>
            Por: <SharedTextoH6Component style={styles.negrito}>{valores.por}</SharedTextoH6Component>*
          </SharedTextoH6Component>
        )}
      </View>
    </View>
  );
}

/**
 * The hidden overflow on cartao clips the coloured bands to its rounded corners; without it their
 * square corners would stick out. In caixa, flexWrap moves "Por" below "De" when both don't fit on
 * one line.
 */
const styles = StyleSheet.create({
  cartao: {borderRadius: 12, overflow: 'hidden', boxShadow: '0 2px 8px rgba(0, 0, 0, 0.25)'},
  cabeca: {backgroundColor: '#032D7A', padding: 16, alignItems: 'center'},
  curso: {color: Colors.white, fontWeight: 'bold'},
  polo: {flexDirection: 'row', alignItems: 'center', gap: 6},
  nomePolo: {color: Colors.white, flexShrink: 1},
  destaque: {color: Colors.white, fontWeight: '600'},
  primeira: {backgroundColor: '#FEECBA', padding: 16, alignItems: 'center', gap: 4},
  // The background behind this text is light in dark mode, too.
  escuro: {color: Colors.light.onSurface},
  negrito: {fontWeight: 'bold'},
  demais: {padding: 16, gap: 8},
  caixa: {
    borderWidth: 1,
    borderRadius: 10,
    padding: 12,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-evenly',
    alignItems: 'center',
    columnGap: 16,
    rowGap: 4,
  },
  riscado: {textDecorationLine: 'line-through'},
});
