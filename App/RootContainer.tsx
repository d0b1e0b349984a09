import {Suspense} from 'react';
import {View} from 'react-native';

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

/** The root view around the navigation: nothing is drawn under the phone's own bars. */
export function RootContainer() {
  const {top, bottom} = useSafeareaService();
  const {colors} = useTemaService();
  return (
    <View
      style={[
        {flex: 1, paddingTop: top, paddingBottom: bottom, backgroundColor: colors.primary},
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
  );
}
