import {checkStoragePermissions, requestWritePermissionIfNotGranted} from '../../core/device/permissionUtil';
import {answerOr} from '../../core/platform/quietly';

const permitido = () => new Promise<boolean>(resolve => void checkStoragePermissions(resolve));

/** Tells whether the app may write to the Downloads folder; asks for that first, if need be. */
export async function permiteGravar({perguntar = true} = {}): Promise<boolean> {
  const jaPermitido = await permitido();
  if (jaPermitido || !perguntar) return jaPermitido;
  await answerOr(undefined, requestWritePermissionIfNotGranted);
  return permitido();
}
