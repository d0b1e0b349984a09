/**
 * Tells whether one of the words is a name that every JavaScript object has, such as "constructor". The renderer
 * looks up class names and sizes in plain objects. For such a name it would find a function instead of a style, and
 * crash the app.
 */
export const hasInheritedName = (words: string): boolean => words.split(/\s+/).some(word => word in {});
