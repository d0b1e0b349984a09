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

/** Through the menu the student could skip the remaining steps of an unfinished login. */
export function isMenuAllowed({name, params = {}}: OpenRoute): boolean {
  const {flOrigemRegraAcesso, perfis}: FrameParams & {perfis?: unknown} = params;
  const isChoiceAtLogin = name === 'SelecaoPerfilScreen' && Boolean(perfis);
  return !isListed(name) && !flOrigemRegraAcesso && !isChoiceAtLogin;
}
