import {DeviceEventEmitter, NativeModules} from 'react-native';

import {answerOr, quietly} from '../../basics/quietly';

interface DataMi {
  startSponsoredData(): unknown;
  stopSponsoredData(): unknown;
  registerSdStateChangeListner(): unknown;
}

// Undefined except in the university's own builds, because the library isn't part of this repository.
const dataMi = (): DataMi | undefined => NativeModules.DataMiModule ?? undefined;

export const sponsoredData = {
  /** If this is false, students pay for their mobile data, so no text may promise free data. */
  isAvailable: (): boolean => dataMi() !== undefined,
  start: (): Promise<unknown> => answerOr<unknown>(undefined, () => dataMi()?.startSponsoredData()),
  stop: (): Promise<unknown> => answerOr<unknown>(undefined, () => dataMi()?.stopSponsoredData()),
  onStateChange(listener: (event: unknown) => void): () => void {
    const subscription = DeviceEventEmitter.addListener('onSdStateChange', listener);
    quietly(() => dataMi()?.registerSdStateChangeListner());
    return () => subscription.remove();
  },
};
