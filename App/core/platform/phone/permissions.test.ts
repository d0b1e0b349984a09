/*
 * Plays several phones, one after the other, to the real `permissions` and counts how often the
 * explanation appears. The steps build on each other: refusals for good are stored and carried
 * into the next step, so their order matters.
 */
import {PermissionsAndroid, Platform} from 'react-native';

import {dialog} from '../dialog';
import type {permissions as Permissions} from './permissions';
import type {Permission, PermissionAnswers} from './permissionTypes';

const {permissions} = jest.requireActual<{permissions: typeof Permissions}>('./permissions');
const CAMERA = 'android.permission.CAMERA';
const WRITE = 'android.permission.WRITE_EXTERNAL_STORAGE';
const LOCATION = 'android.permission.ACCESS_FINE_LOCATION';
const rationale = {title: 'Por quê', message: 'Porque sim.', buttonNegative: 'Não', buttonPositive: 'Sim'};

let explained = 0;
/**
 * Sets up a phone with its Android version, the permissions it has already granted and the answers
 * it will give to a request. The count of explanations starts anew each time.
 */
function phone(version: number, granted: Permission[], answers: PermissionAnswers) {
  explained = 0;
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version);
  jest.spyOn(PermissionsAndroid, 'check').mockImplementation(async name => granted.includes(name));
  jest.spyOn(PermissionsAndroid, 'requestMultiple').mockResolvedValue(answers as never);
  jest.spyOn(dialog, 'alert').mockImplementation((_title, _message, buttons) => {
    explained += 1;
    // The second button is the positive one, so the student always agrees to be asked.
    buttons?.[1].onPress?.();
  });
}
afterEach(() => jest.restoreAllMocks());

test('the app explains itself only when the phone is going to ask', async () => {
  phone(29, [CAMERA, WRITE], {});
  expect(await permissions.request([CAMERA, WRITE], rationale)).toEqual({
    [CAMERA]: 'granted',
    [WRITE]: 'granted',
  });
  expect(explained).toBe(0);

  // Android 13 refuses the storage by itself.
  phone(33, [CAMERA], {[WRITE]: 'never_ask_again'});
  // The explanation is skipped because the storage is the only permission missing, yet the request
  // still goes out and brings Android's answer.
  expect(await permissions.request([CAMERA, WRITE], rationale)).toEqual({
    [CAMERA]: 'granted',
    [WRITE]: 'never_ask_again',
  });
  expect(explained).toBe(0);

  // Nothing is stored about the camera yet, so the explanation appears once. The answer then puts
  // the camera among the permissions refused for good.
  phone(33, [], {[CAMERA]: 'never_ask_again'});
  await permissions.request([CAMERA], rationale);
  expect(explained).toBe(1);

  // The camera was refused for good the last time, whatever else was asked for since.
  phone(33, [], {[LOCATION]: 'denied'});
  // This request must leave the stored refusal of the camera in place, since it asks only for the
  // location.
  await permissions.request([LOCATION], rationale);
  expect(explained).toBe(1);
  phone(33, [], {[CAMERA]: 'never_ask_again'});
  await permissions.request([CAMERA], rationale);
  // The stored refusal now tells that Android won't ask, so the explanation stays away.
  expect(explained).toBe(0);
});
