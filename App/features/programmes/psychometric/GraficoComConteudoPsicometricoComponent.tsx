import {StyleSheet, View} from 'react-native';

import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {SharedTextoH5Component} from '@/shared/texts/SharedTextoH5Component';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Colors} from '@/theme/Colors';
import {readableColor} from '@/theme/readableColor';
import {useTemaService} from '@/theme/useTemaService';
import {ProgressChart} from './ProgressChart';
import {useLadoDaTela} from './useLadoDaTela';

interface Props {
  title: string;
  subtitle: string;
  description?: string | null;
  /** From 0 to 1. */
  percent: number;
}

export function GraficoComConteudoPsicometricoComponent({title, subtitle, description, percent}: Props) {
  const {colors} = useTemaService();
  const color = readableColor(Colors.cello, colors);
  return (
    <View style={styles.competencia}>
      <SharedTextoH5Component accessibilityRole="header" style={[styles.negrito, styles.titulo]}>
        {title}
      </SharedTextoH5Component>
      <SharedTextoCaptionComponent style={[styles.negrito, {color}]}>
        Nível do Aluno
      </SharedTextoCaptionComponent>
      <ProgressChart value={percent} diametro={useLadoDaTela() * 0.24} />
      <View style={[styles.caixa, {borderColor: color}]}>
        <SharedTextoSpanComponent style={[styles.negrito, {fontSize: 14}]}>
          {subtitle}
        </SharedTextoSpanComponent>
        <SharedTextoCaptionComponent>{description}</SharedTextoCaptionComponent>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  competencia: {alignItems: 'center', gap: 8},
  titulo: {alignSelf: 'flex-start'},
  negrito: {fontWeight: 'bold'},
  caixa: {alignSelf: 'stretch', padding: 12, borderWidth: 1, borderRadius: 8},
});
