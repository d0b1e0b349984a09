/**
 * Tests São Paulo's clock on phones whose `Intl` data differs from the standard. `onPhone` swaps
 * the formatter and then loads the module anew, while the real constructor is kept here for the
 * fakes to build on.
 */
const {DateTimeFormat} = Intl;
type Format = typeof DateTimeFormat;

function onPhone(format: (...options: ConstructorParameters<Format>) => Partial<Intl.DateTimeFormat>) {
  // The module builds its formatter on import, so a copy loaded earlier would still use the old
  // one.
  jest.resetModules();
  jest.spyOn(Intl, 'DateTimeFormat').mockImplementation(format as Format);
  return import('./saoPaulo');
}
afterEach(() => jest.restoreAllMocks());

test('a day starts at midnight on a phone that calls it hour 24', async () => {
  const {wallClock} = await onPhone(
    (locale, options) => new DateTimeFormat(locale, {...options, hourCycle: 'h24'}),
  );
  expect(wallClock('2026-05-10').format('DD/MM/YYYY HH:mm')).toBe('10/05/2026 00:00');
});

test('a phone without an update since 2019 shows no summer time after the last one', async () => {
  const {instantOf, wallClock} = await onPhone((locale, options) => {
    const winter = new DateTimeFormat(locale, options);
    const summer = new DateTimeFormat(locale, {...options, timeZone: 'Etc/GMT+2'});
    // UTC months count from 0, so this is November to February.
    const isSummer = (date: Date | number = 0) => [10, 11, 0, 1].includes(new Date(date).getUTCMonth());
    return {
      formatToParts: date => (isSummer(date as Date) ? summer : winter).formatToParts(date),
    };
  });
  const show = (text: string) => wallClock(text).format('DD/MM/YYYY HH:mm');
  expect(show('2018-12-20T12:00Z')).toBe('20/12/2018 10:00');
  expect(show('2019-11-20T12:00Z')).toBe('20/11/2019 09:00');
  // Three hours back from 02:30 is 23:30 on the day before; the fake's two hours would give 00:30.
  expect(show('2026-01-20T02:30Z')).toBe('19/01/2026 23:30');
  expect(new Date(instantOf('2026-01-20')).toISOString()).toBe('2026-01-20T03:00:00.000Z');
});
