import type {CallConfig} from '@/core/http/types';

/** Some back ends send the same code as a number, others as a text. */
export type Codigo = string | number;

export type Texto = string | null;

/** ISO text, or milliseconds since 1970. */
export type DataHora = string | number;

export interface Upload {
  /** Has a single part, "file". */
  fields: FormData;
  config?: CallConfig;
}

/** The server refuses with status 200 and these fields. */
export interface Recusa {
  erro?: boolean;
  mensagem?: string;
}
