/// <reference types="expo/types" />
import {type ComponentType, lazy} from 'react';

type Page = {default: ComponentType};

// Each file in `pages/` is a page of its own and loads when it is opened.
const files = require.context('./pages', false, /\.tsx$/, 'lazy');

export const galleryPages = files.keys().map((file: string) => ({
  name: file.replace(/^.*\/|\.tsx$/g, ''),
  Page: lazy(() => files<Promise<Page>>(file)),
}));
