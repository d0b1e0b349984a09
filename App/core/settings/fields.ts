/*
 * Merges the fragments into one table of settings and derives the type of the finished values from
 * it. `localSettings` fills the table in for a local server and `checkSettings` tests given values
 * against it, so a setting added to a fragment reaches both. Names must differ between fragments,
 * since a later one would silently replace an earlier one.
 */
import {type Field} from './field.ts';
import {backEnds} from './fragments/backEnds.ts';
import {contracts} from './fragments/contracts.ts';
import {documents} from './fragments/documents.ts';
import {enrolment} from './fragments/enrolment.ts';
import {finance} from './fragments/finance.ts';
import {frame} from './fragments/frame.ts';
import {freshman} from './fragments/freshman.ts';
import {internship} from './fragments/internship.ts';
import {labs} from './fragments/labs.ts';
import {libraries} from './fragments/libraries.ts';
import {login} from './fragments/login.ts';
import {office} from './fragments/office.ts';
import {programmes} from './fragments/programmes.ts';
import {push} from './fragments/push.ts';
import {records} from './fragments/records.ts';
import {recruitment} from './fragments/recruitment.ts';
import {subjects} from './fragments/subjects.ts';

export const fields = {
  ...backEnds,
  ...contracts,
  ...documents,
  ...enrolment,
  ...finance,
  ...frame,
  ...freshman,
  ...internship,
  ...labs,
  ...libraries,
  ...login,
  ...office,
  ...programmes,
  ...push,
  ...records,
  ...recruitment,
  ...subjects,
};

type Fields = typeof fields;

/**
 * A plain `Field` becomes `string`; one wrapped in `notInDevelopment` becomes `string |
 * undefined`, so its users must handle its absence.
 */
export type Settings = {
  readonly [Name in keyof Fields]: Fields[Name] extends Field<infer Value> ? Value : never;
};
