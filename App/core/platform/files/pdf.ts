import {File} from 'expo-file-system';
import {printToFileAsync} from 'expo-print';

import {quietly} from '../quietly';
import {files} from './files';

/** A4, in points. */
const PAPER = {width: 595, height: 842};

export const pdf = {
  /** Draws an HTML page on paper and stores that. Its scripts don't run. Rejects when it can't be written. */
  async write(path: string, html: string): Promise<void> {
    // The size of texts on paper is no matter of the phone's settings.
    const {uri, base64 = ''} = await printToFileAsync({...PAPER, html, base64: true, textZoom: 100});
    quietly(() => new File(uri).delete());
    await files.write(path, base64);
  },
};
