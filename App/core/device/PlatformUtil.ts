/** Always answers "Android", in the browser too, so that pickers and players behave the same in both. */
export const PlatformUtil = () => ({isAndroid: () => true});
