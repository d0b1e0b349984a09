const types = new Map(
  Object.entries({
    doc: 'application/msword',
    docx: 'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
    ppt: 'application/vnd.ms-powerpoint',
    pptx: 'application/vnd.openxmlformats-officedocument.presentationml.presentation',
    xls: 'application/vnd.ms-excel',
    xlsx: 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
    pdf: 'application/pdf',
    png: 'image/png',
    bmp: 'application/x-MS-bmp',
    gif: 'image/gif',
    jpg: 'image/jpeg',
    jpeg: 'image/jpeg',
    avi: 'video/x-msvideo',
    aac: 'audio/x-aac',
    mp3: 'audio/mpeg',
    mp4: 'video/mp4',
    apk: 'application/vnd.Android.package-archive',
    txt: 'text/plain',
    log: 'text/plain',
    h: 'text/plain',
    cpp: 'text/plain',
    js: 'text/plain',
    html: 'text/plain',
  }),
);

/** `extension` must be in lower case and without its dot. */
export const getMimeType = (extension: string): string => types.get(extension) ?? '*/*';

export const mimeTypeOf = (fileName: string): string =>
  getMimeType(fileName.slice(fileName.lastIndexOf('.') + 1).toLowerCase());
