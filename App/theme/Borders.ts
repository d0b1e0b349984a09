/*
 * Shared style fragments for borders and corners, to be combined into a component's styles. The
 * fixed ones that draw a line carry the same colour, while the functions return only the property
 * that they compute. A width made by `left` or `top` therefore takes its colour from another
 * fragment, such as `colorFrom`.
 */
import {Colors} from './Colors';

const borderColor = Colors.iron;

export const Borders = {
  border: {borderWidth: 1, borderColor},
  borderTop: {borderTopWidth: 1, borderColor},
  borderLeft: {borderLeftWidth: 1, borderColor},
  borderRight: {borderRightWidth: 1, borderColor},
  borderBottom: {borderBottomWidth: 1, borderColor},
  borderTopAndBottom: {borderTopWidth: 1, borderBottomWidth: 1, borderColor},
  borderLeftAndRight: {borderLeftWidth: 1, borderRightWidth: 1, borderColor},
  radius: {borderRadius: 8},
  none: {
    borderWidth: 0,
    borderTopWidth: 0,
    borderBottomWidth: 0,
    borderLeftWidth: 0,
    borderRightWidth: 0,
  },
  colorFrom: (color: string) => ({borderColor: color}),
  left: (borderLeftWidth: number) => ({borderLeftWidth}),
  right: (borderRightWidth: number) => ({borderRightWidth}),
  top: (borderTopWidth: number) => ({borderTopWidth}),
  bottom: (borderBottomWidth: number) => ({borderBottomWidth}),
  setRadius: (borderRadius: number) => ({borderRadius}),
  setRadiusBottom: (radius: number) => ({borderBottomLeftRadius: radius, borderBottomRightRadius: radius}),
};
