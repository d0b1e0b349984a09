// The settings of a release, but with the addresses of the local server.
import {localSettings} from '../../../App/core/settings/localSettings';

const {norvelServer} = globalThis as unknown as {norvelServer: string};

export const buildSettings = {
  environment: 'production',
  hasGallery: false,
  settings: {...localSettings(norvelServer, 'production'), pushAppId: 'phone'},
};
