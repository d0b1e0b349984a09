import {session} from '../session/session';

/** All of the university's systems know of a change before that time is over. */
const LONGEST_MS = 5 * 60_000;

/** Gives back the same object if the record already contains the change. */
type Put<R> = (record: R) => R;

/**
 * Without it, students would repeat what some systems learn of only minutes later. Create it outside the
 * components, and pass every answer of the server through `over`.
 */
export function toldAsDone<R>() {
  const told = new Map<string, {put: Put<R>; at: number}>();
  session.onRaise(() => told.clear());

  return {
    /** Call this after a success. An earlier change of the same thing is forgotten. */
    tell: (thing: string | number, put: Put<R>): void => void told.set(String(thing), {put, at: Date.now()}),
    /** If the record covers only some things, such as the exams of one subject, `isIn` tells which. */
    over: (record: R, isIn: (thing: string) => boolean = () => true): R =>
      [...told].reduce((shown, [thing, {put, at}]) => {
        if (!isIn(thing)) return shown;
        const changed = Date.now() < at + LONGEST_MS ? put(shown) : shown;
        if (changed === shown) told.delete(thing);
        return changed;
      }, record),
  };
}
