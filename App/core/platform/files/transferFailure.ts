/** What a person reads when a file doesn't arrive. */
export const transferFailure = {
  silent: 'O servidor demorou para responder. Tente novamente.',
  failed: 'O arquivo não pôde ser recebido. Verifique sua conexão e tente novamente.',
  /** A page or an error record came in its place. */
  otherThing: 'O servidor não enviou o arquivo. Tente novamente mais tarde.',
};

/**
 * Milliseconds without a byte after which a download is given up, however long it takes as a whole. Some files are made
 * only when they are asked for.
 */
export const TRANSFER_SILENCE = 30_000;
