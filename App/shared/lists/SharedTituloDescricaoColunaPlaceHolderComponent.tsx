/*
 * Shows a long and a short bar for each title and description that are loading.
 */
import {Colors} from '@/theme/Colors';
import {LoadingArea} from './LoadingArea';
import {LoadingBlock} from './LoadingBlock';
import {repeat} from './repeat';

export function SharedTituloDescricaoColunaPlaceHolderComponent({qtItens = 1}) {
  return (
    <LoadingArea>
      {repeat(qtItens * 2, line => (
        <LoadingBlock
          key={line}
          color={Colors.frost}
          style={{height: 10, marginTop: 10, width: line % 2 === 0 ? '80%' : '20%'}}
        />
      ))}
    </LoadingArea>
  );
}
