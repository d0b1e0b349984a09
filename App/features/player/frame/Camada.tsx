import {type ReactNode, useLayoutEffect, useRef} from 'react';
import {type HostInstance, StyleSheet, View} from 'react-native';

interface Props {
  children: ReactNode;
  /**
   * Whether another layer covers this one. The student may still see a covered layer, but can't touch it, and screen
   * readers skip it.
   */
  flCoberta: boolean;
  /** Whether this layer lies over the ones before it. Where it draws nothing, touches reach the layers below. */
  flSobreposta?: boolean;
}

/** One of the layers that lie on top of each other in the app, such as the screens and the player. */
export function Camada({children, flCoberta, flSobreposta = false}: Props) {
  const view = useRef<HostInstance>(null);
  // Only browsers have `inert`. There it keeps the Tab key from reaching the buttons of a covered layer.
  useLayoutEffect(() => {
    if (view.current && 'inert' in view.current) view.current.inert = flCoberta;
  }, [flCoberta]);
  return (
    <View
      ref={view}
      aria-hidden={flCoberta}
      pointerEvents={flCoberta ? 'none' : 'box-none'}
      style={flSobreposta ? StyleSheet.absoluteFill : styles.fill}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({fill: {flex: 1}});
