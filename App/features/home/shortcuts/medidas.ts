import {Dimensions} from 'react-native';

import {DeviceInfoService} from '@/core/device/DeviceInfoService';
import {moderateScale} from '@/theme/moderateScale';

/** Calculates the sizes of the shortcuts. This is done once, when the shortcuts are first rendered. */
export function medirAtalhos() {
  const {isTablet} = DeviceInfoService.create();
  const {width, height} = Dimensions.get('window');
  // Uses the shorter side of the screen, so that the shortcuts aren't larger on a phone held sideways or in a wide
  // window.
  const lado = Math.min(width, height);
  return {
    isTablet,
    porLinha: isTablet ? 6 : 5,
    diametro: moderateScale(isTablet ? lado / 11 : lado / 6),
    // The font size. If it were larger, the word "Laboratórios" wouldn't fit on one line of a shortcut.
    letra: moderateScale(lado < 360 ? 7 : 9),
    icone: moderateScale(isTablet ? 25 : 20),
  };
}

export type MedidasAtalhos = ReturnType<typeof medirAtalhos>;

/**
 * The style of a round shortcut. If the window becomes narrower the shortcut shrinks, so that a whole row always
 * fits.
 */
export const tamanhoAtalho = ({diametro, porLinha}: MedidasAtalhos) =>
  ({
    width: diametro,
    maxWidth: `${100 / porLinha}%`,
    aspectRatio: 1,
    borderRadius: diametro / 2,
  }) as const;
