import {getDocumentAsync} from 'expo-document-picker';

export interface PickedDocument {
  uri: string;
  name: string;
  /** In bytes; not every app that offers files tells it. */
  size?: number;
  mimeType?: string;
}

/** The phone's own file chooser; the browser has one too. */
export const documentPicker = {
  /** Resolves with nothing when the person chooses none, with an empty list when the chooser gave no file. */
  async pick({images = false} = {}): Promise<PickedDocument[] | undefined> {
    const {canceled, assets} = await getDocumentAsync({type: images ? 'image/*' : '*/*'});
    return canceled ? undefined : (assets ?? []);
  },
};
