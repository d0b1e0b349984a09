/*
 * Keeps the list of current toasts and stacks them at the lower edge of its parent, the newest at
 * the bottom. A call of show through the ref adds one, and each ToastItem asks for its own removal
 * through onHide.
 */
import {type Ref, useCallback, useImperativeHandle, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import type {ToastRenderTypes} from './renderTypes';
import type {PlainToastConfig, ToastConfig, ToastHostRef} from './toast';
import {ToastItem} from './ToastItem';

interface ToastHostProps {
  ref?: Ref<ToastHostRef>;
  renderTypes: ToastRenderTypes;
}

interface Item {
  id: number;
  message: string;
  config?: ToastConfig | PlainToastConfig;
}

/** Render it as the last child of the view over which the toasts appear. */
export function ToastHost({ref, renderTypes}: ToastHostProps) {
  const [items, setItems] = useState<Item[]>([]);
  // Being a ref, it counts up at once, so two calls before a render get different ids and equal
  // messages stay apart.
  const lastId = useRef(0);

  useImperativeHandle(
    ref,
    () => ({
      show: (message, config) => {
        const id = ++lastId.current;
        setItems(current => [...current, {id, message, config}]);
      },
    }),
    [],
  );
  // Must stay the same function: the effect in ToastItem depends on it and would otherwise restart
  // the fade and the timer of each toast whenever the list changes.
  const remove = useCallback((id: number) => setItems(current => current.filter(item => item.id !== id)), []);

  return (
    <View pointerEvents="none" style={styles.host}>
      <View style={styles.items}>
        {items.map(item => (
          <ToastItem key={item.id} {...item} renderTypes={renderTypes} onHide={remove} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  items: {paddingBottom: 16},
  host: {position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, zIndex: 1, justifyContent: 'flex-end'},
});
