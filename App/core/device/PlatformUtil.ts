/** Pickers and players behave as on Android, in the browser too. */
export const PlatformUtil = () => ({isAndroid: () => true});
