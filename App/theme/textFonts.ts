// On the phone the text fonts are part of the build (`plugins/textFonts.ts`); the browser has to be told.
export {};
