/*
 * Loads the gallery screen's code only once Gallery is rendered.
 */
import {lazy} from 'react';

export const Gallery = lazy(() => import('./GalleryScreen'));
