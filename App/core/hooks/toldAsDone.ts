import {session} from '../session/session';

/**
 * How long the app keeps showing a change that the server's data doesn't contain yet. All of the university's systems
 * know of a change before that time is over.
 */
const LONGEST_MS = 5 * 60_000;

/**
 * Applies the student's change to the server's data. Gives back the same object if the data already contains the
 * change.
 */
type Put<R> = (record: R) => R;

/**
 * Keeps a change visible that the student has just made successfully, such as a booked exam. Some of the university's
 * systems learn of a change only after minutes. Without this, the next reload would show the exam as not booked, and
 * the student would book it again.
 *
 * 1. When the change has succeeded, call `tell` with the id of the changed thing, such as the exam, and a function
 *    that applies the change to the data.
 * 2. Pass every answer of the server through `over`, which applies all remembered changes.
 * 3. A change is forgotten as soon as the server's data contains it, after five minutes, or when the session changes.
 *
 * Call `toldAsDone` once for each kind of data, outside the components:
 *
 *     const agendados = toldAsDone<Exame[]>();
 *     agendados.tell(idExame, exames => …);
 *     useLoad(async () => { …; return {ok: true, data: agendados.over(data)}; });
 */
export function toldAsDone<R>() {
  const told = new Map<string, {put: Put<R>; at: number}>();
  session.onRaise(() => told.clear());

  return {
    /**
     * Remembers a change that the student has just made to the thing with this id. `put` applies the change to the
     * server's data. An earlier change with the same id is forgotten.
     */
    tell: (thing: string | number, put: Put<R>): void => void told.set(String(thing), {put, at: Date.now()}),
    /** Forgets the change, because the student has undone it. */
    forget: (thing: string | number): void => void told.delete(String(thing)),
    /**
     * Applies the remembered changes to the server's data. If the data covers only some ids, such as the exams of one
     * subject, `isIn` tells whether an id is among them. Changes with other ids stay remembered.
     */
    over: (record: R, isIn: (thing: string) => boolean = () => true): R =>
      [...told].reduce((shown, [thing, {put, at}]) => {
        if (!isIn(thing)) return shown;
        const changed = Date.now() < at + LONGEST_MS ? put(shown) : shown;
        if (changed === shown) told.delete(thing);
        return changed;
      }, record),
  };
}
