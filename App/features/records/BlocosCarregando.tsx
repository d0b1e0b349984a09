import {AreaCarregando} from '../../shared/lists/AreaCarregando';
import {BlocoCarregando} from '../../shared/lists/BlocoCarregando';
import {repetir} from '../../shared/lists/repetir';
import {Colors} from '../../theme/Colors';

/** Four grey blocks that are shown while cards load. */
export const BlocosCarregando = () => (
  <AreaCarregando>
    {repetir(4, item => (
      <BlocoCarregando
        key={item}
        cor={Colors.frost}
        style={{height: 100, borderRadius: 5, marginBottom: 10}}
      />
    ))}
  </AreaCarregando>
);
