import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {SharedBottomSheetComponent} from '../../shared/sheets/SharedBottomSheetComponent';
import {SharedTextoSpanComponent} from '../../shared/texts/SharedTextoSpanComponent';
import {Colors} from '../../theme/Colors';
import {Images} from '../../theme/Images';
import {moderateScale} from '../../theme/moderateScale';
import {useTemaService} from '../../theme/useTemaService';
import {BotaoBarra} from './BotaoBarra';
import {BotoesDaTela} from './BotoesDaTela';
import {BotoesPadrao} from './BotoesPadrao';
import {InicioBarra} from './InicioBarra';
import {MenuBarra} from './MenuBarra';
import {PrivacidadeComponent} from './PrivacidadeComponent';
import {useHeaderComponentState} from './useHeaderComponentState';

export interface HeaderComponentProps {
  flExibirVoltar?: boolean;
  /** In place of going back one screen as the phone's button does. */
  onVoltar?: () => void;
  /** Shown where there is no chevron. */
  flExibirAvatar?: boolean;
  title?: string;
  flExibirLogo?: boolean;
  /** Takes the place of the standard buttons. */
  customHeaderRight?: ReactNode;
  flExibirBotoes?: boolean;
  flHeaderAzul?: boolean;
  /** A close icon that signs out. */
  flExibirBotaoSairApp?: boolean;
  /** The settings screen, opened from here, asks how many accounts the person has. */
  flConsultarUsuariosParaBotaoSair?: boolean;
}

/** The app bar. */
export function HeaderComponent({
  title,
  flExibirLogo = false,
  customHeaderRight,
  flExibirBotoes = true,
  flExibirBotaoSairApp = false,
  flConsultarUsuariosParaBotaoSair = true,
  ...inicio
}: HeaderComponentProps) {
  const {colors} = useTemaService();
  const {flMenuVisivel, onAbrirMenu, onFecharTelaPress, bottomSheetPoliticaPrivacidadeRef, ...menu} =
    useHeaderComponentState();
  const [color, backgroundColor] = inicio.flHeaderAzul
    ? [Colors.white, Colors.cello]
    : [colors.onSurface, colors.background];
  const Logo = Images.logoWhite;

  return (
    <View style={[styles.barra, {backgroundColor}]}>
      <InicioBarra {...inicio} color={color} />
      {title ? (
        <SharedTextoSpanComponent
          accessibilityRole="header"
          // The next question of a questionnaire comes without a new screen.
          accessibilityLiveRegion="polite"
          numberOfLines={1}
          style={[styles.titulo, {color}]}>
          {title}
        </SharedTextoSpanComponent>
      ) : null}
      <View style={styles.meio}>
        {flExibirLogo && (
          <Logo
            color={color}
            width={moderateScale(100)}
            style={inicio.flExibirVoltar && styles.logoComVoltar}
          />
        )}
      </View>
      {flExibirBotoes && customHeaderRight && <BotoesDaTela>{customHeaderRight}</BotoesDaTela>}
      {flExibirBotaoSairApp && (
        <BotaoBarra
          flAoTocar
          size={34}
          icon="close"
          label="Sair"
          color={color}
          disabled={menu.flSaindo}
          onPress={onFecharTelaPress}
        />
      )}
      {flExibirBotoes && !customHeaderRight && <BotoesPadrao color={color} onAbrirMenu={onAbrirMenu} />}
      {flMenuVisivel && (
        <MenuBarra {...menu} flConsultarUsuariosParaBotaoSair={flConsultarUsuariosParaBotaoSair} />
      )}
      <SharedBottomSheetComponent
        ref={bottomSheetPoliticaPrivacidadeRef}
        component={PrivacidadeComponent}
        maxHeight={0.9}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  barra: {flexDirection: 'row', alignItems: 'center', minHeight: moderateScale(52), paddingLeft: 10},
  titulo: {flexShrink: 1},
  meio: {flexGrow: 1, alignItems: 'center'},
  logoComVoltar: {marginRight: moderateScale(34)},
});
