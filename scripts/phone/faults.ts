/**
 * The faults that were found: what would crash the app on a phone, and what a phone would refuse. The key is the
 * fault's text, the value the screens on which the fault occurred.
 */
export const faults = new Map<string, Set<string>>();

let place = 'start';
export const arriveAt = (screen: string) => void (place = screen);

const textOf = (cause: unknown) =>
  typeof cause === 'object' && cause && 'stack' in cause ? String(cause.stack) : String(cause);

export function report(...causes: unknown[]): void {
  const fault = causes.map(textOf).join(' ').split('\n').slice(0, 12).join('\n');
  faults.set(fault, (faults.get(fault) ?? new Set()).add(place));
}

/**
 * Returns a function that does the same as `run`, but reports an exception as a fault. The simulated phone calls the
 * app through it, because nothing else would catch the exception.
 */
export const guarded =
  <Args extends unknown[]>(run: (...args: Args) => unknown) =>
  (...args: Args): void => {
    try {
      run(...args);
    } catch (error) {
      report(error);
    }
  };
