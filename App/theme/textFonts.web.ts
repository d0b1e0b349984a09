/*
 * Registers the app's text fonts with the browser when the module is loaded. Each row of the table
 * ties a family name and a range of weights to a font file, and the loop turns it into a
 * `FontFace`. The names have to match those in `Fonts.type`.
 */
import {Asset} from 'expo-asset';

/**
 * A range such as "100 900" makes one file serve every weight, so the browser doesn't thicken it
 * artificially. Where a family has several rows, the weight picks the file: bold text in
 * `Roboto-Regular` uses the real bold one.
 */
const faces: [family: string, weight: string, file: number][] = [
  ['Roboto-Regular', '100 400', require('@expo-google-fonts/roboto/400Regular/Roboto_400Regular.ttf')],
  ['Roboto-Regular', '500', require('@expo-google-fonts/roboto/500Medium/Roboto_500Medium.ttf')],
  ['Roboto-Regular', '600 900', require('@expo-google-fonts/roboto/700Bold/Roboto_700Bold.ttf')],
  ['Roboto-Light', '100 500', require('@expo-google-fonts/roboto/300Light/Roboto_300Light.ttf')],
  ['Roboto-Light', '600 900', require('@expo-google-fonts/roboto/700Bold/Roboto_700Bold.ttf')],
  ['Roboto-Medium', '100 900', require('@expo-google-fonts/roboto/500Medium/Roboto_500Medium.ttf')],
  [
    'Roboto-MediumItalic',
    '100 900',
    require('@expo-google-fonts/roboto/500Medium_Italic/Roboto_500Medium_Italic.ttf'),
  ],
  ['Roboto-Bold', '100 900', require('@expo-google-fonts/roboto/700Bold/Roboto_700Bold.ttf')],
  [
    'Roboto-BoldItalic',
    '100 900',
    require('@expo-google-fonts/roboto/700Bold_Italic/Roboto_700Bold_Italic.ttf'),
  ],
  [
    'Montserrat-Regular',
    '100 500',
    require('@expo-google-fonts/montserrat/400Regular/Montserrat_400Regular.ttf'),
  ],
  ['Montserrat-Regular', '600 900', require('@expo-google-fonts/montserrat/700Bold/Montserrat_700Bold.ttf')],
  [
    'Montserrat-Medium',
    '100 900',
    require('@expo-google-fonts/montserrat/500Medium/Montserrat_500Medium.ttf'),
  ],
  [
    'Montserrat-SemiBold',
    '100 900',
    require('@expo-google-fonts/montserrat/600SemiBold/Montserrat_600SemiBold.ttf'),
  ],
  ['Montserrat-Bold', '100 900', require('@expo-google-fonts/montserrat/700Bold/Montserrat_700Bold.ttf')],
  ['Onest', '100 600', require('@expo-google-fonts/onest/400Regular/Onest_400Regular.ttf')],
  ['Onest', '700 900', require('@expo-google-fonts/onest/800ExtraBold/Onest_800ExtraBold.ttf')],
];

// `swap` shows text in a fallback font until the file has arrived.
for (const [family, weight, file] of faces)
  document.fonts.add(new FontFace(family, `url(${Asset.fromModule(file).uri})`, {weight, display: 'swap'}));
