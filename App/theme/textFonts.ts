// Only the browser loads the fonts: the Android build contains them (`plugins/textFonts.ts`).
export {};
