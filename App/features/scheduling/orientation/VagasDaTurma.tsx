/*
 * Tells in one coloured line whether the chosen class still has free places.
 */
import {StyleSheet} from 'react-native';

import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Colors} from '@/theme/Colors';
import {Fonts} from '@/theme/Fonts';
import {moderateScale} from '@/theme/moderateScale';
import {smallTextColor} from '@/theme/smallTextColor';
import {useTemaService} from '@/theme/useTemaService';

export function VagasDaTurma({vagas}: {vagas?: number}) {
  const {colors} = useTemaService();
  // Undefined means that the number isn't known, which differs from 0: nothing appears, whereas 0
  // shows that the class is full. The hook has to stay above this return, since React needs the
  // same hooks on each render.
  if (vagas === undefined) return null;
  return (
    <SharedTextoSpanComponent
      style={[styles.texto, {color: smallTextColor(vagas > 0 ? Colors.green : Colors.bloodOrange, colors)}]}>
      {vagas > 0
        ? `Existe(m) ${vagas} vaga(s) para essa opção.`
        : 'As vagas para essa sala foram todas preenchidas.'}
    </SharedTextoSpanComponent>
  );
}

const styles = StyleSheet.create({texto: {fontSize: moderateScale(Fonts.size.small)}});
