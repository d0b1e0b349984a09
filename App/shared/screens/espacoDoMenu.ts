import {NavigationRouteContext} from '@react-navigation/native';
import {createContext, useContext} from 'react';

import {flMenuPermitido} from '../../core/navigation/flMenuPermitido';

/** How far the floating menu button reaches up from the screen's edge, with a gap above it. */
export const ALTURA_BOTAO_MENU = 80;

/** True in a sheet or another window, which covers the menu button. */
export const CobreBotaoMenu = createContext(false);

/** The room that a scrolling content leaves at its end, so that the menu button never lies over the last line. */
export function useEspacoDoMenu(): number {
  const rota = useContext(NavigationRouteContext);
  const flCoberto = useContext(CobreBotaoMenu);
  return rota && !flCoberto && flMenuPermitido(rota) ? ALTURA_BOTAO_MENU : 0;
}
