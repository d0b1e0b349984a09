import type {ComponentProps} from 'react';
import {StyleSheet} from 'react-native';
import {Button} from 'react-native-paper';

export function SharedButtonComponent({
  mode = 'contained',
  contentStyle,
  ...props
}: ComponentProps<typeof Button>) {
  return <Button {...props} mode={mode} contentStyle={[styles.content, contentStyle]} />;
}

const styles = StyleSheet.create({content: {minHeight: 48}});
