/*
 * Holds the place of the notice board with one rounded block inside a padded loading area, and
 * takes no props because it depends on no data.
 */
import {AreaCarregando} from '../../../shared/lists/AreaCarregando';
import {BlocoCarregando} from '../../../shared/lists/BlocoCarregando';
import {Colors} from '../../../theme/Colors';
import {Metrics} from '../../../theme/Metrics';
import {verticalScale} from '../../../theme/moderateScale';

export function MuralAvisosPlaceHolderComponent() {
  return (
    <AreaCarregando style={{padding: Metrics.doubleBaseMargin}}>
      <BlocoCarregando cor={Colors.frost} style={{height: verticalScale(200), borderRadius: 5}} />
    </AreaCarregando>
  );
}
