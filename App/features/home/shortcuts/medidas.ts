import {Dimensions} from 'react-native';

import {DeviceInfoService} from '../../../core/device/DeviceInfoService';
import {moderateScale} from '../../../theme/moderateScale';

/** Sizes of the shortcuts, fixed when the block is first drawn. */
export function medirAtalhos() {
  const {isTablet} = DeviceInfoService.create();
  const {width, height} = Dimensions.get('window');
  // A phone held sideways, or a wide window, makes no larger shortcuts.
  const lado = Math.min(width, height);
  return {
    isTablet,
    porLinha: isTablet ? 6 : 5,
    diametro: moderateScale(isTablet ? lado / 11 : lado / 6),
    // Larger, "Laboratórios" would be broken within the word.
    letra: moderateScale(lado < 360 ? 7 : 9),
    icone: moderateScale(isTablet ? 25 : 20),
  };
}

export type MedidasAtalhos = ReturnType<typeof medirAtalhos>;

/** A round cell. In a window that has become narrower it shrinks, so that a row always fits. */
export const tamanhoAtalho = ({diametro, porLinha}: MedidasAtalhos) =>
  ({
    width: diametro,
    maxWidth: `${100 / porLinha}%`,
    aspectRatio: 1,
    borderRadius: diametro / 2,
  }) as const;
