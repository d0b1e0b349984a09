/*
 * Lays out the top row of a post, with author and date on the left and the buttons given as
 * `children` on the right. Callers do the formatting and decide who owns the post; here ownership
 * merely adds a green dot before the name.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Colors} from '@/theme/Colors';
import {Fonts} from '@/theme/Fonts';

interface Props {
  nome: string;
  data: string;
  flProprio: boolean;
  children?: ReactNode;
}

export function CabecalhoPost({nome, data, flProprio, children}: Props) {
  return (
    <View style={styles.linha}>
      <View style={styles.textos}>
        <View style={styles.autor}>
          {flProprio && <SharedIconComponent name="brightness-1" size={10} color={Colors.green} />}
          <SharedTextoSpanComponent style={styles.nome}>{nome}</SharedTextoSpanComponent>
        </View>
        <SharedTextoCaptionComponent>{data}</SharedTextoCaptionComponent>
      </View>
      <View style={styles.controles}>{children}</View>
    </View>
  );
}

/**
 * The text column takes the space the buttons leave, and `minWidth: 0` lets a long name shrink and
 * wrap there instead of pushing them out of the row.
 */
const styles = StyleSheet.create({
  linha: {flexDirection: 'row', alignItems: 'flex-start', minHeight: 48},
  textos: {flex: 1, minWidth: 0, paddingTop: 6},
  autor: {flexDirection: 'row', alignItems: 'center', gap: 4},
  nome: {flexShrink: 1, minWidth: 0, fontFamily: Fonts.type.robotoMedium},
  controles: {flexDirection: 'row'},
});
