/*
 * Holds the board's place during the first load: one block as high as a notice, with the height of
 * the dots as padding below it.
 */
import {Colors} from '@/theme/Colors';
import {LoadingArea} from '../lists/LoadingArea';
import {LoadingBlock} from '../lists/LoadingBlock';
import {AVISO_HEIGHT, DOTS_HEIGHT, MURAL_MARGIN} from './muralSizes';

export function MuralAvisosPlaceHolderComponent() {
  return (
    <LoadingArea style={{padding: MURAL_MARGIN, paddingBottom: DOTS_HEIGHT}}>
      <LoadingBlock color={Colors.frost} style={{height: AVISO_HEIGHT, borderRadius: 5}} />
    </LoadingArea>
  );
}
