export const transferFailure = {
  silent: 'O servidor demorou para responder. Tente novamente.',
  failed: 'O arquivo não pôde ser recebido. Verifique sua conexão e tente novamente.',
  /** The server has sent a web page or an error record instead of the file. */
  otherThing: 'O servidor não enviou o arquivo. Tente novamente mais tarde.',
};

/** Milliseconds without any data. Long, because servers create some files only when they are requested. */
export const TRANSFER_SILENCE = 30_000;
