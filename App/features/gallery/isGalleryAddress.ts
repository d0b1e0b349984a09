import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';

/** Tells whether the browser has opened the address of the gallery. Releases don't contain the gallery. */
export const isGalleryAddress = () =>
  EnvironmentConfig.hasGallery && globalThis.location?.pathname === '/gallery';
