/*
 * Lays out the whole app inside the safe area and above the keyboard. The inner View turns the
 * insets into padding and paints the theme's primary colour behind them. Inside it comes either
 * the gallery or the normal navigation, both within the scheduling provider. DialogHost follows as
 * a sibling, so that dialogs are painted over whichever is shown.
 */
import {Suspense} from 'react';
import {KeyboardAvoidingView, StyleSheet, View} from 'react-native';

import {useSafeareaService} from './core/device/useSafeareaService';
import {DialogHost} from './core/dialogs/DialogHost';
import {EnvironmentConfig} from './core/settings/EnvironmentConfig';
import {Gallery} from './features/gallery/Gallery';
import {isGalleryAddress} from './features/gallery/isGalleryAddress';
import {AgendamentoAvaliacaoDigitalProvider} from './features/scheduling/AgendamentoAvaliacaoDigitalProvider';
import {ReduxNavigation} from './ReduxNavigation';
import {Colors} from './theme/Colors';
import {useTemaService} from './theme/useTemaService';

// So that testers can tell a test build from the published app.
const testBorder = EnvironmentConfig.flProducao ? null : {borderTopWidth: 2, borderTopColor: Colors.amber};

/** Makes room for the keyboard itself, because an open keyboard doesn't make the app's window smaller. */
export function RootContainer() {
  const {top, right, bottom, left} = useSafeareaService();
  const {colors} = useTemaService();
  // The offset is negative because the inner View already keeps the bottom inset free. With a
  // keyboard of 300 and an inset of 34, the outer view adds 266, and together they make 300.
  // Without the offset a strip of 34 would stay empty above the keyboard.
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
