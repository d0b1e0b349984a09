// The browser has its own list in `App/theme/textFonts.web.ts`.
const roboto = (face: string) => `node_modules/@expo-google-fonts/roboto/${face}/Roboto_${face}.ttf`;
const montserrat = (face: string) =>
  `node_modules/@expo-google-fonts/montserrat/${face}/Montserrat_${face}.ttf`;
const onest = (face: string) => `node_modules/@expo-google-fonts/onest/${face}/Onest_${face}.ttf`;

const family = (fontFamily: string, faces: Record<number, string>) => ({
  fontFamily,
  fontDefinitions: Object.entries(faces).map(([weight, path]) => ({path, weight: Number(weight)})),
});
// The same file for all weights, so that `fontWeight` doesn't change the look.
const single = (fontFamily: string, path: string) => family(fontFamily, {400: path, 700: path});

export const textFonts = [
  family('Roboto-Regular', {400: roboto('400Regular'), 500: roboto('500Medium'), 700: roboto('700Bold')}),
  family('Roboto-Light', {400: roboto('300Light'), 700: roboto('700Bold')}),
  single('Roboto-Medium', roboto('500Medium')),
  single('Roboto-MediumItalic', roboto('500Medium_Italic')),
  single('Roboto-Bold', roboto('700Bold')),
  single('Roboto-BoldItalic', roboto('700Bold_Italic')),
  family('Montserrat-Regular', {400: montserrat('400Regular'), 700: montserrat('700Bold')}),
  single('Montserrat-Medium', montserrat('500Medium')),
  single('Montserrat-SemiBold', montserrat('600SemiBold')),
  single('Montserrat-Bold', montserrat('700Bold')),
  family('Onest', {400: onest('400Regular'), 800: onest('800ExtraBold')}),
];
