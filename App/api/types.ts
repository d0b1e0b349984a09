import type {CallConfig} from '@/core/http/types';

/** A code or identifier. Some back ends send it as a number, others send the same one as a text. */
export type Codigo = string | number;

/** A text that may be missing. */
export type Texto = string | null;

/** A date with time: ISO text, or milliseconds since 1970. */
export type DataHora = string | number;

/**
 * An upload. The form `fields` has a single part, "file", with the file. `config` can contain a function that is told
 * about the progress.
 */
export interface Upload {
  fields: FormData;
  config?: CallConfig;
}

/** A refusal by the server that comes with status 200, as if the request had succeeded. */
export interface Recusa {
  erro?: boolean;
  mensagem?: string;
}
