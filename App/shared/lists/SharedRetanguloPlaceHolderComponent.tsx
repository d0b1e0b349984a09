import {AreaCarregando} from './AreaCarregando';
import {BlocoCarregando} from './BlocoCarregando';
import {REALCE} from './realce';
import {repetir} from './repetir';

const ENTRE_TOPOS = 15;
const ALTURA_EXTRA = 20;

/** Fields that load, one below the other. */
export function SharedRetanguloPlaceHolderComponent({qtItens = 1, height = 45}) {
  return (
    <AreaCarregando style={{height: qtItens * (height + ALTURA_EXTRA)}}>
      {repetir(qtItens, item => (
        <BlocoCarregando
          key={item}
          {...REALCE}
          style={{height, borderRadius: 5, marginBottom: ENTRE_TOPOS}}
        />
      ))}
    </AreaCarregando>
  );
}
