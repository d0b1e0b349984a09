/**
 * Whether a word is a name like "constructor", which every object has. The renderer looks classes and sizes up in plain
 * objects: it would take what it finds under such a name for a style, and the app would crash.
 */
export const hasInheritedName = (words: string): boolean => words.split(/\s+/).some(word => word in {});
