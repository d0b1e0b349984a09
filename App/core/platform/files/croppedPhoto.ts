import {ImageManipulator, type ImageRef, SaveFormat} from 'expo-image-manipulator';
import {
  type ImagePickerOptions,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
} from 'expo-image-picker';

import {lostPhoto} from './lostPhoto';
import {permissions} from '../phone/permissions';
import {Permissions} from '../phone/permissionTypes';

export interface CroppedPhoto {
  uri: string;
  mimeType: string;
}

interface Size {
  width: number;
  height: number;
}

const WIDTH = 300;
const HEIGHT = 400;
const options: ImagePickerOptions = {mediaTypes: ['images'], allowsEditing: true, aspect: [WIDTH, HEIGHT]};

const chosen = ({assets}: ImagePickerResult) => (assets?.length ? cut(assets[0].uri, assets[0]) : undefined);

/** Phones have already cropped the photo, except one found by `recover`. Browsers have no cropper. */
async function cut(source: string | ImageRef, {width, height}: Size): Promise<CroppedPhoto> {
  const scale = Math.min(width / WIDTH, height / HEIGHT);
  const kept = {width: Math.floor(WIDTH * scale), height: Math.floor(HEIGHT * scale)};
  const image = await ImageManipulator.manipulate(source)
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

export const croppedPhoto = {
  /** If Android ends the app while the camera is open, `recover` finds the photo of this `owner` later. */
  async fromCamera(owner: string): Promise<CroppedPhoto | undefined> {
    if (!(await permissions.check(Permissions.camera))) throw new Error('No permission for the camera');
    await lostPhoto.expect(owner);
    try {
      return await chosen(await launchCameraAsync(options));
    } finally {
      await lostPhoto.forget();
    }
  },
  fromGallery: async (): Promise<CroppedPhoto | undefined> => chosen(await launchImageLibraryAsync(options)),
  async recover(owner: string): Promise<CroppedPhoto | undefined> {
    const uri = await lostPhoto.find(owner);
    if (!uri) return undefined;
    // Made smaller while it is read, because the phone was short of memory when it ended the app.
    const bounds = {maxWidth: 4 * WIDTH, maxHeight: 4 * HEIGHT};
    const photo = await ImageManipulator.manipulate(uri, bounds).renderAsync();
    return cut(photo, photo);
  },
};
