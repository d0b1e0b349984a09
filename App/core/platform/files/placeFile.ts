const FORBIDDEN = /[/\\:*?"<>|\p{Cc}\p{Cs}]/gu;

/** Phones don't allow some of these characters, and others would lead into another folder. */
export function cleanFileName(name: string): string {
  const clean = name.replace(FORBIDDEN, '_');
  return ['', '.', '..'].includes(clean) ? 'arquivo' : clean;
}

/** The operations never reject. */
export interface Folder {
  path: string;
  exists(path: string): Promise<boolean>;
  /** Overwrites a file at `to`. Gives false if `from` is a folder or another app's file. */
  move(from: string, to: string): Promise<boolean>;
  remove(path: string): Promise<void>;
}

/** Two downloads must not write to the same path. */
const taken = new Set<string>();

export interface PlaceOptions {
  folder?: 'Download' | 'Documents';
  /** The new file then gets a number in its name. */
  keepOlder?: boolean;
}

/** Deletes an older file of the same name only after `write` has succeeded. */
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
    // `older` still exists if the app was ended during a download. The file at `path` may then be incomplete.
    if (!keepOlder && (await folder.exists(older))) await folder.move(older, path);
    if (!(await folder.exists(path))) return {path};
    if (!keepOlder && (await folder.move(path, older))) return {path, older};
    taken.delete(path);
  }
}
