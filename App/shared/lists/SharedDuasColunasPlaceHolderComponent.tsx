import {useState} from 'react';
import {Dimensions} from 'react-native';

import {AreaCarregando} from './AreaCarregando';
import {BlocoCarregando} from './BlocoCarregando';

/** Two blocks side by side that load. */
export function SharedDuasColunasPlaceHolderComponent({height = 50}) {
  const [metade] = useState(() => Dimensions.get('window').width / 2);
  return (
    <AreaCarregando style={{flexDirection: 'row'}}>
      <BlocoCarregando style={{height, width: metade - 23, flexShrink: 1}} />
      <BlocoCarregando style={{height, width: metade, flexShrink: 1, marginLeft: 5}} />
    </AreaCarregando>
  );
}
