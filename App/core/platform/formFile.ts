export interface LocalFile {
  uri: string;
  name: string;
  type: string;
}

/** A local file as a part of a multipart form. The phone sends it straight from its storage. */
export async function formFile(file: LocalFile): Promise<Blob> {
  // React Native's forms take this record where a browser's take the bytes.
  return file as unknown as Blob;
}
