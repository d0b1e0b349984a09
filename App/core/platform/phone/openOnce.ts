/**
 * Makes calls for the same address within 500 ms share one opening and its result. The time counts
 * from the start of the opening, not from its end.
 */
const DOUBLE_TAP = 500;

const openings = new Map<string, Promise<boolean>>();

export function openOnce(address: string, open: () => Promise<boolean>): Promise<boolean> {
  const running = openings.get(address);
  if (running) return running;
  const opening = open();
  openings.set(address, opening);
  setTimeout(() => openings.delete(address), DOUBLE_TAP);
  return opening;
}
