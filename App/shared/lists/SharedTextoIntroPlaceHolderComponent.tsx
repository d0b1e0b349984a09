/*
 * Imitates an introductory text while it loads, with bars of uneven width. Each item repeats the
 * whole set in `LINES`.
 */
import {Colors} from '@/theme/Colors';
import {LoadingArea} from './LoadingArea';
import {LoadingBlock} from './LoadingBlock';
import {repeat} from './repeat';

const LONG = {height: 20, marginTop: 10} as const;
const SHORT = {height: 10, marginTop: 20, marginLeft: 50} as const;
/**
 * One set is 280 high: three long lines of 30, five short ones of 30 and a last one of 40, margins
 * included.
 */
const LINES = [
  {...LONG, width: '100%'},
  {...LONG, width: '80%'},
  {...LONG, width: '90%'},
  {...SHORT, width: '40%'},
  {...SHORT, width: '30%'},
  {...SHORT, width: '50%'},
  {...SHORT, width: '60%'},
  {...SHORT, width: '54%'},
  {height: 20, marginTop: 20, width: '100%'},
] as const;

export function SharedTextoIntroPlaceHolderComponent({qtItens = 1}) {
  return (
    <LoadingArea>
      {repeat(qtItens, item =>
        LINES.map((style, line) => (
          <LoadingBlock key={`${item}-${line}`} color={Colors.frost} style={style} />
        )),
      )}
    </LoadingArea>
  );
}
