import {md5 as digest} from '@noble/hashes/legacy.js';
import {bytesToHex, utf8ToBytes} from '@noble/hashes/utils.js';

/**
 * The MD5 digest of a text, as 32 hexadecimal digits. It can replace a long text as the name of a stored value. MD5
 * is too weak to protect a secret.
 */
export const md5 = (text: string): string => bytesToHex(digest(utf8ToBytes(text)));
