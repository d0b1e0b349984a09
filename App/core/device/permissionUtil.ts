/*
 * Asks for Android permissions, with or without an explanation first, and checks those for camera
 * and storage. Both storage functions rely on `canWrite`, so they agree on which phones need the
 * permission.
 */
import {device} from '../platform/phone/device';
import {permissions} from '../platform/phone/permissions';
import {
  type Permission,
  type PermissionAnswer,
  type PermissionAnswers,
  Permissions,
  type Rationale,
} from '../platform/phone/permissionTypes';

const rationale = (message: string): Rationale => ({
  title: 'Norvel Permissões',
  message,
  buttonNegative: 'Cancel',
  buttonPositive: 'OK',
});
const SEVERAL = rationale('Olá, precisamos de algumas permissões em seu celular!');
const ONE = rationale('Olá, precisamos de uma permissão no seu celular!');

// From this Android version on apps may write to the shared folders without a permission.
const FREE_STORAGE_RELEASE = 13;

/**
 * The result is undefined or holds the answers by permission.
 */
export const requestAllPermissions = (): Promise<PermissionAnswers | undefined> =>
  permissions.request(
    [
      Permissions.storageWrite,
      Permissions.storageRead,
      Permissions.fineLocation,
      Permissions.coarseLocation,
      Permissions.camera,
    ],
    SEVERAL,
  );

export async function requestSinglePermission(
  permission: Permission,
  withRationale = true,
): Promise<PermissionAnswer | undefined> {
  const answers = await permissions.request([permission], withRationale ? ONE : undefined);
  // Without answers the result is undefined and not "denied", so compare with "granted" to know
  // that it was given.
  return answers?.[permission];
}

export const NO_CAMERA_PERMISSION =
  'Você não tem permissão de câmera. Por favor, vá nas configurações do seu dispositivo e forneça as permissões.';

export const checkCameraPermission = (): Promise<boolean> => permissions.check(Permissions.camera);

/**
 * Reads the leading number, so "8.1.0" counts as 8. A version that can't be read gives NaN, which
 * fails the comparison and leads to the permission check.
 */
const canWrite = async () =>
  Number.parseInt(device.facts().systemVersion, 10) >= FREE_STORAGE_RELEASE ||
  permissions.check(Permissions.storageWrite);

export async function checkStoragePermissions(callback: (granted: boolean) => void): Promise<void> {
  // Checks without asking, so it opens no dialog.
  callback(await canWrite());
}

export async function requestWritePermissionIfNotGranted(): Promise<void> {
  // The answer is dropped; callers that need it have to check again.
  if (!(await canWrite())) await requestSinglePermission(Permissions.storageWrite, false);
}
