/*
 * Shows two loading blocks side by side in place of a row with two columns.
 */
import {useState} from 'react';
import {Dimensions} from 'react-native';

import {LoadingArea} from './LoadingArea';
import {LoadingBlock} from './LoadingBlock';

export function SharedDuasColunasPlaceHolderComponent({height = 50}) {
  // Read once on mounting, so a later change of window size doesn't resize the blocks; they can
  // only shrink.
  const [halfWidth] = useState(() => Dimensions.get('window').width / 2);
  return (
    <LoadingArea style={{flexDirection: 'row'}}>
      <LoadingBlock style={{height, width: halfWidth - 23, flexShrink: 1}} />
      <LoadingBlock style={{height, width: halfWidth, flexShrink: 1, marginLeft: 5}} />
    </LoadingArea>
  );
}
