import {Pressable, ScrollView, StyleSheet, View} from 'react-native';
import {Divider} from 'react-native-paper';

import {useSafeareaService} from '../../core/device/useSafeareaService';
import {OverlayWindow} from '../../shared/sheets/OverlayWindow';
import {Colors} from '../../theme/Colors';
import {moderateScale} from '../../theme/moderateScale';
import {useTemaService} from '../../theme/useTemaService';
import {ItemMenuBarra as Item} from './ItemMenuBarra';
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

/** The app bar's overflow menu, above the whole screen. */
export function MenuBarra({
  onRedirecionarTelaClick: abrir,
  flConsultarUsuariosParaBotaoSair,
  ...menu
}: Props) {
  const {top, right} = useSafeareaService();
  const {colors} = useTemaService();
  return (
    <OverlayWindow animationType="fade" onBack={menu.onFecharMenu}>
      <Pressable
        role="button"
        aria-label="Fechar menu"
        onPress={menu.onFecharMenu}
        style={StyleSheet.absoluteFill}
      />
      <View
        role="menu"
        style={[styles.cartao, {top, marginRight: right, backgroundColor: colors.background}]}>
        <ScrollView>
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
          <Item
            icon="shield-account"
            title="Política de privacidade"
            onPress={menu.onAbrirModalPrivacidade}
          />
          <Divider />
          <Item
            icon="exit-to-app"
            title={menu.flSaindo ? 'Saindo...' : 'Sair'}
            disabled={menu.flSaindo}
            onPress={menu.onSairPress}
          />
        </ScrollView>
      </View>
    </OverlayWindow>
  );
}

const styles = StyleSheet.create({
  cartao: {
    position: 'absolute',
    right: moderateScale(8),
    maxWidth: '96%',
    maxHeight: '100%',
    borderRadius: 4,
    paddingVertical: 8,
    boxShadow: `0 2px 8px ${Colors.blackOpacity30}`,
  },
});
