/*
 * Renders a fixed column of loading blocks in a padded area, in the shape of the content that is
 * still to come. The table of sizes drives the whole layout.
 */
import {StyleSheet} from 'react-native';

import {LoadingArea} from '@/shared/lists/LoadingArea';
import {LoadingBlock} from '@/shared/lists/LoadingBlock';
import {Colors} from '@/theme/Colors';

/**
 * `as const` keeps '50%' and 'center' as literal types; widened to `string` they would not fit the
 * style type.
 */
const BLOCOS = [
  {width: '50%', height: 30},
  {width: '90%', height: 10},
  {width: '30%', height: 10},
  {width: '60%', height: 10},
  {width: '60%', height: 200, alignSelf: 'center'},
  {width: '30%', height: 10, alignSelf: 'center'},
  {width: '90%', height: 45, alignSelf: 'center'},
  {width: '90%', height: 45, alignSelf: 'center'},
] as const;

export const FinanceiroPixPlaceholderComponent = () => (
  <LoadingArea style={styles.area}>
    {BLOCOS.map((style, bloco) => (
      <LoadingBlock key={bloco} color={Colors.iron} shine="#999" seconds={1} style={style} />
    ))}
  </LoadingArea>
);

const styles = StyleSheet.create({area: {padding: 20, gap: 12}});
