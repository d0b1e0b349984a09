import {File} from 'expo-file-system';
import {printToFileAsync} from 'expo-print';

import {quietly} from '../../basics/quietly';
import {files} from './files';

/** The size of an A4 sheet in points. */
const PAPER = {width: 595, height: 842};

export const pdf = {
  /** Converts an HTML page into a PDF file. Scripts of the page don't run. Rejects if the file can't be written. */
  async write(path: string, html: string): Promise<void> {
    // Without `textZoom: 100` the text size set on the phone would also change the text on paper.
    const {uri, base64 = ''} = await printToFileAsync({...PAPER, html, base64: true, textZoom: 100});
    quietly(() => new File(uri).delete());
    await files.write(path, base64);
  },
};
