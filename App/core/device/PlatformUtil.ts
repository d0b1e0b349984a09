/** Also true in a browser, which stands in for an Android phone. */
export const PlatformUtil = () => ({isAndroid: () => true});
