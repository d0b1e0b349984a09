/**
 * Types the CommonJS variant, which returns the list directly, without a promise.
 */
export function importFolder<T>(name: string): {file: string; content: T}[];
