import {Suspense} from 'react';
import {KeyboardAvoidingView, StyleSheet, View} from 'react-native';

import {useSafeareaService} from './core/device/useSafeareaService';
import {DialogHost} from './core/platform/DialogHost';
import {EnvironmentConfig} from './core/settings/EnvironmentConfig';
import {Gallery} from './features/gallery/Gallery';
import {isGalleryAddress} from './features/gallery/isGalleryAddress';
import {AgendamentoAvaliacaoDigitalProvider} from './features/scheduling/AgendamentoAvaliacaoDigitalProvider';
import {ReduxNavigation} from './ReduxNavigation';
import {Colors} from './theme/Colors';
import {useTemaService} from './theme/useTemaService';

// Tells a student's app from one that talks to test systems.
const testBorder = EnvironmentConfig.flProducao ? null : {borderTopWidth: 2, borderTopColor: Colors.amber};

/**
 * The root view around the navigation: nothing is drawn under the phone's own bars, nor under the keyboard. The window
 * keeps its height when that one opens.
 */
export function RootContainer() {
  const {top, right, bottom, left} = useSafeareaService();
  const {colors} = useTemaService();
  return (
    <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={-bottom} style={styles.fill}>
      <View
        style={[
          styles.fill,
          {paddingTop: top, paddingRight: right, paddingBottom: bottom, paddingLeft: left},
          {backgroundColor: colors.primary},
          testBorder,
        ]}>
        <AgendamentoAvaliacaoDigitalProvider>
          {isGalleryAddress() ? (
            <Suspense>
              <Gallery />
            </Suspense>
          ) : (
            <ReduxNavigation />
          )}
        </AgendamentoAvaliacaoDigitalProvider>
        <DialogHost />
      </View>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({fill: {flex: 1}});
