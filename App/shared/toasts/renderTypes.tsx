/*
 * Supplies the component that draws each kind of toast. All four share one card layout, with the
 * title from the config's `data` above the message, and differ only in the colour of the left
 * edge.
 */
import type {ReactElement} from 'react';
import {StyleSheet, View} from 'react-native';
import {Text} from 'react-native-paper';

import {Colors} from '@/theme/Colors';
import {Fonts} from '@/theme/Fonts';
import {moderateScale} from '@/theme/moderateScale';
import type {ToastConfig, ToastType} from './toast';

interface ToastRenderProps {
  message: string;
  data: ToastConfig['data'];
}

/**
 * `Record` makes the compiler demand a component for each `ToastType`, so a new kind can't be
 * forgotten here.
 */
export type ToastRenderTypes = Record<ToastType, (toast: ToastRenderProps) => ReactElement>;

/**
 * Called once per kind while the module loads, so each component keeps its identity between
 * renders.
 */
const card = (borderLeftColor: string) =>
  function Card({message, data}: ToastRenderProps) {
    return (
      <View style={[styles.card, {borderLeftColor}]}>
        <Text style={styles.title}>{data.title}</Text>
        <Text style={styles.message}>{message}</Text>
      </View>
    );
  };

export const renderTypes: ToastRenderTypes = {
  success: card('#00C851'),
  info: card(Colors.info),
  error: card(Colors.red),
  warning: card(Colors.amber),
};

/**
 * May stand below `renderTypes`, because a card reads it only when it renders.
 */
const styles = StyleSheet.create({
  card: {
    maxWidth: '85%',
    paddingHorizontal: 15,
    paddingVertical: 10,
    borderRadius: 8,
    borderLeftWidth: 6,
    backgroundColor: Colors.white,
    boxShadow: `0 2px 8px ${Colors.blackOpacity30}`,
  },
  title: {fontSize: moderateScale(Fonts.size.regular), fontWeight: 'bold', color: '#333333'},
  message: {marginTop: 2, fontSize: moderateScale(Fonts.size.small), color: Colors.light.caption},
});
