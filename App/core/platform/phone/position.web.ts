/*
 * Finds the position through the browser, after a request to the played permissions. The
 * approximate permission alone isn't enough, just as on a phone.
 */
import {record} from '../norvelPort';
import {permissions} from './permissions';
import {Permissions} from './permissionTypes';
import type {Position} from './position';

/**
 * An error or a timeout gives undefined instead of a rejection. A position up to 10 seconds old is
 * accepted.
 */
const find = () =>
  new Promise<Position | undefined>(resolve =>
    navigator.geolocation.getCurrentPosition(
      ({coords}) => resolve({latitude: coords.latitude, longitude: coords.longitude}),
      () => resolve(undefined),
      {timeout: 10_000, maximumAge: 10_000},
    ),
  );

export const position = {
  async current(): Promise<Position | undefined> {
    record('position', 'current');
    const {fineLocation, coarseLocation} = Permissions;
    const answers = await permissions.request([fineLocation, coarseLocation]);
    return answers?.[fineLocation] === 'granted' ? find() : undefined;
  },
};
