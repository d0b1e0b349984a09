/*
 * Shows one loading block in place of a container. `height` belongs to the surrounding area, which
 * the block fills, while `width` and `borderRadius` shape the block alone.
 */
import type {DimensionValue} from 'react-native';

import {DARK_SHINE} from './darkShine';
import {LoadingArea} from './LoadingArea';
import {LoadingBlock} from './LoadingBlock';

interface Props {
  height?: DimensionValue;
  width?: DimensionValue;
  borderRadius?: number;
}

export function SharedContainerPlaceHolderComponent({
  height = '100%',
  width = '100%',
  borderRadius = 0,
}: Props) {
  return (
    <LoadingArea style={{height}}>
      <LoadingBlock {...DARK_SHINE} style={{height: '100%', width, borderRadius}} />
    </LoadingArea>
  );
}
