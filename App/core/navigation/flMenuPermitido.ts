import type {FrameParams} from './routeTypes';
import {telasComMenuDesativados} from './telasComMenuDesativados';

interface Rota {
  name: string;
  params?: object;
}

const isListada = (name: string) =>
  telasComMenuDesativados.some(tela =>
    tela.endsWith('*') ? name.startsWith(tela.replaceAll('*', '')) : name === tela,
  );

/**
 * Whether the screen may show the menu. While a login isn't finished it may not, because the student could open other
 * screens through the menu and skip the remaining steps of the login.
 */
export function flMenuPermitido({name, params = {}}: Rota): boolean {
  const {flOrigemRegraAcesso, perfis}: FrameParams & {perfis?: unknown} = params;
  const flEscolhaNoLogin = name === 'SelecaoPerfilScreen' && Boolean(perfis);
  return !isListada(name) && !flOrigemRegraAcesso && !flEscolhaNoLogin;
}
