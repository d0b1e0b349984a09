/*
 * Fills the app bar's menu window with its entries and hands each press to a callback from the
 * props. Entries that lead to a screen go through `onRedirecionarTelaClick`, here called `abrir`,
 * while the privacy policy and the sign-out have callbacks of their own.
 */
import {Divider} from 'react-native-paper';

import {ItemMenuBarra as Item} from './ItemMenuBarra';
import {JanelaMenuBarra} from './JanelaMenuBarra';
import type {useHeaderComponentState} from './useHeaderComponentState';

type Props = Pick<
  ReturnType<typeof useHeaderComponentState>,
  | 'onFecharMenu'
  | 'onRedirecionarTelaClick'
  | 'onAbrirModalPrivacidade'
  | 'onSairPress'
  | 'flSaindo'
  | 'flInternetPatrocinada'
> & {flConsultarUsuariosParaBotaoSair: boolean};

/** The menu behind the three dots in the app bar. */
export function MenuBarra({
  onRedirecionarTelaClick: abrir,
  flConsultarUsuariosParaBotaoSair,
  ...menu
}: Props) {
  // The settings entry alone passes a parameter along with its route. During a sign-out the last
  // entry changes its title and is disabled, so that a second press can't start another one.
  return (
    <JanelaMenuBarra onFechar={menu.onFecharMenu}>
      <Item icon="ticket" title="Atendimento Eletrônico" onPress={() => abrir('SaeScreen')} />
      <Item icon="alert-circle" title="Reportar Erro" onPress={() => abrir('IntroReporteErroScreen')} />
      {menu.flInternetPatrocinada && (
        <Item
          icon="web"
          title="Internet Patrocinada"
          onPress={() => abrir('InfoInternetPatrocinadaScreen')}
        />
      )}
      <Divider />
      <Item
        icon="cog"
        title="Configurações"
        onPress={() => abrir('ConfiguracaoScreen', {flConsultarUsuariosParaBotaoSair})}
      />
      <Item icon="shield-account" title="Política de privacidade" onPress={menu.onAbrirModalPrivacidade} />
      <Divider />
      <Item
        icon="exit-to-app"
        title={menu.flSaindo ? 'Saindo...' : 'Sair'}
        disabled={menu.flSaindo}
        onPress={menu.onSairPress}
      />
    </JanelaMenuBarra>
  );
}
