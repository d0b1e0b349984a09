/*
 * Draws one shortcut of the home screen: an icon with an optional badge for open charges, and a
 * title below. The parent supplies the measures, so all tiles share one size. A tap navigates only
 * if the target is among the routes of the navigator.
 */
import {memo} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import {navigate, navigationRef} from '@/core/navigation/navigate';
import type {MenuItem} from '@/navigation/menu/MenuItem';
import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {TouchableDebounce} from '@/shared/buttons/TouchableDebounce';
import {Colors} from '@/theme/Colors';
import {Fonts} from '@/theme/Fonts';
import {moderateScale} from '@/theme/moderateScale';
import {type MedidasAtalhos, tamanhoAtalho} from './medidas';

interface Props {
  menu: MenuItem;
  medidas: MedidasAtalhos;
  /**
   * Zero hides the badge and leaves the charges out of the label for screen readers.
   */
  nrCobrancas: number;
}

/** A shortcut that was stored by an older version of the app may lead to a screen that no longer exists. */
function abrir({action}: MenuItem) {
  // If the navigator has no state yet, the tap does nothing.
  if (navigationRef.getRootState()?.routeNames.includes(action)) navigate(action);
}

/**
 * `memo` compares the props by identity, so a new `menu` or `medidas` object renders the tile
 * again even with equal content.
 */
export const AtalhoComponent = memo(function Atalho({menu, medidas, nrCobrancas}: Props) {
  const {title, iconName = ''} = menu;
  const {icone, letra, isTablet} = medidas;
  return (
    <TouchableDebounce
      onPress={() => abrir(menu)}
      accessibilityLabel={nrCobrancas ? `${title}, cobranças em aberto: ${nrCobrancas}` : title}
      style={[styles.atalho, tamanhoAtalho(medidas), isTablet && styles.atalhoTablet]}>
      <View style={{width: icone, height: icone}}>
        <SharedIconComponent name={iconName} size={icone} color={Colors.white} />
        {nrCobrancas > 0 && (
          <Text allowFontScaling={false} style={styles.cobrancas}>
            {nrCobrancas}
          </Text>
        )}
      </View>
      <Text numberOfLines={2} maxFontSizeMultiplier={1.2} style={[styles.titulo, {fontSize: letra}]}>
        {title}
      </Text>
    </TouchableDebounce>
  );
});

/**
 * Serves as height, line height and minimum width, with half of it as the radius: one digit sits
 * in a circle, and a longer number widens it. The badge text ignores the system's font scale
 * because this height is fixed.
 */
const LADO_BADGE = moderateScale(16);

/**
 * On tablets, the border has the colour of the block around the tiles in `HomeScreen`, so it looks
 * like a gap between them.
 */
const styles = StyleSheet.create({
  atalho: {alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.cello5},
  atalhoTablet: {borderWidth: 5, borderColor: Colors.cello2},
  titulo: {
    width: '90%',
    marginTop: 5,
    color: Colors.white,
    fontFamily: Fonts.type.roboto,
    textAlign: 'center',
  },
  cobrancas: {
    position: 'absolute',
    top: -18,
    right: -14,
    minWidth: LADO_BADGE,
    height: LADO_BADGE,
    borderRadius: LADO_BADGE / 2,
    overflow: 'hidden',
    color: Colors.white,
    backgroundColor: Colors.persianRed,
    fontSize: moderateScale(8),
    lineHeight: LADO_BADGE,
    textAlign: 'center',
  },
});
