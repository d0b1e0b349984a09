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

// A thin amber line at the top of the screen. It marks every build that isn't for production, so that testers can
// tell it from the published app.
const testBorder = EnvironmentConfig.flProducao ? null : {borderTopWidth: 2, borderTopColor: Colors.amber};

/**
 * The root view around all screens. Its padding keeps the screens clear of the phone's status and navigation bars. An
 * open keyboard doesn't make the app's window smaller, so this view makes room for the keyboard itself.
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
