/*
 * Draws the steps of the graduation as a row of numbered circles that work as tabs, joined by
 * lines. The parent owns the choice: a tap only calls onEscolher, and the new escolhido comes back
 * as a prop. Steps without flBolinha are dropped before drawing, so posicao counts just the
 * circles on the screen and the first of them has no line before it.
 */
import {Fragment} from 'react';
import {StyleSheet, TouchableOpacity, useWindowDimensions, View} from 'react-native';

import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {Colors} from '@/theme/Colors';
import {useTemaService} from '@/theme/useTemaService';
import type {Passo, PassoDaColacao} from './passos';

interface Props {
  passos: readonly PassoDaColacao[];
  escolhido: Passo;
  /** Undefined if the status of the ENADE couldn't be loaded. */
  corDe: (passo: Passo) => string | undefined;
  onEscolher: (passo: Passo) => void;
}

export function BolinhasDosPassos({passos, escolhido, corDe, onEscolher}: Props) {
  // A tenth of the window's width, but at most 64: a width of 400 gives 40, and 800 gives 64
  // instead of 80.
  const tamanho = Math.min(useWindowDimensions().width / 10, MAIOR);
  return (
    <View accessibilityRole="tablist" style={styles.linha}>
      {passos
        .filter(({flBolinha}) => flBolinha)
        .map(({passo, numero}, posicao) => (
          <Fragment key={passo}>
            {posicao > 0 && <View style={[styles.traco, {marginTop: FOLGA + tamanho / 2}]} />}
            <TouchableOpacity
              accessibilityRole="tab"
              accessibilityLabel={`${numero}. ${passo}`}
              aria-selected={passo === escolhido}
              style={styles.passo}
              onPress={() => onEscolher(passo)}>
              <Bolinha
                numero={numero}
                tamanho={tamanho}
                cor={corDe(passo)}
                flEscolhida={passo === escolhido}
              />
              <SharedTextoCaptionComponent textAlign="center">{passo}</SharedTextoCaptionComponent>
            </TouchableOpacity>
          </Fragment>
        ))}
    </View>
  );
}

interface BolinhaProps {
  numero: number;
  tamanho: number;
  /**
   * Without a colour the circle has no fill, and its number keeps the theme's text colour even
   * when chosen, as white could be unreadable there.
   */
  cor?: string;
  flEscolhida: boolean;
}

/**
 * The colour lies in a layer of its own behind the number, so that the opacity of 0.3 fades the
 * fill of an unchosen circle but not its number.
 */
function Bolinha({numero, tamanho, cor, flEscolhida}: BolinhaProps) {
  const {colors} = useTemaService();
  const medidas = {width: tamanho, height: tamanho, borderRadius: tamanho / 2};
  return (
    <View style={[styles.anel, flEscolhida && {borderColor: colors.onSurface}]}>
      <View style={[styles.bolinha, medidas]}>
        <View
          style={[StyleSheet.absoluteFill, medidas, {backgroundColor: cor}, !flEscolhida && styles.apagada]}
        />
        <SharedTextoBody1Component
          style={[styles.numero, {color: flEscolhida && cor ? Colors.white : colors.onSurface}]}>
          {numero}
        </SharedTextoBody1Component>
      </View>
    </View>
  );
}

const MAIOR = 64;
/**
 * The ring's padding of 2 and border of 2 add up to this, so the connecting line starts level with
 * the middle of the circle: 4 + 40 / 2 = 24 for a size of 40.
 */
const FOLGA = 4;

/**
 * The border in anel is transparent rather than absent, so that choosing a circle doesn't change
 * its size.
 */
const styles = StyleSheet.create({
  linha: {flexDirection: 'row', justifyContent: 'center'},
  passo: {minWidth: 48, minHeight: 48, alignItems: 'center'},
  traco: {flex: 1, maxWidth: 48, height: 2, backgroundColor: Colors.steel},
  anel: {padding: FOLGA - 2, borderWidth: 2, borderColor: Colors.transparent, borderRadius: 99},
  bolinha: {alignItems: 'center', justifyContent: 'center'},
  apagada: {opacity: 0.3},
  numero: {fontWeight: 'bold'},
});
