import {Dimensions} from 'react-native';

import {DeviceInfoService} from '@/core/device/DeviceInfoService';
import {moderateScale} from '@/theme/moderateScale';

export function medirAtalhos() {
  const {isTablet} = DeviceInfoService.create();
  const {width, height} = Dimensions.get('window');
  // The shorter side, so that the shortcuts aren't larger on a phone held sideways or in a wide window.
  const lado = Math.min(width, height);
  return {
    isTablet,
    porLinha: isTablet ? 6 : 5,
    diametro: moderateScale(isTablet ? lado / 11 : lado / 6),
    // In larger letters the word "Laboratórios" wouldn't fit on one line.
    letra: moderateScale(lado < 360 ? 7 : 9),
    icone: moderateScale(isTablet ? 25 : 20),
  };
}

export type MedidasAtalhos = ReturnType<typeof medirAtalhos>;

/** `maxWidth` lets a whole row fit even if the window becomes narrower. */
export const tamanhoAtalho = ({diametro, porLinha}: MedidasAtalhos) =>
  ({
    width: diametro,
    maxWidth: `${100 / porLinha}%`,
    aspectRatio: 1,
    borderRadius: diametro / 2,
  }) as const;
