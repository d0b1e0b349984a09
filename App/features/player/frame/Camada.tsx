import {type ReactNode, useLayoutEffect, useRef} from 'react';
import {type HostInstance, StyleSheet, View} from 'react-native';

interface Props {
  children: ReactNode;
  flCoberta: boolean;
  flSobreposta?: boolean;
}

export function Camada({children, flCoberta, flSobreposta = false}: Props) {
  const view = useRef<HostInstance>(null);
  // Only browsers have `inert`: it keeps the Tab key from the buttons of a covered layer.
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
