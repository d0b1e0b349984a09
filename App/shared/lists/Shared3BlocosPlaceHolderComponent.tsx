import {type DimensionValue, useWindowDimensions} from 'react-native';

import {AreaCarregando} from './AreaCarregando';
import {BlocoCarregando} from './BlocoCarregando';
import {REALCE} from './realce';
import {repetir} from './repetir';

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
    <AreaCarregando style={{height}}>
      {repetir(qtItens, item => (
        <BlocoCarregando
          key={item}
          {...REALCE}
          style={{
            position: 'absolute',
            height: '100%',
            left: percent(item === 0 ? 0 : (item * width) / qtItens + 10),
            width: percent(width / qtItens - 20),
            borderRadius: 5,
          }}
        />
      ))}
    </AreaCarregando>
  );
}
