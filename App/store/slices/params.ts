/*
 * Derives a method's input type from the API client, so slices follow its signature.
 */
import type {MainApiClient} from '@/api/main/MainApi';

export type Params<Method extends keyof MainApiClient> = Parameters<MainApiClient[Method]>[0];
