import {fileCache} from './ArquivoCacheOldService';

/** The cache of downloaded files for components and hooks. */
export const useArquivoCacheService = () => fileCache;
