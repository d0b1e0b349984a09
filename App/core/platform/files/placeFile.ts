const FORBIDDEN = /[/\\:*?"<>|\p{Cc}\p{Cs}]/gu;

/** A name that every phone takes, and that stays within its folder. */
export function cleanFileName(name: string): string {
  const clean = name.replace(FORBIDDEN, '_');
  return ['', '.', '..'].includes(clean) ? 'arquivo' : clean;
}

/** What is done with the files of a folder, by their whole paths. Nothing of it rejects. */
export interface Folder {
  path: string;
  exists(path: string): Promise<boolean>;
  /** Replaces what lies there. Tells whether it worked: folders and files of other apps stay. */
  move(from: string, to: string): Promise<boolean>;
  remove(path: string): Promise<void>;
}

/** Places of files that are being written right now. */
const taken = new Set<string>();

export interface PlaceOptions {
  /** One of the phone's public folders; by default that of downloads. */
  folder?: 'Download' | 'Documents';
  /** Older files of that name stay, and the new one gets a number. */
  keepOlder?: boolean;
}

/**
 * Gives a file its place in a folder, keeps the place while `write` runs, and resolves with its path. An older file of
 * that name goes once the new one is there; where it stays, the new one gets a number.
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
    // Half a file is no use to anybody.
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
    // The app was ended while a file came: nobody has looked at that one.
    if (!keepOlder && (await folder.exists(older))) await folder.move(older, path);
    if (!(await folder.exists(path))) return {path};
    if (!keepOlder && (await folder.move(path, older))) return {path, older};
    taken.delete(path);
  }
}
