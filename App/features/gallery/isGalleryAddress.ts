/*
 * True only with the gallery enabled and the path exactly '/gallery'; without a location it is
 * false.
 */
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';

export const isGalleryAddress = () =>
  EnvironmentConfig.hasGallery && globalThis.location?.pathname === '/gallery';
