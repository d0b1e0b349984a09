/*
 * Shows full-width bars, one below the other, in place of list rows that are still loading.
 */
import {LoadingArea} from './LoadingArea';
import {LoadingBlock} from './LoadingBlock';
import {repeat} from './repeat';

export function SharedListagemPlaceHolderComponent({qtItens = 1, height = 80}) {
  return (
    <LoadingArea>
      {repeat(qtItens, item => (
        <LoadingBlock key={item} style={{height, marginTop: 10}} />
      ))}
    </LoadingArea>
  );
}
