import {Colors} from '../../theme/Colors';
import {AreaCarregando} from './AreaCarregando';
import {BlocoCarregando} from './BlocoCarregando';
import {repetir} from './repetir';

/** Titles with a short text under each that load. */
export function SharedTituloDescricaoColunaPlaceHolderComponent({qtItens = 1}) {
  return (
    <AreaCarregando>
      {repetir(qtItens * 2, linha => (
        <BlocoCarregando
          key={linha}
          cor={Colors.frost}
          style={{height: 10, marginTop: 10, width: linha % 2 === 0 ? '80%' : '20%'}}
        />
      ))}
    </AreaCarregando>
  );
}
