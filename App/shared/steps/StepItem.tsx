import {StyleSheet, View} from 'react-native';

import {type TemaCores} from '@/theme/colorScheme';
import {Fonts} from '@/theme/Fonts';
import {useTemaService} from '@/theme/useTemaService';
import {SharedIconComponent} from '../buttons/SharedIconComponent';
import {TouchableDebounce} from '../buttons/TouchableDebounce';
import {SharedTextoH6Component} from '../texts/SharedTextoH6Component';
import {SharedTextoSpanComponent} from '../texts/SharedTextoSpanComponent';

export interface Step {
  etapa: string;
  descricao: string;
  icone: string;
  tipoIcone?: string;
  /** A colour, or the name of a colour of the theme. */
  cor?: string;
  link?: {texto: string; onPress: () => void};
}

/** An icon in `primary`, a background for white texts, would be invisible in the dark appearance. */
function iconColor(cor = 'primary', colors: TemaCores) {
  if (cor === 'primary') return colors.onSurface;
  const named = colors[cor as keyof TemaCores];
  return typeof named === 'string' ? named : cor;
}

export function StepItem({
  etapa,
  descricao,
  icone,
  tipoIcone = 'MaterialCommunityIcons',
  cor,
  link,
  last,
}: Step & {last: boolean}) {
  const {colors} = useTemaService();
  return (
    <View style={styles.step}>
      <View style={styles.track}>
        <View style={[styles.circle, {backgroundColor: colors.surfaceVariant}]}>
          <SharedIconComponent name={icone} type={tipoIcone} size={20} color={iconColor(cor, colors)} />
        </View>
        {!last && <View style={[styles.connector, {backgroundColor: colors.outline}]} />}
      </View>
      <View style={styles.texts}>
        <SharedTextoH6Component style={styles.name}>{etapa}</SharedTextoH6Component>
        <SharedTextoSpanComponent style={styles.description}>{descricao}</SharedTextoSpanComponent>
        {link && (
          <TouchableDebounce onPress={link.onPress} style={styles.linkArea}>
            <SharedTextoSpanComponent style={styles.link}>{link.texto}</SharedTextoSpanComponent>
          </TouchableDebounce>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  step: {flexDirection: 'row'},
  track: {width: 44, alignItems: 'center', marginRight: 12},
  circle: {width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center'},
  connector: {width: 1, minHeight: 16, flexGrow: 1},
  texts: {flex: 1, paddingBottom: 20},
  name: {fontWeight: 'bold', marginBottom: 2},
  // Not grey like a caption, because it can contain rules that the student has to know.
  description: Fonts.size.set(12),
  // The touch area extends into the space below the step.
  linkArea: {marginBottom: -16},
  link: {...Fonts.size.set(12), fontWeight: 'bold'},
});
