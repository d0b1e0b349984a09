import {LoadingArea} from './LoadingArea';
import {LoadingBlock} from './LoadingBlock';
import {repeat} from './repeat';

/** The loading placeholder for a list of cards. */
export function SharedListagemPlaceHolderComponent({qtItens = 1, height = 80}) {
  return (
    <LoadingArea>
      {repeat(qtItens, item => (
        <LoadingBlock key={item} style={{height, marginTop: 10}} />
      ))}
    </LoadingArea>
  );
}
