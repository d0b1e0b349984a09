const FORBIDDEN = /[/\\:*?"<>|\p{Cc}\p{Cs}]/gu;

/** A name that every phone takes, and that stays within its folder. */
export function cleanFileName(name: string): string {
  const clean = name.replace(FORBIDDEN, '_');
  return ['', '.', '..'].includes(clean) ? 'arquivo' : clean;
}

/** Places of files that are being written right now. */
const taken = new Set<string>();

/**
 * Gives a file its place in a folder, keeps the place while `write` runs, and resolves with its path.
 * `makeFree` removes an older file; where it can't, the new one gets a number.
 */
export async function placeFile(
  folder: string,
  name: string,
  makeFree: (path: string) => Promise<boolean>,
  write: (path: string) => Promise<void>,
): Promise<string> {
  const path = await takePlace(`${folder}/${cleanFileName(name)}`, makeFree);
  try {
    await write(path);
    return path;
  } finally {
    taken.delete(path);
  }
}

async function takePlace(wanted: string, makeFree: (path: string) => Promise<boolean>) {
  for (let number = 0; ; number++) {
    const path = number ? wanted.replace(/(\.[^./]*)?$/, ` (${number})$1`) : wanted;
    if (taken.has(path)) continue;
    taken.add(path);
    if (await makeFree(path)) return path;
    taken.delete(path);
  }
}
