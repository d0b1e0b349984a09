/*
 * Draws one online subject as a row with its term, situation, grade and name. Whether notaLancada
 * finds a grade drives the rest: with one, the row can be pressed and shows the grade in charcoal.
 * Without one it is not pressable, and a red text takes the grade's place.
 */
import {StyleSheet, View} from 'react-native';

import type {BoletimEad} from '@/api/main/lyceum/notasTypes';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {Colors} from '@/theme/Colors';
import {Fonts} from '@/theme/Fonts';
import {moderateScale} from '@/theme/moderateScale';
import {readableColor} from '@/theme/readableColor';
import {useTemaService} from '@/theme/useTemaService';
import {notaLancada} from './notas';

interface Props {
  boletim: BoletimEad;
  onPress: () => void;
}

export function LinhaBoletimEad({boletim, onPress}: Props) {
  const {colors} = useTemaService();
  const {ano, semestre, sit_detalhe, sit_matricula, nome, nota_final} = boletim;
  // When this is empty, the raw nota_final is shown if it holds anything, and otherwise 'Nota não
  // lançada'.
  const nota = notaLancada(boletim);
  const color = readableColor(Colors.charcoal, colors);
  // Shared by both texts of the top line; the colour depends on the theme, so it can't sit in the
  // stylesheet. The slash before sit_matricula appears only when that field has a value.
  const pequeno = [styles.pequeno, {color}];
  return (
    <SharedContainerListagemComponent onPress={nota ? onPress : undefined}>
      <View style={styles.situacao}>
        <SharedTextoBody1Component
          style={pequeno}>{`${ano ?? ''}/${semestre ?? ''}`}</SharedTextoBody1Component>
        <SharedTextoBody1Component style={[pequeno, styles.direita]}>
          {`${sit_detalhe ?? ''} ${sit_matricula ? `/ ${sit_matricula}` : ''}`}
        </SharedTextoBody1Component>
      </View>
      <SharedTextoBody1Component cor={nota ? Colors.charcoal : Colors.redRibbon} style={styles.nota}>
        {nota ? `Nota: ${nota}` : nota_final || 'Nota não lançada'}
      </SharedTextoBody1Component>
      <SharedTextoBody1Component>{nome}</SharedTextoBody1Component>
    </SharedContainerListagemComponent>
  );
}

/**
 * direita can shrink, so a long situation wraps instead of pushing the term out of the line.
 */
const styles = StyleSheet.create({
  situacao: {flexDirection: 'row', justifyContent: 'space-between', gap: 10},
  pequeno: {fontSize: moderateScale(Fonts.size.small)},
  direita: {flexShrink: 1, textAlign: 'right'},
  nota: {fontSize: moderateScale(Fonts.size.contentTitle), marginVertical: 5},
});
