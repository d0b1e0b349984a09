test('a day starts at midnight on a phone that calls it hour 24', async () => {
  const {DateTimeFormat} = Intl;
  jest
    .spyOn(Intl, 'DateTimeFormat')
    .mockImplementation((locale, options) => new DateTimeFormat(locale, {...options, hourCycle: 'h24'}));
  const {wallClock} = await import('./saoPaulo');
  expect(wallClock('2026-05-10').format('DD/MM/YYYY HH:mm')).toBe('10/05/2026 00:00');
});
