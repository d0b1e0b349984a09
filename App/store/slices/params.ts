import type {MainApiClient} from '../../api/main/MainApi';

/** What a method of the main gateway's client asks for. */
export type Params<Method extends keyof MainApiClient> = Parameters<MainApiClient[Method]>[0];
