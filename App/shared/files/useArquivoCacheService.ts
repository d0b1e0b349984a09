/*
 * Returns the same `fileCache` on every render, which keeps memoised values stable.
 */
import {fileCache} from './ArquivoCacheOldService';

export const useArquivoCacheService = () => fileCache;
