import {DeviceEventEmitter, NativeModules} from 'react-native';

import {answerOr, quietly} from '../quietly';

interface DataMi {
  startSponsoredData(): unknown;
  stopSponsoredData(): unknown;
  registerSdStateChangeListner(): unknown;
}

// The operator's library is part of the university's own builds only.
const dataMi = (): DataMi | undefined => NativeModules.DataMiModule ?? undefined;

/** Mobile data that the university pays for. */
export const sponsoredData = {
  /** Without the library students pay for their data, and nothing may tell them otherwise. */
  isAvailable: (): boolean => dataMi() !== undefined,
  start: (): Promise<unknown> => answerOr<unknown>(undefined, () => dataMi()?.startSponsoredData()),
  stop: (): Promise<unknown> => answerOr<unknown>(undefined, () => dataMi()?.stopSponsoredData()),
  onStateChange(listener: (event: unknown) => void): () => void {
    const subscription = DeviceEventEmitter.addListener('onSdStateChange', listener);
    quietly(() => dataMi()?.registerSdStateChangeListner());
    return () => subscription.remove();
  },
};
