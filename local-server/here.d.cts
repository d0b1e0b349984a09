/**
 * Types the CommonJS export as a plain string, the folder's path.
 */
declare const folder: string;
export = folder;
