import {File} from 'expo-file-system';
import {printToFileAsync} from 'expo-print';

import {quietly} from '../../basics/quietly';
import {files} from './files';

/** A4 in points. */
const PAPER = {width: 595, height: 842};

export const pdf = {
  /** Scripts of the page don't run. */
  async write(path: string, html: string): Promise<void> {
    // Otherwise the text size set on the phone would also change the text on paper.
    const {uri, base64 = ''} = await printToFileAsync({...PAPER, html, base64: true, textZoom: 100});
    quietly(() => new File(uri).delete());
    await files.write(path, base64);
  },
};
