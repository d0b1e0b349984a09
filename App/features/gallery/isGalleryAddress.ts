import {EnvironmentConfig} from '../../core/settings/EnvironmentConfig';

/** The browser asks for the gallery of components, which a release doesn't have. */
export const isGalleryAddress = () =>
  EnvironmentConfig.flGaleria && globalThis.location?.pathname === '/gallery';
