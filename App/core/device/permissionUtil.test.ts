/*
 * Checks when the app may write to storage and when it has to ask. The second test answers the
 * explanation by hand, through the dialog queue, and then compares the request's answer with the
 * permission itself.
 */
import {dialogQueue} from '../platform/dialogQueue';
import {norvelPort} from '../platform/norvelPort';
import {
  checkCameraPermission,
  checkStoragePermissions,
  requestSinglePermission,
  requestWritePermissionIfNotGranted,
} from './permissionUtil';

const WRITE = 'android.permission.WRITE_EXTERNAL_STORAGE';
const requests = () => norvelPort.calls.filter(call => call.operation === 'request').length;

// Android 9 without the permission leads to one request, Android 12 with it to none. From 13 on a
// denied permission doesn't matter.
test.each([
  ['9', 'denied', false, 1],
  ['12', 'granted', true, 0],
  ['13', 'denied', true, 0],
  ['14', 'denied', true, 0],
] as const)('Android %s with storage %s: may write %s', async (systemVersion, answer, mayWrite, asked) => {
  norvelPort.values = {device: {systemVersion}, permissions: {[WRITE]: answer}};
  const callback = jest.fn();
  // Earlier cases may have made requests, so the difference counts.
  const before = requests();
  await checkStoragePermissions(callback);
  await requestWritePermissionIfNotGranted();
  expect(callback).toHaveBeenCalledWith(mayWrite);
  expect(requests() - before).toBe(asked);
});

test('the phone asks for the camera only after the explanation was accepted', async () => {
  norvelPort.values = {permissions: {'android.permission.CAMERA': 'ask'}};
  const tap = async (text: string) => {
    const open = dialogQueue.current();
    expect(open?.message).toBe('Olá, precisamos de uma permissão no seu celular!');
    open?.buttons.find(button => button.text === text)?.onPress?.();
    if (open) dialogQueue.remove(open);
  };

  // Not awaited yet, because the promise settles after the tap. `tap` reads the queue at once, so
  // the explanation must already be there when this call returns.
  const refused = requestSinglePermission('android.permission.CAMERA');
  await tap('Cancel');
  expect(await refused).toBe('denied');
  expect(await checkCameraPermission()).toBe(false);

  // The refusal before wasn't final: the explanation appears again.
  const accepted = requestSinglePermission('android.permission.CAMERA');
  await tap('OK');
  expect(await accepted).toBe('granted');
  expect(await checkCameraPermission()).toBe(true);
});
