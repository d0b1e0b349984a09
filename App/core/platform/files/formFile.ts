export interface LocalFile {
  uri: string;
  name: string;
  type: string;
}

interface FormPart {
  headers: Record<string, string>;
}
const forms = FormData.prototype as unknown as {getParts(): FormPart[]};

// React Native encodes the name of an uploaded file, and the server would store "Trabalho%20final.pdf".
const {getParts} = forms;
forms.getParts = function () {
  return getParts.call(this).map(part => {
    const disposition = part.headers['content-disposition'].replace(/(?<=; filename=")[^"]*/, readable);
    return {...part, headers: {...part.headers, 'content-disposition': disposition}};
  });
};

/** Quotation marks and line breaks stay encoded, because they would end the name too early. */
const readable = (name: string) =>
  decodeURIComponent(name).replace(/["\r\n]/g, character => encodeURIComponent(character));

/** Android reads the file while sending it, so a large one needn't fit into memory. */
export async function formFile(file: LocalFile): Promise<Blob> {
  // React Native's `FormData` takes a record with the file's address, although the type says `Blob`.
  return file as unknown as Blob;
}
