/**
 * Always answers "Android", even if the app runs in a web browser, so that pickers and players behave there as on a
 * phone.
 */
export const PlatformUtil = () => ({isAndroid: () => true});
