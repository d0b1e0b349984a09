/*
 * Fills the place of the days with six loading blocks: at 30% width three fit in a row, so they
 * wrap into two rows of three.
 */
import {StyleSheet} from 'react-native';

import {LoadingArea} from '@/shared/lists/LoadingArea';
import {LoadingBlock} from '@/shared/lists/LoadingBlock';
import {repeat} from '@/shared/lists/repeat';

export const HorariosPlaceHolderComponent = () => (
  <LoadingArea style={styles.grade}>
    {repeat(6, dia => (
      <LoadingBlock key={dia} style={styles.dia} />
    ))}
  </LoadingArea>
);

const styles = StyleSheet.create({
  grade: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 20},
  dia: {width: '30%', height: 100, borderRadius: 10},
});
