import {session} from '../../core/session/session';

/** Never settles once the session has changed: what was begun for one student must not show up at the next. */
export async function nestaSessao<T>(work: Promise<T>): Promise<T> {
  const number = session.number();
  try {
    return await work;
  } finally {
    if (!session.isCurrent(number)) await new Promise(() => {});
  }
}
