/** Text of the fault → screens on which it occurred. */
export const faults = new Map<string, Set<string>>();

let place = 'start';
export const arriveAt = (screen: string) => void (place = screen);

const textOf = (cause: unknown) =>
  typeof cause === 'object' && cause && 'stack' in cause ? String(cause.stack) : String(cause);

export function report(...causes: unknown[]): void {
  const fault = causes.map(textOf).join(' ').split('\n').slice(0, 12).join('\n');
  faults.set(fault, (faults.get(fault) ?? new Set()).add(place));
}

/** The simulated phone calls the app through it, because nothing else would catch an exception. */
export const guarded =
  <Args extends unknown[]>(run: (...args: Args) => unknown) =>
  (...args: Args): void => {
    try {
      run(...args);
    } catch (error) {
      report(error);
    }
  };
