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

/** The menu leads past the access rules, so it is missing wherever a login isn't finished yet. */
export function flMenuPermitido({name, params = {}}: Rota): boolean {
  const {flOrigemRegraAcesso, perfis}: FrameParams & {perfis?: unknown} = params;
  const flEscolhaNoLogin = name === 'SelecaoPerfilScreen' && Boolean(perfis);
  return !isListada(name) && !flOrigemRegraAcesso && !flEscolhaNoLogin;
}
