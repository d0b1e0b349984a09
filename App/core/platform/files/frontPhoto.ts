import {ImageManipulator, SaveFormat} from 'expo-image-manipulator';
import {CameraType, type ImagePickerAsset, launchCameraAsync} from 'expo-image-picker';

import {lostPhoto} from './lostPhoto';

export interface FrontPhoto {
  uri: string;
  mimeType: string;
  base64: string;
}

const FRAME = {maxWidth: 300, maxHeight: 400};

/** Some cameras take photos so large that they wouldn't fit into a phone's memory. */
async function shrink(uri: string): Promise<FrontPhoto> {
  const small = await ImageManipulator.manipulate(uri, FRAME).renderAsync();
  const saved = await small.saveAsync({format: SaveFormat.JPEG, compress: 0.9, base64: true});
  return {uri: saved.uri, mimeType: 'image/jpeg', base64: saved.base64 ?? ''};
}

export const frontPhoto = {
  /** Needs the permission for the camera. `recover` finds the photo if Android ends the app meanwhile. */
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
  async recover(owner: string): Promise<FrontPhoto | undefined> {
    const uri = await lostPhoto.find(owner);
    return uri ? shrink(uri) : undefined;
  },
};
