/*
 * Plays the phone's public folders in a browser, as byte arrays in `norvelPort.files` with their
 * paths as keys. `place` lets `placeFile` choose a path and passes it to the caller's function,
 * which can fill it through `write`; `open` later shows the stored bytes in a tab. `write` and
 * `open` also log their calls for browser tests.
 */
import {dialog} from '../dialog';
import {fitsName, startOf} from './fileStart';
import {mimeTypeOf} from './mimeType';
import {norvelPort, record} from '../norvelPort';
import {type Folder, placeFile, type PlaceOptions} from './placeFile';
import {isPrintedPage} from './printedPage';
import {transferFailure} from './transferFailure';

/**
 * `files` is declared further down, which works because this function runs only when `place` is
 * called.
 */
const publicFolder = (name: string): Folder => ({
  path: `/storage/emulated/0/${name}`,
  exists: files.exists,
  async move(from, to) {
    norvelPort.files[to] = norvelPort.files[from];
    delete norvelPort.files[from];
    return true;
  },
  async remove(path) {
    delete norvelPort.files[path];
  },
});

function openTab(address: string) {
  const tab = window.open(address, '_blank');
  // Otherwise a script in the file could control this page.
  if (tab) tab.opener = null;
  return tab !== null;
}

export const files = {
  exists: async (path: string): Promise<boolean> => path in norvelPort.files,
  isSound: async (path: string): Promise<boolean> =>
    path in norvelPort.files && fitsName(path, startOf(norvelPort.files[path])),
  place: (name: string, write: (path: string) => Promise<void>, options?: PlaceOptions): Promise<string> =>
    placeFile(publicFolder(options?.folder ?? 'Download'), name, write, options),
  async write(path: string, base64: string): Promise<void> {
    record('files', 'write', path);
    // `atob` gives one character for each byte, so the character codes are the bytes: "JVBERg=="
    // becomes 37, 80, 68, 70, which is "%PDF".
    norvelPort.files[path] = Uint8Array.from(atob(base64), byte => byte.charCodeAt(0));
    // The bytes are already stored when this throws. Within `place`, `placeFile` then removes them
    // or moves the older file back over them.
    if (!(await files.isSound(path))) throw new Error(transferFailure.otherThing);
  },
  async open(path: string, {choose = false} = {}): Promise<void> {
    record('files', 'open', path, {choose});
    const bytes = norvelPort.files[path];
    if (!bytes || norvelPort.values.viewer === false) throw new Error('No app opens this file');
    const type = isPrintedPage(bytes)
      ? 'text/html'
      : mimeTypeOf(path).replace('*/*', 'application/octet-stream');
    const address = URL.createObjectURL(new Blob([bytes], {type}));
    if (openTab(address)) return;
    // Browsers let a page open a tab only right after a tap, so the student has to tap once more.
    const name = path.slice(path.lastIndexOf('/') + 1);
    dialog.alert(name, undefined, [{text: 'Abrir', onPress: () => openTab(address)}]);
  },
};
