import {type ReactNode, useEffect} from 'react';
import {Keyboard, View} from 'react-native';

interface Props {
  flEnviando: boolean;
  children: ReactNode;
}

/** The fields of a form. While they are being sent nothing can be changed: it would be lost with the form. */
export function Campos({flEnviando, children}: Props) {
  useEffect(() => {
    if (flEnviando) Keyboard.dismiss();
  }, [flEnviando]);
  return <View pointerEvents={flEnviando ? 'none' : 'auto'}>{children}</View>;
}
