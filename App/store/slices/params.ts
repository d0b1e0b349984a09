import type {MainApiClient} from '@/api/main/MainApi';

/** The type of the first argument of one of the main gateway's endpoints. */
export type Params<Method extends keyof MainApiClient> = Parameters<MainApiClient[Method]>[0];
