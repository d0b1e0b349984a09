/*
 * Collects the styles that screens share, grouped by use. The values are plain objects, so a
 * component can spread and override them as well as pass them on. Colours and scaled sizes are
 * worked out once, when the module loads, and don't change afterwards.
 */
import {StyleSheet, type TextStyle, type ViewStyle} from 'react-native';

import {Colors} from './Colors';
import {Fonts} from './Fonts';
import {moderateScale, verticalScale} from './moderateScale';
import {Spacing} from './Spacing';

/**
 * Used with `satisfies`, which checks each entry as a style but keeps the exact keys, so a
 * misspelt name is a type error for its users.
 */
type Styles = Record<string, ViewStyle | TextStyle>;

/**
 * Spread into the form items and the download button, which therefore change together.
 */
const border = {borderWidth: 1, borderColor: Colors.iron};

/**
 * In a style array the later entry wins, so a `reset` style has to come after the one it resets.
 * `defaultBackground` and `backgroundWhite` are empty and set nothing. In `titleText`, the size
 * and colour follow the spread and so replace those of `h2`.
 */
const screen = {
  mainContainer: {flex: 1},
  container: {flex: 1, padding: 8, paddingTop: 10},
  containerFull: {flex: 1, margin: 10},
  containerDoubleMargin: {flex: 1, padding: 10},
  containerPrincipal: {padding: 10},
  section: {margin: 15, padding: 10},
  modalContainer: {borderRadius: 5},
  customModalContainer: {borderRadius: 5, padding: moderateScale(18), marginHorizontal: moderateScale(18)},
  backgroundImage: StyleSheet.absoluteFill as ViewStyle,
  resetMargin: {margin: 0},
  resetMarginPadding: {margin: 0, padding: 0},
  resetPadding: {padding: 0},
  resetPaddingTop: {paddingTop: 0},
  resetPaddingBottom: {paddingBottom: 0},
  resetPaddingLeft: {paddingLeft: 0},
  resetPaddingRight: {paddingRight: 0},
  defaultBackground: {},
  backgroundWhite: {},
  sectionText: {...Fonts.style.normal, color: Colors.snow, textAlign: 'center'},
  subtitle: {color: Colors.snow},
  titleText: {...Fonts.style.h2, fontSize: 14, color: Colors.text},
  maskInput: {width: '100%', alignItems: 'flex-start'},
} satisfies Styles;

/**
 * `formItem` draws the frame, so the inputs inside it have no border of their own.
 */
const inputs = {
  formItem: {borderRadius: 3, ...border, marginBottom: 10},
  formLabel: {color: Colors.jellyBean, fontFamily: Fonts.type.robotoMedium, fontSize: moderateScale(10)},
  formInput: {borderWidth: 0, paddingLeft: 0, width: '100%', height: verticalScale(40)},
  formTextArea: {borderWidth: 0, paddingLeft: 0, width: '100%', textAlign: 'left'},
  stakedLabel: {borderBottomWidth: 0},
  placeholderText: {color: Colors.porcelain},
  placeholder: {color: Colors.dustyGray},
} satisfies Styles;

/**
 * Stands apart so that the dark variant can build on it. Width and height both use
 * `verticalScale`, which keeps the button square on every screen.
 */
const btnDownload = {
  width: verticalScale(35),
  height: verticalScale(35),
  borderRadius: 5,
  ...border,
  alignItems: 'center',
  justifyContent: 'center',
  marginRight: 8,
  marginTop: 8,
} satisfies ViewStyle;

const buttons = {
  btnDownload,
  btnDownloadDark: {...btnDownload, borderColor: Colors.azulNorvel},
  button: {
    width: '100%',
    borderBottomLeftRadius: 5,
    borderBottomRightRadius: 5,
    height: moderateScale(40),
  },
  buttonAnexoOk: {borderRadius: 5, flex: 1, height: 56, textAlign: 'center', ...Spacing.mt1},
} satisfies Styles;

const texts = {
  textButton: {color: Colors.white, textAlign: 'center', width: '100%', fontSize: moderateScale(14)},
} satisfies Styles;

const norvelComponents = {spinnerNorvel: {color: Colors.cerulean}} satisfies Styles;

/**
 * `defaultContainer` removes the shadow on both platforms: `elevation` is for Android,
 * `shadowOpacity` for iOS. The negative offset in `shadow` moves the iOS shadow upwards.
 */
const header = {
  container: {width: '100%'},
  defaultContainer: {elevation: 0, shadowOpacity: 0, borderBottomWidth: 0},
  shadow: {
    shadowColor: Colors.black,
    shadowRadius: 2,
    shadowOffset: {width: 0, height: -3},
    elevation: 1,
  },
  lightTitle: {
    color: Colors.white,
    textAlign: 'center',
    fontFamily: Fonts.type.montserrat,
    fontWeight: 'bold',
  },
} satisfies Styles;

/**
 * The groups keep equal names apart: `screen.container` fills its parent and has padding, while
 * `header.container` only sets the width.
 */
export const ApplicationStyles = {screen, inputs, buttons, texts, norvelComponents, header};
