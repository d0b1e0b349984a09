import {type DimensionValue, useWindowDimensions} from 'react-native';

import {DARK_SHINE} from './darkShine';
import {LoadingArea} from './LoadingArea';
import {LoadingBlock} from './LoadingBlock';
import {repeat} from './repeat';

interface Props {
  qtItens?: number;
  height?: DimensionValue;
}

/** The loading placeholder for cards, buttons or figures that stand side by side. */
export function Shared3BlocosPlaceHolderComponent({qtItens = 3, height = '100%'}: Props) {
  const {width} = useWindowDimensions();
  // The sizes are given for the full width of the window. As percentages they also fit a narrower parent.
  const percent = (points: number): DimensionValue => `${(points / width) * 100}%`;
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
