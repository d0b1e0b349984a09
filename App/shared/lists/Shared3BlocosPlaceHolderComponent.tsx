import {type DimensionValue, useWindowDimensions} from 'react-native';

import {DARK_SHINE} from './darkShine';
import {LoadingArea} from './LoadingArea';
import {LoadingBlock} from './LoadingBlock';
import {repeat} from './repeat';

interface Props {
  qtItens?: number;
  height?: DimensionValue;
}

/** Blocks side by side that load: cards, buttons, figures. */
export function Shared3BlocosPlaceHolderComponent({qtItens = 3, height = '100%'}: Props) {
  const {width} = useWindowDimensions();
  // Drawn for the whole width of the window; in a narrower place everything shrinks alike.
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
