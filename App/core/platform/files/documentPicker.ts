import {type DocumentPickerAsset, getDocumentAsync} from 'expo-document-picker';

import {answerOr} from '../quietly';
import {pickedFile} from './pickedFile';

export interface PickedDocument {
  uri: string;
  name: string;
  /** In bytes; absent when nobody can tell. */
  size?: number;
  mimeType?: string;
}

/** The phone's own file chooser; the browser has one too. */
export const documentPicker = {
  /**
   * Offers the files of these MIME types. Resolves with nothing when the person chooses none, with an empty list when
   * the chooser gave no file.
   */
  async pick(types: readonly string[] = ['*/*']): Promise<PickedDocument[] | undefined> {
    const {canceled, assets} = await getDocumentAsync({type: [...types]});
    return canceled ? undefined : Promise.all((assets ?? []).map(lerDocumento));
  },
};

/** Not every app that offers files tells their type and size; a limit must hold all the same. */
const lerDocumento = async (document: DocumentPickerAsset): Promise<PickedDocument> => ({
  ...document,
  // The phone says null, which no default value would replace: a form doesn't go out with it.
  mimeType: document.mimeType ?? undefined,
  size: document.size ?? (await answerOr(undefined, () => pickedFile.size(document.uri))),
});
