/** Messages for the student when a file doesn't arrive. */
export const transferFailure = {
  silent: 'O servidor demorou para responder. Tente novamente.',
  failed: 'O arquivo não pôde ser recebido. Verifique sua conexão e tente novamente.',
  /** The server sent a web page or an error record instead of the file. */
  otherThing: 'O servidor não enviou o arquivo. Tente novamente mais tarde.',
};

/**
 * A download is given up when no data has arrived for this many milliseconds, however long it takes in total. The
 * limit is generous, because servers create some files, such as payment slips, only when they are requested.
 */
export const TRANSFER_SILENCE = 30_000;
