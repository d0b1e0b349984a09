/*
 * Root component of the app, which wraps RootContainer in the shared providers and runs push
 * start-up and the orientation call once, after the first mount.
 */
import {useEffect} from 'react';
import {enableScreens} from 'react-native-screens';

import {AppProviders} from './AppProviders';
import {OrientationUtil} from './core/device/OrientationUtil';
import {RootContainer} from './RootContainer';
import {startPush} from './startPush';

// Runs when the module loads, so native screens are already on before any navigator renders.
enableScreens();

export function App() {
  useEffect(() => {
    const stopPush = startPush();
    OrientationUtil.getInstance().lockPortraitIfIos();
    // React calls this as the effect's cleanup, so what startPush began is ended when App
    // unmounts.
    return stopPush;
  }, []);

  return (
    <AppProviders>
      <RootContainer />
    </AppProviders>
  );
}
