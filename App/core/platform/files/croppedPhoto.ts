import {ImageManipulator, SaveFormat} from 'expo-image-manipulator';
import {
  type ImagePickerOptions,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
} from 'expo-image-picker';

import {permissions} from '../phone/permissions';
import {Permissions} from '../phone/permissionTypes';

export interface CroppedPhoto {
  uri: string;
  mimeType: string;
}

const WIDTH = 300;
const HEIGHT = 400;
const options: ImagePickerOptions = {mediaTypes: ['images'], allowsEditing: true, aspect: [WIDTH, HEIGHT]};

/** The phone's cropper keeps the proportion but not the size, and a browser has none: the middle counts there. */
async function cut({assets}: ImagePickerResult): Promise<CroppedPhoto | undefined> {
  if (!assets?.length) return undefined;
  const [{uri, width, height}] = assets;
  const scale = Math.min(width / WIDTH, height / HEIGHT);
  const kept = {width: Math.floor(WIDTH * scale), height: Math.floor(HEIGHT * scale)};
  const image = await ImageManipulator.manipulate(uri)
    .crop({
      ...kept,
      originX: Math.floor((width - kept.width) / 2),
      originY: Math.floor((height - kept.height) / 2),
    })
    .resize({width: WIDTH, height: HEIGHT})
    .renderAsync();
  const saved = await image.saveAsync({format: SaveFormat.JPEG, compress: 0.9});
  return {uri: saved.uri, mimeType: 'image/jpeg'};
}

/** A picture of 300 × 400 points, as the person frames it. Resolves with nothing when they think better of it. */
export const croppedPhoto = {
  /** Asks for no permission; rejects without one. */
  async fromCamera(): Promise<CroppedPhoto | undefined> {
    if (!(await permissions.check(Permissions.camera))) throw new Error('No permission for the camera');
    return cut(await launchCameraAsync(options));
  },
  fromGallery: async (): Promise<CroppedPhoto | undefined> => cut(await launchImageLibraryAsync(options)),
};
