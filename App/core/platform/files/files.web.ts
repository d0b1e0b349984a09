import {dialog} from '../dialog';
import {mimeTypeOf} from './mimeType';
import {norvelPort, record} from '../norvelPort';
import {type Folder, placeFile} from './placeFile';

const downloadsFolder: Folder = {
  path: '/storage/emulated/0/Download',
  exists: async path => path in norvelPort.files,
  async move(from, to) {
    norvelPort.files[to] = norvelPort.files[from];
    delete norvelPort.files[from];
    return true;
  },
  async remove(path) {
    delete norvelPort.files[path];
  },
};

function openTab(address: string) {
  const tab = window.open(address, '_blank');
  // The file must not reach into this page.
  if (tab) tab.opener = null;
  return tab !== null;
}

export const files = {
  exists: downloadsFolder.exists,
  place: (name: string, write: (path: string) => Promise<void>): Promise<string> =>
    placeFile(downloadsFolder, name, write),
  async write(path: string, base64: string): Promise<void> {
    record('files', 'write', path);
    norvelPort.files[path] = Uint8Array.from(atob(base64), byte => byte.charCodeAt(0));
  },
  async open(path: string, {choose = false} = {}): Promise<void> {
    record('files', 'open', path, {choose});
    const bytes = norvelPort.files[path];
    if (!bytes || norvelPort.values.viewer === false) throw new Error('No app opens this file');
    const type = mimeTypeOf(path).replace('*/*', 'application/octet-stream');
    const address = URL.createObjectURL(new Blob([bytes], {type}));
    if (openTab(address)) return;
    // The browser lets a page open a tab only right after a tap.
    const name = path.slice(path.lastIndexOf('/') + 1);
    dialog.alert(name, undefined, [{text: 'Abrir', onPress: () => openTab(address)}]);
  },
};
