export interface LocalFile {
  uri: string;
  name: string;
  type: string;
}

interface FormPart {
  headers: Record<string, string>;
}
const forms = FormData.prototype as unknown as {getParts(): FormPart[]};

// React Native encodes the name of an uploaded file like a part of a URL, and the server would store
// "Trabalho%20final.pdf". This replaces the encoded name in each form with the readable one.
const {getParts} = forms;
forms.getParts = function () {
  return getParts.call(this).map(part => {
    const disposition = part.headers['content-disposition'].replace(/(?<=; filename=")[^"]*/, readable);
    return {...part, headers: {...part.headers, 'content-disposition': disposition}};
  });
};

/**
 * Turns an encoded file name back into a readable one. Only quotation marks and line breaks stay encoded, as in
 * browsers, because they would end the name too early.
 */
const readable = (name: string) =>
  decodeURIComponent(name).replace(/["\r\n]/g, character => encodeURIComponent(character));

/**
 * Makes a local file part of a form to be uploaded. Android reads it from its storage while sending, so a large file
 * needn't fit into memory.
 */
export async function formFile(file: LocalFile): Promise<Blob> {
  // React Native's `FormData` takes a record with the file's address here, although the type says `Blob`.
  return file as unknown as Blob;
}
