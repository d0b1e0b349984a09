import type {ApiResponse} from './types';

/** The server has judged what a token request sent. Any other failure says nothing about the login. */
const REFUSALS = [400, 401, 403];

/** Tells a refused token request from one that failed: only a refusal may cost anybody the login. */
export const wasRefused = ({status}: ApiResponse) => status !== undefined && REFUSALS.includes(status);
