/*
 * Reads the storage permission and, unless `mayAsk` is false, requests it when missing.
 */
import {answerOr} from '@/core/basics/quietly';
import {checkStoragePermissions, requestWritePermissionIfNotGranted} from '@/core/device/permissionUtil';

const hasPermission = () => new Promise<boolean>(resolve => void checkStoragePermissions(resolve));

export async function maySaveFiles({mayAsk: mayAsk = true} = {}): Promise<boolean> {
  const isAllowed = await hasPermission();
  if (isAllowed || !mayAsk) return isAllowed;
  // The result is dropped because the permission is read again below.
  await answerOr(undefined, requestWritePermissionIfNotGranted);
  return hasPermission();
}
