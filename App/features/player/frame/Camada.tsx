import {type ReactNode, useLayoutEffect, useRef} from 'react';
import {type HostInstance, StyleSheet, View} from 'react-native';

interface Props {
  children: ReactNode;
  /** Something lies over all of it: only the eye may still reach it. */
  flCoberta: boolean;
  /** Lies over the layers before it, and lets touches through where it draws nothing. */
  flSobreposta?: boolean;
}

/** One of the layers that the app is drawn in. */
export function Camada({children, flCoberta, flSobreposta = false}: Props) {
  const view = useRef<HostInstance>(null);
  // Only a browser has this property, and a key that walks through everything on the page.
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
