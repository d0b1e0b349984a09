/*
 * Leaves a gap between neighbours in a column.
 */
import {View} from 'react-native';

export function SharedEspacoVerticalComponent({height = 10}: {height?: number}) {
  return <View style={{height}} />;
}
