import {type DocumentPickerAsset, getDocumentAsync} from 'expo-document-picker';

import {answerOr} from '../../basics/quietly';
import {pickedFile} from './pickedFile';

export interface PickedDocument {
  uri: string;
  name: string;
  /** In bytes. Absent if the size is unknown. */
  size?: number;
  mimeType?: string;
}

/** Lets the student choose files with the phone's or the browser's file chooser. */
export const documentPicker = {
  /**
   * Offers files of the given MIME types. Resolves with undefined if the student cancels, and with an empty list if
   * the chooser returned no file.
   */
  async pick(types: readonly string[] = ['*/*']): Promise<PickedDocument[] | undefined> {
    const {canceled, assets} = await getDocumentAsync({type: [...types]});
    return canceled ? undefined : Promise.all((assets ?? []).map(readDocument));
  },
};

/**
 * Some apps that offer files don't tell their size. It is then read from the file itself, so that a size limit can
 * still be checked.
 */
const readDocument = async (document: DocumentPickerAsset): Promise<PickedDocument> => ({
  ...document,
  // Android gives null for an unknown type. Undefined is needed, because default values replace only undefined, and a
  // form with a null type can't be sent.
  mimeType: document.mimeType ?? undefined,
  size: document.size ?? (await answerOr(undefined, () => pickedFile.size(document.uri))),
});
