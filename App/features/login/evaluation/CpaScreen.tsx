/*
 * Shows a notice while the student is sent on to the evaluation. The work is done by
 * useCpaScreenState, which starts by itself and also leaves the screen, so there is nothing to
 * press here.
 */
import {StyleSheet, View} from 'react-native';

import type {ScreenProps} from '@/core/navigation/routeTypes';
import {SharedActivityIndicatorComponent} from '@/shared/lists/SharedActivityIndicatorComponent';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {useTemaService} from '@/theme/useTemaService';
import {useCpaScreenState} from './useCpaScreenState';

/** The institutional evaluation (CPA) is a page of the web portal. */
export default function CpaScreen({route}: ScreenProps<'CpaScreen'>) {
  // The code comes from the access rule in the route's parameters, so whoever navigates here has
  // to pass regraAcessoAtiva.
  const {flMostrarCPA} = useCpaScreenState(route.params.regraAcessoAtiva.regra.cdRegra);
  const {colors} = useTemaService();
  // The notice waits for flMostrarCPA, so a student outside the period isn't told of a page that
  // won't open.
  return (
    <View style={[styles.tela, {backgroundColor: colors.background}]}>
      {flMostrarCPA && (
        <>
          <SharedActivityIndicatorComponent />
          <SharedTextoBody1Component textAlign="center">
            Você será redirecionado para uma página externa
          </SharedTextoBody1Component>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  tela: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 20},
});
