import type {DimensionValue} from 'react-native';

import {AreaCarregando} from './AreaCarregando';
import {BlocoCarregando} from './BlocoCarregando';
import {REALCE} from './realce';

interface Props {
  height?: DimensionValue;
  width?: DimensionValue;
  borderRadius?: number;
}

/** One block of any size that loads. */
export function SharedContainerPlaceHolderComponent({
  height = '100%',
  width = '100%',
  borderRadius = 0,
}: Props) {
  return (
    <AreaCarregando style={{height}}>
      <BlocoCarregando {...REALCE} style={{height: '100%', width, borderRadius}} />
    </AreaCarregando>
  );
}
