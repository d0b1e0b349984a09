import type {DimensionValue} from 'react-native';

import {Colors} from '../../theme/Colors';
import {AreaCarregando} from './AreaCarregando';
import {BlocoCarregando} from './BlocoCarregando';
import {repetir} from './repetir';

interface Props {
  qtItens?: number;
  width?: DimensionValue;
}

/** Single lines of text that load. */
export function SharedTextoLinhaUnicaPlaceHolderComponent({qtItens = 1, width = '50%'}: Props) {
  return (
    <AreaCarregando>
      {repetir(qtItens, item => (
        <BlocoCarregando key={item} cor={Colors.frost} style={{height: 30, marginTop: 10, width}} />
      ))}
    </AreaCarregando>
  );
}
