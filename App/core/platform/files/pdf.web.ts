/*
 * Stores the HTML itself under the PDF's path, with a start by which `files.open` recognises it.
 */
import {norvelPort, record} from '../norvelPort';
import {printedPage} from './printedPage';

export const pdf = {
  async write(path: string, html: string): Promise<void> {
    record('pdf', 'write', path);
    norvelPort.files[path] = printedPage(html);
  },
};
