// Does nothing on the phone, because the build already contains the fonts (see `plugins/textFonts.ts`). In the
// browser `textFonts.web.ts` loads them.
export {};
