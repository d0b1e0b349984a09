/*
 * Shows one short bar for each line of text that is loading. A bar takes 40 in height, margin
 * included, and half the width unless told otherwise.
 */
import type {DimensionValue} from 'react-native';

import {Colors} from '@/theme/Colors';
import {LoadingArea} from './LoadingArea';
import {LoadingBlock} from './LoadingBlock';
import {repeat} from './repeat';

interface Props {
  qtItens?: number;
  width?: DimensionValue;
}

export function SharedTextoLinhaUnicaPlaceHolderComponent({qtItens = 1, width = '50%'}: Props) {
  return (
    <LoadingArea>
      {repeat(qtItens, item => (
        <LoadingBlock key={item} color={Colors.frost} style={{height: 30, marginTop: 10, width}} />
      ))}
    </LoadingArea>
  );
}
