/// <reference types="expo/types" />
import {type ComponentType, lazy} from 'react';

type Page = {default: ComponentType};

const files = require.context('./pages', false, /\.tsx$/, 'lazy');

/**
 * './buttons.tsx' becomes 'buttons': the pattern cuts both path and extension. The page's code
 * loads when it is first rendered.
 */
export const galleryPages = files.keys().map((file: string) => ({
  name: file.replace(/^.*\/|\.tsx$/g, ''),
  Page: lazy(() => files<Promise<Page>>(file)),
}));
