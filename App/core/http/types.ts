import type {PROBLEM_CODE} from 'apisauce';

import type {SessionSnapshot} from '../session/session';
import type {Address} from './path';

export type HttpMethod = 'GET' | 'POST' | 'PUT' | 'DELETE' | 'HEAD';

export interface SuccessfulResponse<T = unknown> {
  ok: true;
  status: number;
  /** Undefined if the body is empty. */
  data?: T;
  problem: null;
  originalError?: undefined;
  /** With their names in lower case. */
  headers?: Record<string, string>;
}

export type Problem = PROBLEM_CODE | 'UNEXPECTED_ANSWER' | 'NOT_SIGNED_IN';

export interface FailedResponse {
  ok: false;
  /** Undefined if no answer arrived. */
  status?: number;
  data?: unknown;
  problem: Problem;
  originalError?: Error;
  headers?: Record<string, string>;
}

/** Calls don't throw, neither for an HTTP status nor for a network failure or a timeout. */
export type ApiResponse<T = unknown> = SuccessfulResponse<T> | FailedResponse;

export interface UploadProgress {
  loaded: number;
  total?: number;
}

export interface CallConfig {
  headers?: Record<string, string>;
  /** In milliseconds, 100,000 by default. For files only the time without any data counts. */
  timeout?: number;
  /** The longest time without any data, in milliseconds. If it is set, `timeout` isn't used. */
  silence?: number;
  /** For JSON that contains a file, so that a slow transfer isn't given up: see `timeout`. */
  holdsFile?: boolean;
  /** For a request that is sent later than it was made: the session in whose name it goes out. */
  sentBy?: SessionSnapshot;
  /** False if the answer won't be used: a 401 then neither renews the token nor signs the student out. */
  needed?: Promise<boolean>;
  onUploadProgress?: (progress: UploadProgress) => void;
  /** Without "page" a web page counts as a failure, because firewalls send one instead of the real answer. */
  responseType?: 'page' | 'arraybuffer';
}

export interface HttpRequest extends CallConfig {
  method: HttpMethod;
  address: Address;
  /** Not used if `address` is complete by itself. */
  baseURL?: string;
  params?: object;
  /** A record is sent as JSON. A text stays unchanged, unless the `Content-Type` is JSON and the text isn't. */
  body?: unknown;
  signal?: AbortSignal;
  /** Phones otherwise send the cookies that a server has set before. */
  withoutCookies?: boolean;
}

export interface ApiClient {
  get(address: Address, params?: object, config?: CallConfig): Promise<ApiResponse>;
  post(address: Address, body?: unknown, config?: CallConfig): Promise<ApiResponse>;
  put(address: Address, body?: unknown, config?: CallConfig): Promise<ApiResponse>;
  delete(address: Address, params?: object, config?: CallConfig): Promise<ApiResponse>;
  /** Gives the address from which the file can be downloaded. */
  getFile(address: Address): Promise<ApiResponse<string>>;
}
