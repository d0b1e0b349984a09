import {md5 as digest} from '@noble/hashes/legacy.js';
import {bytesToHex, utf8ToBytes} from '@noble/hashes/utils.js';

/** The MD5 digest in 32 hexadecimal digits. Use it only to make keys, never to protect secrets. */
export const md5 = (text: string): string => bytesToHex(digest(utf8ToBytes(text)));
