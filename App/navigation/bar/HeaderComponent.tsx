/*
 * Lays out the whole app bar: `BarStart` at the left, then title and logo, then the buttons at the
 * right end. `useHeaderComponentState` holds what the parts share, namely whether the menu is
 * open, the sign-out and the ref of the privacy sheet. The dots button opens the menu through
 * `onAbrirMenu`, and an entry of that menu opens the sheet, which is mounted here so that it
 * outlives the closed menu.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {SharedBottomSheetComponent} from '@/shared/sheets/SharedBottomSheetComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Colors} from '@/theme/Colors';
import {Images} from '@/theme/Images';
import {moderateScale} from '@/theme/moderateScale';
import {useTemaService} from '@/theme/useTemaService';
import {BarButton} from './BarButton';
import {BarMenu} from './BarMenu';
import {BarStart} from './BarStart';
import {PrivacidadeComponent} from './PrivacidadeComponent';
import {ScreenButtons} from './ScreenButtons';
import {StandardButtons} from './StandardButtons';
import {useHeaderComponentState} from './useHeaderComponentState';

export interface HeaderComponentProps {
  flExibirVoltar?: boolean;
  /**
   * Without it the back button calls `goBack`.
   */
  onVoltar?: () => void;
  /** Has no effect beside `flExibirVoltar`. */
  flExibirAvatar?: boolean;
  /**
   * An empty title counts as none, so no empty header is announced.
   */
  title?: string;
  flExibirLogo?: boolean;
  /** Replaces the standard buttons. */
  customHeaderRight?: ReactNode;
  /**
   * Rules both the standard buttons and `customHeaderRight`, but not the exit button.
   */
  flExibirBotoes?: boolean;
  flHeaderAzul?: boolean;
  /**
   * Independent of `flExibirBotoes`, so a bar can show the exit button alone.
   */
  flExibirBotaoSairApp?: boolean;
  /** Makes the settings screen, if it is opened from here, ask whether the student has several accounts. */
  flConsultarUsuariosParaBotaoSair?: boolean;
}

export function HeaderComponent({
  title,
  flExibirLogo = false,
  customHeaderRight,
  flExibirBotoes = true,
  flExibirBotaoSairApp = false,
  flConsultarUsuariosParaBotaoSair = true,
  ...start
}: HeaderComponentProps) {
  const {colors} = useTemaService();
  // `menu` collects the remaining fields for `BarMenu`. `isSigningOut` is also read from it below,
  // to disable the exit button during a sign-out.
  const {flMenuVisivel, onAbrirMenu, onCloseScreenPress, bottomSheetPoliticaPrivacidadeRef, ...menu} =
    useHeaderComponentState();
  // The blue bar has fixed colours, while the other one follows the theme.
  const [color, backgroundColor] = start.flHeaderAzul
    ? [Colors.white, Colors.cello]
    : [colors.onSurface, colors.background];
  // The capital letter matters: JSX would take a lower-case name for a built-in element.
  const Logo = Images.logoWhite;

  return (
    <View style={[styles.bar, {backgroundColor}]}>
      <BarStart {...start} color={color} />
      {title ? (
        <SharedTextoSpanComponent
          accessibilityRole="header"
          // Screen readers then read a changed title aloud, for instance from question to question.
          accessibilityLiveRegion="polite"
          numberOfLines={1}
          style={[styles.title, {color}]}>
          {title}
        </SharedTextoSpanComponent>
      ) : null}
      <View style={styles.middle}>
        {flExibirLogo && (
          <Logo
            color={color}
            width={moderateScale(100)}
            style={start.flExibirVoltar && styles.logoBesideBack}
          />
        )}
      </View>
      {flExibirBotoes && customHeaderRight && <ScreenButtons>{customHeaderRight}</ScreenButtons>}
      {flExibirBotaoSairApp && (
        <BarButton
          actsOnTouch
          size={34}
          icon="close"
          label="Sair"
          color={color}
          disabled={menu.isSigningOut}
          onPress={onCloseScreenPress}
        />
      )}
      {flExibirBotoes && !customHeaderRight && <StandardButtons color={color} onAbrirMenu={onAbrirMenu} />}
      {flMenuVisivel && (
        <BarMenu {...menu} flConsultarUsuariosParaBotaoSair={flConsultarUsuariosParaBotaoSair} />
      )}
      <SharedBottomSheetComponent
        ref={bottomSheetPoliticaPrivacidadeRef}
        component={PrivacidadeComponent}
        maxHeight={0.9}
      />
    </View>
  );
}

/**
 * `middle` is drawn even without a logo, because its growth pushes the buttons to the right end.
 * `title` may shrink, so that a long title is cut off on its single line and leaves room for them.
 */
const styles = StyleSheet.create({
  bar: {flexDirection: 'row', alignItems: 'center', minHeight: moderateScale(52), paddingLeft: 10},
  title: {flexShrink: 1},
  middle: {flexGrow: 1, alignItems: 'center'},
  logoBesideBack: {marginRight: moderateScale(34)},
});
