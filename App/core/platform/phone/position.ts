import {Accuracy, getCurrentPositionAsync, requestForegroundPermissionsAsync} from 'expo-location';

import {atMost} from '../../basics/atMost';
import {answerOr} from '../../basics/quietly';

export interface Position {
  latitude: number;
  longitude: number;
}

/**
 * How long the app waits for the phone's position, in milliseconds. If the phone has already found its position
 * within this time before the request, the app uses that one.
 */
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
   * Finds the phone's position and asks for the permission if necessary. Resolves with undefined if the student
   * doesn't allow the precise position, if positioning is switched off, or if none is found within ten seconds.
   */
  current: (): Promise<Position | undefined> =>
    answerOr(undefined, async () => {
      const {android} = await requestForegroundPermissionsAsync();
      return android?.accuracy === 'fine' ? atMost(WAIT, find()) : undefined;
    }),
};
