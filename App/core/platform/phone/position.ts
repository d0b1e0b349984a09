import {Accuracy, getCurrentPositionAsync, requestForegroundPermissionsAsync} from 'expo-location';

import {atMost} from '../../dates/atMost';
import {answerOr} from '../quietly';

export interface Position {
  latitude: number;
  longitude: number;
}

/** Milliseconds to wait for a position, and the age of one that still counts. */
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
  /**
   * Where the phone is, after the question for the permission if need be. Resolves with nothing when the person allows
   * no precise position, has it switched off, or none is found in time.
   */
  current: (): Promise<Position | undefined> =>
    answerOr(undefined, async () => {
      const {android} = await requestForegroundPermissionsAsync();
      return android?.accuracy === 'fine' ? atMost(WAIT, find()) : undefined;
    }),
};
