import {Colors} from '../../theme/Colors';
import {AreaCarregando} from './AreaCarregando';
import {BlocoCarregando} from './BlocoCarregando';
import {repetir} from './repetir';

const REALCE_CLARO = '#ecebeb';

/** Round pictures in a row that load. */
export function SharedCirculoPlaceHolderComponent({qtCirculos = 1, size = 30, espacamentoHorizontal = 12}) {
  return (
    <AreaCarregando style={{flexDirection: 'row', gap: espacamentoHorizontal}}>
      {repetir(qtCirculos, circulo => (
        <BlocoCarregando
          key={circulo}
          cor={Colors.frost}
          brilho={REALCE_CLARO}
          segundos={2}
          style={{width: size, height: size, borderRadius: size / 2}}
        />
      ))}
    </AreaCarregando>
  );
}
