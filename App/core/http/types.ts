import type {SessionSnapshot} from '../session/session';
import type {Address} from './path';

export type HttpMethod = 'GET' | 'POST' | 'PUT' | 'DELETE' | 'HEAD';

/** An answer with a status from 200 to 299. */
export interface SuccessfulResponse<T = unknown> {
  ok: true;
  status: number;
  /** The body, parsed if it is JSON. Undefined if it is empty. */
  data?: T;
  problem: null;
  originalError?: undefined;
  /** The answer's headers, with their names in lower case. */
  headers?: Record<string, string>;
}

export interface FailedResponse {
  ok: false;
  /** Undefined if no answer arrived. */
  status?: number;
  /** The body, parsed if it is JSON. */
  data?: unknown;
  /** A code such as "TIMEOUT_ERROR" or "NETWORK_ERROR". */
  problem: string;
  originalError?: Error;
  headers?: Record<string, string>;
}

/**
 * The result of every call of a client. Calls don't throw: neither for an HTTP status nor for a network failure or a
 * timeout.
 */
export type ApiResponse<T = unknown> = SuccessfulResponse<T> | FailedResponse;

export interface UploadProgress {
  loaded: number;
  total?: number;
}

export interface CallConfig {
  headers?: Record<string, string>;
  /**
   * The timeout in milliseconds, 100,000 by default. For a request that uploads or downloads a file it limits only
   * the time in which no data arrives, because a large file may take longer as a whole.
   */
  timeout?: number;
  /**
   * The longest time without any data, in milliseconds, however long the whole request takes. If it is set, `timeout`
   * isn't used.
   */
  silence?: number;
  /**
   * Set this if the JSON of the request or the answer contains a file, so that a slow upload or download isn't given
   * up: see `timeout`. Forms and binary answers always count as files.
   */
  holdsFile?: boolean;
  /**
   * The session in whose name the request is sent, for requests that are delayed before they are sent. By default the
   * session at the moment of the call.
   */
  sentBy?: SessionSnapshot;
  /**
   * For a request that may turn out to be superfluous. If this gives false, a 401 neither renews the token nor signs
   * the student out.
   */
  needed?: Promise<boolean>;
  onUploadProgress?: (progress: UploadProgress) => void;
  /**
   * What kind of body is expected. By default JSON is parsed and other texts stay as they are, but a web page counts
   * as a failure, because firewalls and servers in maintenance send one instead of the real answer. "page": the
   * endpoint really answers with a web page. "arraybuffer": `data` gets the bytes of the body.
   */
  responseType?: 'page' | 'arraybuffer';
}

export interface HttpRequest extends CallConfig {
  method: HttpMethod;
  address: Address;
  /** The first part of the address. Not used if `address` is complete by itself. */
  baseURL?: string;
  params?: object;
  /** A record is sent as JSON, a `FormData` as a form with files, and a text unchanged. */
  body?: unknown;
  /** The request is aborted when this signal is. */
  signal?: AbortSignal;
  /** Sends the request without cookies. Phones otherwise send the cookies that a server has set before. */
  withoutCookies?: boolean;
}

/**
 * The methods of a server's client. To check the kind of body that an answer has, use the functions of `bodies.ts`.
 */
export interface ApiClient {
  get(address: Address, params?: object, config?: CallConfig): Promise<ApiResponse>;
  post(address: Address, body?: unknown, config?: CallConfig): Promise<ApiResponse>;
  put(address: Address, body?: unknown, config?: CallConfig): Promise<ApiResponse>;
  delete(address: Address, params?: object, config?: CallConfig): Promise<ApiResponse>;
  /** Requests a file. The server answers with the address from which the file can be downloaded. */
  getFile(address: Address): Promise<ApiResponse<string>>;
}
