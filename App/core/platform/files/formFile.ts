export interface LocalFile {
  uri: string;
  name: string;
  type: string;
}

interface FormPart {
  headers: Record<string, string>;
}
const forms = FormData.prototype as unknown as {getParts(): FormPart[]};

// React Native writes a file's name as in an address; the server would keep "Trabalho%20final.pdf".
const {getParts} = forms;
forms.getParts = function () {
  return getParts.call(this).map(part => {
    const disposition = part.headers['content-disposition'].replace(/(?<=; filename=")[^"]*/, readable);
    return {...part, headers: {...part.headers, 'content-disposition': disposition}};
  });
};

/** As browsers write it: only what would end the name is encoded. */
const readable = (name: string) =>
  decodeURIComponent(name).replace(/["\r\n]/g, character => encodeURIComponent(character));

/** A local file as a part of a multipart form. The phone sends it straight from its storage. */
export async function formFile(file: LocalFile): Promise<Blob> {
  // React Native's forms take this record where a browser's take the bytes.
  return file as unknown as Blob;
}
