/*
 * Answers the address of the MSDNAA manual with a titled page.
 */
import type {Answers} from '../call.ts';
import {page} from '../page.ts';

export default {'GET /msdnaa/manual': page('Manual Programa MSDNAA')} satisfies Answers;
