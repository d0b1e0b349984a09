import {DeviceEventEmitter, NativeModules} from 'react-native';

import {answerOr, quietly} from '../../basics/quietly';

interface DataMi {
  startSponsoredData(): unknown;
  stopSponsoredData(): unknown;
  registerSdStateChangeListner(): unknown;
}

// The native module with a mobile network operator's library for sponsored data. The library isn't part of this
// repository. Only the university's own builds contain it.
const dataMi = (): DataMi | undefined => NativeModules.DataMiModule ?? undefined;

/** Mobile data that the university pays for, so that studying costs the student nothing. */
export const sponsoredData = {
  /**
   * False in builds without the library. Students then pay for their mobile data, so no text may promise free data.
   */
  isAvailable: (): boolean => dataMi() !== undefined,
  start: (): Promise<unknown> => answerOr<unknown>(undefined, () => dataMi()?.startSponsoredData()),
  stop: (): Promise<unknown> => answerOr<unknown>(undefined, () => dataMi()?.stopSponsoredData()),
  onStateChange(listener: (event: unknown) => void): () => void {
    const subscription = DeviceEventEmitter.addListener('onSdStateChange', listener);
    quietly(() => dataMi()?.registerSdStateChangeListner());
    return () => subscription.remove();
  },
};
