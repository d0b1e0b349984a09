import type {FrameParams} from './routeTypes';
import {telasComMenuDesativados} from './telasComMenuDesativados';

interface OpenRoute {
  name: string;
  params?: object;
}

const isListed = (name: string) =>
  telasComMenuDesativados.some(screen =>
    screen.endsWith('*') ? name.startsWith(screen.replaceAll('*', '')) : name === screen,
  );

/**
 * Whether the screen may show the menu. A screen that belongs to an unfinished login may not, because the student
 * could open other screens through the menu and skip the remaining steps of the login.
 */
export function isMenuAllowed({name, params = {}}: OpenRoute): boolean {
  const {flOrigemRegraAcesso, perfis}: FrameParams & {perfis?: unknown} = params;
  const isChoiceAtLogin = name === 'SelecaoPerfilScreen' && Boolean(perfis);
  return !isListed(name) && !flOrigemRegraAcesso && !isChoiceAtLogin;
}
