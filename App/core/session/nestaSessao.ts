import {naSessao} from './naSessao';

/** Never settles once the session has changed: what was begun for one student must not show up at the next. */
export async function nestaSessao<T>(work: Promise<T>): Promise<T> {
  const isCurrent = naSessao();
  try {
    return await work;
  } finally {
    if (!isCurrent()) await new Promise(() => {});
  }
}
