import {AreaCarregando} from './AreaCarregando';
import {BlocoCarregando} from './BlocoCarregando';
import {repetir} from './repetir';

/** A list of cards that loads. */
export function SharedListagemPlaceHolderComponent({qtItens = 1, height = 80}) {
  return (
    <AreaCarregando>
      {repetir(qtItens, item => (
        <BlocoCarregando key={item} style={{height, marginTop: 10}} />
      ))}
    </AreaCarregando>
  );
}
