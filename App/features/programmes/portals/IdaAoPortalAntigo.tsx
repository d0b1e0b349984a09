/*
 * Announces that an external page is about to open, waits two seconds, then opens the old job
 * portal and resets the app to HomeScreen. The wait belongs to the focus of the screen, so leaving
 * it in time prevents both.
 */
import {useFocusEffect} from '@react-navigation/native';
import {useCallback} from 'react';
import {StyleSheet} from 'react-native';

import {reset} from '@/core/navigation/navigate';
import {links} from '@/core/platform/phone/links';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {SharedActivityIndicatorComponent} from '@/shared/lists/SharedActivityIndicatorComponent';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';

// Leaves time to read the message and to go back.
const ESPERA_MS = 2000;

export function IdaAoPortalAntigo() {
  // useCallback keeps the function the same between renders; a new one each time would restart the
  // countdown.
  useFocusEffect(
    useCallback(() => {
      const espera = setTimeout(() => {
        void links.open(EnvironmentConfig.empregabilidadeBrotaURL);
        reset('HomeScreen');
      }, ESPERA_MS);
      // Runs when the screen loses the focus or is removed. Coming back starts the full wait
      // again.
      return () => clearTimeout(espera);
    }, []),
  );
  return (
    <ScreenFrame style={styles.aviso}>
      <SharedActivityIndicatorComponent />
      <SharedTextoSpanComponent textAlign="center">
        Você será redirecionado para uma página externa
      </SharedTextoSpanComponent>
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({aviso: {justifyContent: 'center', gap: 16}});
