/** Adds "https://" to an address that the student has typed without it. The link wouldn't open otherwise. */
export const linkDoVideo = (digitado: string | null | undefined): string => {
  const link = String(digitado ?? '').trim();
  return !link || /^[a-z][a-z\d+.-]*:\/\//i.test(link) ? link : `https://${link.replace(/^\/+/, '')}`;
};
