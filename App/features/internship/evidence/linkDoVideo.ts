/** Without "https://" the link wouldn't open. */
export const linkDoVideo = (digitado: string | null | undefined): string => {
  const link = String(digitado ?? '').trim();
  return !link || /^[a-z][a-z\d+.-]*:\/\//i.test(link) ? link : `https://${link.replace(/^\/+/, '')}`;
};
