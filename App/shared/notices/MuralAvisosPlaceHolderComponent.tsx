import {AreaCarregando} from '../lists/AreaCarregando';
import {BlocoCarregando} from '../lists/BlocoCarregando';
import {Colors} from '../../theme/Colors';
import {ALTURA_AVISO, ALTURA_PONTOS, MARGEM_MURAL} from './medidasMural';

export function MuralAvisosPlaceHolderComponent() {
  return (
    <AreaCarregando style={{padding: MARGEM_MURAL, paddingBottom: ALTURA_PONTOS}}>
      <BlocoCarregando cor={Colors.frost} style={{height: ALTURA_AVISO, borderRadius: 5}} />
    </AreaCarregando>
  );
}
