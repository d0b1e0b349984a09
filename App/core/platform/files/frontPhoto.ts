import {ImageManipulator, SaveFormat} from 'expo-image-manipulator';
import {CameraType, type ImagePickerAsset, launchCameraAsync} from 'expo-image-picker';

import {lostPhoto} from './lostPhoto';

export interface FrontPhoto {
  uri: string;
  mimeType: string;
  base64: string;
}

const FRAME = {maxWidth: 300, maxHeight: 400};

/**
 * Reads the photo at a reduced size of at most 300 × 400 pixels. Some cameras take photos so large that the full size
 * wouldn't fit into a phone's memory.
 */
async function shrink(uri: string): Promise<FrontPhoto> {
  const small = await ImageManipulator.manipulate(uri, FRAME).renderAsync();
  const saved = await small.saveAsync({format: SaveFormat.JPEG, compress: 0.9, base64: true});
  return {uri: saved.uri, mimeType: 'image/jpeg', base64: saved.base64 ?? ''};
}

/**
 * Lets students take a photo of themselves with the front camera, at most 300 × 400 pixels. In the browser a file
 * chooser opens instead.
 */
export const frontPhoto = {
  /**
   * Opens the camera. The app must already have the permission for it. Resolves with undefined if the student
   * cancels.
   *
   * `owner` is a name for the purpose of the photo. If Android ends the app while the camera is open, `recover` finds
   * the photo by this name at the next start.
   */
  async take(owner: string): Promise<FrontPhoto | undefined> {
    await lostPhoto.expect(owner);
    try {
      const {assets} = await launchCameraAsync({mediaTypes: ['images'], cameraType: CameraType.front});
      const photo: ImagePickerAsset | undefined = assets?.[0];
      return photo && (await shrink(photo.uri));
    } finally {
      await lostPhoto.forget();
    }
  },
  /**
   * Finds a photo that was lost because Android ended the app while the camera was open. Call this at the next start.
   */
  async recover(owner: string): Promise<FrontPhoto | undefined> {
    const uri = await lostPhoto.find(owner);
    return uri ? shrink(uri) : undefined;
  },
};
