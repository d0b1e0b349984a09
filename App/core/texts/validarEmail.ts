/**
 * Tests the form of an email address: dotted runs or a quoted text, then a domain or a bracketed
 * IPv4 address.
 */
const RUN = '[^\\s@<>()[\\]\\\\.,;:"]+';
const EMAIL = new RegExp(
  `^(${RUN}(\\.${RUN})*|".+")@(\\[\\d{1,3}(\\.\\d{1,3}){3}\\]|([a-z0-9-]+\\.)+[a-z]{2,})$`,
  'i',
);

export const validarEmail = (value: unknown): boolean => EMAIL.test(String(value ?? ''));
