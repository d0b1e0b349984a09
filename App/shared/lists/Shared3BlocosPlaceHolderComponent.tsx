/*
 * Shows blocks side by side while content loads, each placed absolutely at an equal share of the
 * window's width.
 */
import {type DimensionValue, useWindowDimensions} from 'react-native';

import {DARK_SHINE} from './darkShine';
import {LoadingArea} from './LoadingArea';
import {LoadingBlock} from './LoadingBlock';
import {repeat} from './repeat';

interface Props {
  qtItens?: number;
  height?: DimensionValue;
}

export function Shared3BlocosPlaceHolderComponent({qtItens = 3, height = '100%'}: Props) {
  const {width} = useWindowDimensions();
  // As percentages the sizes also fit a parent that is narrower than the window.
  const percent = (points: number): DimensionValue => `${(points / width) * 100}%`;
  // In a window 400 wide with 4 blocks, block 1 starts at 400 / 4 + 10 = 110, or 27.5%, and is 400
  // / 4 - 20 = 80 wide, or 20%. Block 0 starts at the very edge.
  return (
    <LoadingArea style={{height}}>
      {repeat(qtItens, item => (
        <LoadingBlock
          key={item}
          {...DARK_SHINE}
          style={{
            position: 'absolute',
            height: '100%',
            left: percent(item === 0 ? 0 : (item * width) / qtItens + 10),
            width: percent(width / qtItens - 20),
            borderRadius: 5,
          }}
        />
      ))}
    </LoadingArea>
  );
}
