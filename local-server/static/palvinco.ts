/*
 * Answers the address of the Palvinco rules with a titled page, although it ends in ".pdf".
 */
import type {Answers} from '../call.ts';
import {page} from '../page.ts';

export default {'GET /palvinco/regras.pdf': page('Regras do Palvinco')} satisfies Answers;
