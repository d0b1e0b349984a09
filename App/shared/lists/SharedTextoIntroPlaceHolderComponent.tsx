import {Colors} from '../../theme/Colors';
import {AreaCarregando} from './AreaCarregando';
import {BlocoCarregando} from './BlocoCarregando';
import {repetir} from './repetir';

const LONGA = {height: 20, marginTop: 10} as const;
const CURTA = {height: 10, marginTop: 20, marginLeft: 50} as const;
const LINHAS = [
  {...LONGA, width: '100%'},
  {...LONGA, width: '80%'},
  {...LONGA, width: '90%'},
  {...CURTA, width: '40%'},
  {...CURTA, width: '30%'},
  {...CURTA, width: '50%'},
  {...CURTA, width: '60%'},
  {...CURTA, width: '54%'},
  {height: 20, marginTop: 20, width: '100%'},
] as const;

/** An introduction with a list of points that loads. */
export function SharedTextoIntroPlaceHolderComponent({qtItens = 1}) {
  return (
    <AreaCarregando>
      {repetir(qtItens, item =>
        LINHAS.map((style, linha) => (
          <BlocoCarregando key={`${item}-${linha}`} cor={Colors.frost} style={style} />
        )),
      )}
    </AreaCarregando>
  );
}
