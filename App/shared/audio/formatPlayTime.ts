/** Seconds as minutes and seconds, "62:05": the minutes go on after 59. */
export const formatPlayTime = (seconds: number): string =>
  `${Math.floor(seconds / 60)}:${String(Math.floor(seconds % 60)).padStart(2, '0')}`;
