/*
 * Draws a progress card: a title with its percentage, a bar, and whatever content the caller puts
 * below. While data loads, the same card is still laid out, but invisible and hidden from screen
 * readers, and a loading block covers it. The placeholder therefore takes the size of the card it
 * stands for.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {percentage} from '@/core/texts/percentage';
import {LoadingArea} from '@/shared/lists/LoadingArea';
import {LoadingBlock} from '@/shared/lists/LoadingBlock';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {Colors} from '@/theme/Colors';

interface Props {
  titulo: string;
  percent: number;
  cor: string;
  /**
   * The part of the bar that isn't filled; `Card` falls back to `Colors.cello4`.
   */
  corTrilho?: string;
  flCarregando: boolean;
  children: ReactNode;
}

export function AndamentoCursoCard({flCarregando, ...card}: Props) {
  // Checks only the flag, so the caller must pass usable values for the other props during loading
  // too.
  if (!flCarregando) return <Card {...card} />;
  return (
    <View>
      <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.invisivel}>
        <Card {...card} />
      </View>
      <LoadingArea style={styles.carregando}>
        <LoadingBlock color={Colors.cello2} shine={Colors.cello3} style={styles.bloco} />
      </LoadingArea>
    </View>
  );
}

function Card({titulo, percent, cor, corTrilho = Colors.cello4, children}: Omit<Props, 'flCarregando'>) {
  // Keeps the width of the bar and the value for screen readers within 0 and 100. The text above
  // the bar uses `percent` itself, so 130 fills the bar to 100% while the text is still made from
  // 130.
  const preenchido = Math.min(Math.max(percent, 0), 100);
  return (
    <View style={styles.card}>
      <View style={styles.topo}>
        <SharedTextoBody1Component style={styles.texto}>{titulo}</SharedTextoBody1Component>
        <SharedTextoBody1Component style={styles.texto}>{percentage(percent)}</SharedTextoBody1Component>
      </View>
      <View
        accessible
        role="progressbar"
        aria-label={titulo}
        aria-valuemin={0}
        aria-valuemax={100}
        aria-valuenow={preenchido}
        style={[styles.trilho, {backgroundColor: corTrilho}]}>
        <View style={[styles.barra, {width: `${preenchido}%`, backgroundColor: cor}]} />
      </View>
      {children}
    </View>
  );
}

/**
 * `overflow` on `trilho` clips the bar to the rounded ends of the track.
 */
const styles = StyleSheet.create({
  // `LoadingArea` would dim this block in the dark theme, but the card is dark in both themes.
  carregando: {...StyleSheet.absoluteFill, opacity: 1},
  bloco: {flex: 1, borderRadius: 5},
  invisivel: {opacity: 0, pointerEvents: 'none'},
  card: {padding: 10, borderRadius: 5, backgroundColor: Colors.cello2},
  topo: {flexDirection: 'row', justifyContent: 'space-between', marginBottom: 10},
  texto: {color: Colors.white},
  trilho: {height: 8, borderRadius: 4, overflow: 'hidden'},
  barra: {height: '100%', borderRadius: 4},
});
