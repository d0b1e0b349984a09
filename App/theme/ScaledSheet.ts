/*
 * Creates style sheets whose values may be written as scaled sizes such as "12@ms". `create` walks
 * through the styles, replaces each such text by a number and hands the result to `StyleSheet`.
 * The window is measured at that moment, so existing sheets keep their sizes.
 */
import {type ImageStyle, StyleSheet, type TextStyle} from 'react-native';

import {moderateScale} from './moderateScale';

/** "12@ms0.3" stands for `moderateScale(12, 0.3)`, "12@ms" for `moderateScale(12)`. */
export type ScaledSize = `${number}@ms${number | ''}`;

type AnyStyle = TextStyle & Pick<ImageStyle, 'resizeMode' | 'objectFit' | 'tintColor'>;
type ScaledStyle = {[P in keyof AnyStyle]: AnyStyle[P] | ScaledSize};
type Resolved<S> = {[P in keyof S]: S[P] extends ScaledSize ? number : S[P]};

const NOTATION = /^(-?[\d.]+)@ms([\d.]*)$/;

function resolve(value: unknown): unknown {
  if (typeof value === 'string') {
    const [, size, factor] = NOTATION.exec(value) ?? [];
    if (size === undefined) return value;
    // An empty factor must not reach `Number`, which would make it 0 and switch the scaling off.
    return factor ? moderateScale(Number(size), Number(factor)) : moderateScale(Number(size));
  }
  if (Array.isArray(value)) return value.map(resolve);
  // Only plain objects are walked through; instances of classes are passed on untouched.
  if (value?.constructor === Object)
    return Object.fromEntries(Object.entries(value).map(([key, inner]) => [key, resolve(inner)]));
  return value;
}

export const ScaledSheet = {
  create: <S extends Record<string, ScaledStyle>>(styles: S) =>
    StyleSheet.create(resolve(styles) as Record<string, AnyStyle>) as {[K in keyof S]: Resolved<S[K]>},
};
