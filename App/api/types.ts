import type {CallConfig} from '../core/http/types';

/** A code or identifier: some back ends send the same one as a number here and as text there. */
export type Codigo = string | number;

/** A text that may be missing. */
export type Texto = string | null;

/** A date with time: ISO text, or milliseconds since 1970. */
export type DataHora = string | number;

/** An upload: the form with the file in its one part "file", and the call's configuration, which carries the progress callback. */
export interface Upload {
  fields: FormData;
  config?: CallConfig;
}

/** A refusal that comes with status 200. */
export interface Recusa {
  erro?: boolean;
  mensagem?: string;
}
