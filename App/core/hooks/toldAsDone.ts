import {session} from '../session/session';

/** Longer than any system of the university needs to learn of a save. */
const LONGEST_MS = 5 * 60_000;

/** Puts what was told over a record; gives back the same record when that tells it, too. */
type Put<R> = (record: R) => R;

/**
 * What the student has been told as done stays done on the screen until the record tells it, too: some systems of the
 * university learn of it late. Make one for each record, outside the components, and put it over each answer:
 *
 *     agendados.tell(idExame, exames => …);
 *     useLoad(async () => { …; return {ok: true, data: agendados.over(data)}; });
 */
export function toldAsDone<R>() {
  const told = new Map<string, {put: Put<R>; at: number}>();
  session.onRaise(() => told.clear());

  return {
    /** Takes the place of what was told of the same thing before. */
    tell: (thing: string | number, put: Put<R>): void => void told.set(String(thing), {put, at: Date.now()}),
    /** The student has undone it. */
    forget: (thing: string | number): void => void told.delete(String(thing)),
    /** A record that holds but some of the things tells which. */
    over: (record: R, isIn: (thing: string) => boolean = () => true): R =>
      [...told].reduce((shown, [thing, {put, at}]) => {
        if (!isIn(thing)) return shown;
        const changed = Date.now() < at + LONGEST_MS ? put(shown) : shown;
        if (changed === shown) told.delete(thing);
        return changed;
      }, record),
  };
}
