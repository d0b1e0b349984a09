/*
 * Shows rounded bars in place of inputs that are still loading.
 */
import {DARK_SHINE} from './darkShine';
import {LoadingArea} from './LoadingArea';
import {LoadingBlock} from './LoadingBlock';
import {repeat} from './repeat';

const GAP = 15;
/**
 * Larger than `GAP`, so the area has room to spare: one bar of 45 takes 60 of its 65.
 */
const EXTRA_HEIGHT = 20;

export function SharedRetanguloPlaceHolderComponent({qtItens = 1, height = 45}) {
  return (
    <LoadingArea style={{height: qtItens * (height + EXTRA_HEIGHT)}}>
      {repeat(qtItens, item => (
        <LoadingBlock key={item} {...DARK_SHINE} style={{height, borderRadius: 5, marginBottom: GAP}} />
      ))}
    </LoadingArea>
  );
}
