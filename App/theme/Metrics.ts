import {Dimensions} from 'react-native';

// Read only once, so these sizes don't change when the phone is turned.
const {width, height} = Dimensions.get('window');

const margin = 10;

export const Metrics = {
  margin,
  marginHorizontal: margin,
  marginVertical: margin,
  paddingHorizontal: margin,
  paddingVertical: margin,
  baseMargin: margin,
  /** Not twice as much, in spite of its name. */
  doubleBaseMargin: margin,
  smallMargin: 5,
  section: 15,
  marginMaxima: 20,
  doubleSection: 50,
  horizontalLineHeight: 1,
  width,
  height,
  screenWidth: Math.min(width, height),
  screenHeight: Math.max(width, height),
  navBarHeight: 54,
  header: 49,
  buttonRadius: 4,
  icons: {tiny: 15, extraSmall: 15, small: 20, medium: 30, large: 45, xl: 50, xsl: 75},
  images: {small: 20, medium: 40, large: 60, logo: 200},
  input: {height: {large: 56, small: 40}},
  button: {height: {large: 56, medium: 40, small: 30}},
};
