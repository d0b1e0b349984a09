import {type DocumentPickerAsset, getDocumentAsync} from 'expo-document-picker';

import {answerOr} from '../../basics/quietly';
import {pickedFile} from './pickedFile';

export interface PickedDocument {
  uri: string;
  name: string;
  /** In bytes. */
  size?: number;
  mimeType?: string;
}

export const documentPicker = {
  async pick(types: readonly string[] = ['*/*']): Promise<PickedDocument[] | undefined> {
    const {canceled, assets} = await getDocumentAsync({type: [...types]});
    return canceled ? undefined : Promise.all((assets ?? []).map(readDocument));
  },
};

/** Some apps that offer files don't tell their size, which is then read from the file itself. */
const readDocument = async (document: DocumentPickerAsset): Promise<PickedDocument> => ({
  ...document,
  // Null wouldn't be replaced by default values, and a form with a null type can't be sent.
  mimeType: document.mimeType ?? undefined,
  size: document.size ?? (await answerOr(undefined, () => pickedFile.size(document.uri))),
});
