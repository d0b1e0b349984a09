/*
 * Shows a row of round placeholders while content such as pictures loads.
 */
import {Colors} from '@/theme/Colors';
import {LoadingArea} from './LoadingArea';
import {LoadingBlock} from './LoadingBlock';
import {repeat} from './repeat';

const LIGHT_SHINE = '#ecebeb';

/**
 * Half of `size` as the radius turns the square block into a circle: 30 wide gives a radius of 15.
 */
export function SharedCirculoPlaceHolderComponent({qtCirculos = 1, size = 30, espacamentoHorizontal = 12}) {
  return (
    <LoadingArea style={{flexDirection: 'row', gap: espacamentoHorizontal}}>
      {repeat(qtCirculos, circle => (
        <LoadingBlock
          key={circle}
          color={Colors.frost}
          shine={LIGHT_SHINE}
          seconds={2}
          style={{width: size, height: size, borderRadius: size / 2}}
        />
      ))}
    </LoadingArea>
  );
}
