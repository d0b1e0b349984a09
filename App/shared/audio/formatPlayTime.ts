/** An hour counts as 60 minutes: "62:05". */
export const formatPlayTime = (seconds: number): string =>
  `${Math.floor(seconds / 60)}:${String(Math.floor(seconds % 60)).padStart(2, '0')}`;
