import {md5 as digest} from '@noble/hashes/legacy.js';
import {bytesToHex, utf8ToBytes} from '@noble/hashes/utils.js';

/** In 32 lower-case hexadecimal digits. Good for keys that a partner expects, never for secrets. */
export const md5 = (text: string): string => bytesToHex(digest(utf8ToBytes(text)));
