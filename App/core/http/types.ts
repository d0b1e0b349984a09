import type {SessionSnapshot} from '../session/session';
import type {Address} from './path';

export type HttpMethod = 'GET' | 'POST' | 'PUT' | 'DELETE' | 'HEAD';

/** An answer with a status from 200 to 299 has arrived. */
export interface SuccessfulResponse<T = unknown> {
  ok: true;
  status: number;
  /** The body, parsed when it is JSON; absent when it is empty. */
  data?: T;
  problem: null;
  originalError?: undefined;
  /** The answer's headers, their names in lower case. */
  headers?: Record<string, string>;
}

export interface FailedResponse {
  ok: false;
  /** Absent when no answer arrived. */
  status?: number;
  /** Whatever stood in the body, parsed when it is JSON. */
  data?: unknown;
  /** A code such as "TIMEOUT_ERROR" or "NETWORK_ERROR". */
  problem: string;
  originalError?: Error;
  headers?: Record<string, string>;
}

/** What every call resolves with; it never throws for an HTTP status, a network failure or a time-out. */
export type ApiResponse<T = unknown> = SuccessfulResponse<T> | FailedResponse;

export interface UploadProgress {
  loaded: number;
  total?: number;
}

export interface CallConfig {
  headers?: Record<string, string>;
  /**
   * Milliseconds until the call gives up, 100000 by default. Where a file goes up or comes down it limits
   * connecting and silence on the line, never the whole transfer.
   */
  timeout?: number;
  /** In place of `timeout`: gives up after so many milliseconds in which nothing arrives, however long it all takes. */
  silence?: number;
  /** A file travels inside the JSON, up or down. Forms and raw bytes count as files by themselves. */
  comArquivo?: boolean;
  /** Whose request it is, for one that has waited before it goes out; by default the session at the call. */
  sentBy?: SessionSnapshot;
  /** For an answer that somebody may not need after all: unless this gives true, a 401 renews and ends nothing. */
  needed?: Promise<boolean>;
  onUploadProgress?: (progress: UploadProgress) => void;
  /**
   * By default JSON is parsed and any other text left as it is, but a page is a failed answer: firewalls and servers
   * in maintenance send one in the place of anything. "page": the endpoint itself answers with one. "arraybuffer":
   * `data` has the body's bytes.
   */
  responseType?: 'page' | 'arraybuffer';
}

/** One HTTP request. */
export interface HttpRequest extends CallConfig {
  method: HttpMethod;
  address: Address;
  /** Put before an address that is not absolute. */
  baseURL?: string;
  params?: object;
  /** A record goes out as JSON, a `FormData` as a multipart form, a text as it is. */
  body?: unknown;
  /** Ends the request before its time. */
  signal?: AbortSignal;
  /** Phones send their cookies to every server, unless told not to. */
  semCookies?: boolean;
}

/** The operations of a back end's client. `bodies.ts` tells what a body has to be. */
export interface ApiClient {
  get(address: Address, params?: object, config?: CallConfig): Promise<ApiResponse>;
  post(address: Address, body?: unknown, config?: CallConfig): Promise<ApiResponse>;
  put(address: Address, body?: unknown, config?: CallConfig): Promise<ApiResponse>;
  delete(address: Address, params?: object, config?: CallConfig): Promise<ApiResponse>;
  /** Asks for a file; the gateway answers with its download address as text. */
  getFile(address: Address): Promise<ApiResponse<string>>;
}
