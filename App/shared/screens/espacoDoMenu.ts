import {NavigationRouteContext} from '@react-navigation/native';
import {useContext} from 'react';

import {flMenuPermitido} from '../../core/navigation/flMenuPermitido';
import {EmJanela} from '../sheets/EmJanela';

/** How far the floating menu button reaches up from the screen's edge, with a gap above it. */
export const ALTURA_BOTAO_MENU = 80;

/** The room that a scrolling content leaves at its end, so that the menu button never lies over the last line. */
export function useEspacoDoMenu(): number {
  const rota = useContext(NavigationRouteContext);
  const flEmJanela = useContext(EmJanela);
  return rota && !flEmJanela && flMenuPermitido(rota) ? ALTURA_BOTAO_MENU : 0;
}
