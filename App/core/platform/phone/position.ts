import {Accuracy, getCurrentPositionAsync, requestForegroundPermissionsAsync} from 'expo-location';

import {atMost} from '../../basics/atMost';
import {answerOr} from '../../basics/quietly';

export interface Position {
  latitude: number;
  longitude: number;
}

/** A position that the phone has found within this time before the request is used, too. */
const WAIT = 10_000;

async function find(): Promise<Position> {
  const {coords} = await getCurrentPositionAsync({
    accuracy: Accuracy.Balanced,
    timeInterval: WAIT,
    mayShowUserSettingsDialog: false,
  });
  return {latitude: coords.latitude, longitude: coords.longitude};
}

export const position = {
  /** Gives undefined also if the student allows only the approximate position. */
  current: (): Promise<Position | undefined> =>
    answerOr(undefined, async () => {
      const {android} = await requestForegroundPermissionsAsync();
      return android?.accuracy === 'fine' ? atMost(WAIT, find()) : undefined;
    }),
};
