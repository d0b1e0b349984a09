/*
 * Fills the app bar's menu window with its entries, from electronic service to signing out. Most
 * entries pass a route name to `onRedirecionarTelaClick`; privacy and sign-out have handlers of
 * their own. While signing out, the last entry changes its title and is disabled, so it can't be
 * pressed twice.
 */
import {Divider} from 'react-native-paper';

import {BarMenuItem as Item} from './BarMenuItem';
import {BarMenuWindow} from './BarMenuWindow';
import type {useHeaderComponentState} from './useHeaderComponentState';

/**
 * Taken from what the hook returns, so a member renamed there shows up here as a type error. The
 * extra flag isn't used in the menu itself but travels on as a parameter of `ConfiguracaoScreen`.
 */
type Props = Pick<
  ReturnType<typeof useHeaderComponentState>,
  | 'onFecharMenu'
  | 'onRedirecionarTelaClick'
  | 'onAbrirModalPrivacidade'
  | 'onSairPress'
  | 'isSigningOut'
  | 'hasSponsoredData'
> & {flConsultarUsuariosParaBotaoSair: boolean};

export function BarMenu({onRedirecionarTelaClick: open, flConsultarUsuariosParaBotaoSair, ...menu}: Props) {
  return (
    <BarMenuWindow onFechar={menu.onFecharMenu}>
      <Item icon="ticket" title="Atendimento Eletrônico" onPress={() => open('SaeScreen')} />
      <Item icon="alert-circle" title="Reportar Erro" onPress={() => open('IntroReporteErroScreen')} />
      {menu.hasSponsoredData && (
        <Item icon="web" title="Internet Patrocinada" onPress={() => open('InfoInternetPatrocinadaScreen')} />
      )}
      <Divider />
      <Item
        icon="cog"
        title="Configurações"
        onPress={() => open('ConfiguracaoScreen', {flConsultarUsuariosParaBotaoSair})}
      />
      <Item icon="shield-account" title="Política de privacidade" onPress={menu.onAbrirModalPrivacidade} />
      <Divider />
      <Item
        icon="exit-to-app"
        title={menu.isSigningOut ? 'Saindo...' : 'Sair'}
        disabled={menu.isSigningOut}
        onPress={menu.onSairPress}
      />
    </BarMenuWindow>
  );
}
