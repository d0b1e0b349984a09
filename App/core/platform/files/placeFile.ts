const FORBIDDEN = /[/\\:*?"<>|\p{Cc}\p{Cs}]/gu;

/**
 * Replaces characters that a phone doesn't allow in file names, and those with which the name could lead into another
 * folder.
 */
export function cleanFileName(name: string): string {
  const clean = name.replace(FORBIDDEN, '_');
  return ['', '.', '..'].includes(clean) ? 'arquivo' : clean;
}

/** The operations on the files of one folder. They take full paths and never reject. */
export interface Folder {
  path: string;
  exists(path: string): Promise<boolean>;
  /**
   * Moves a file and overwrites what exists at the new path. Gives false if that isn't possible, because a folder or
   * another app's file is there.
   */
  move(from: string, to: string): Promise<boolean>;
  remove(path: string): Promise<void>;
}

/** The paths at which files are being written at the moment, so that two downloads never use the same path. */
const taken = new Set<string>();

export interface PlaceOptions {
  /** The public folder of the phone to write to, "Download" by default. */
  folder?: 'Download' | 'Documents';
  /** Keeps an older file of the same name and adds a number to the new one's name. */
  keepOlder?: boolean;
}

/**
 * Finds a free path for a new file, calls `write` with it and resolves with it. An older file of the same name is
 * renamed first, and deleted only after `write` has succeeded. If the older file must stay or can't be renamed, the
 * new file gets a number in its name.
 */
export async function placeFile(
  folder: Folder,
  name: string,
  write: (path: string) => Promise<void>,
  {keepOlder = false}: PlaceOptions = {},
): Promise<string> {
  const {path, older} = await takePlace(folder, `${folder.path}/${cleanFileName(name)}`, keepOlder);
  try {
    await write(path);
    if (older) await folder.remove(older);
    return path;
  } catch (error) {
    // After a failure the older file comes back. If there was none, the unfinished file is deleted.
    await (older ? folder.move(older, path) : folder.remove(path));
    throw error;
  } finally {
    taken.delete(path);
  }
}

const withMark = (path: string, mark: string | number) => path.replace(/(\.[^./]*)?$/, ` (${mark})$1`);

async function takePlace(
  folder: Folder,
  wanted: string,
  keepOlder: boolean,
): Promise<{path: string; older?: string}> {
  for (let number = 0; ; number++) {
    const path = number ? withMark(wanted, number) : wanted;
    if (taken.has(path)) continue;
    taken.add(path);
    const older = withMark(path, 'anterior');
    // If a renamed older file still exists, the app was ended during an earlier download. The file at the normal path
    // may then be incomplete, so the older one takes its place again.
    if (!keepOlder && (await folder.exists(older))) await folder.move(older, path);
    if (!(await folder.exists(path))) return {path};
    if (!keepOlder && (await folder.move(path, older))) return {path, older};
    taken.delete(path);
  }
}
