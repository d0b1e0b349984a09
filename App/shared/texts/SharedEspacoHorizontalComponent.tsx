/*
 * Leaves a gap between neighbours in a row.
 */
import {View} from 'react-native';

export function SharedEspacoHorizontalComponent({width = 10}: {width?: number}) {
  return <View style={{width}} />;
}
