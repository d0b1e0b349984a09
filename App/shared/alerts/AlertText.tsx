import {useState} from 'react';
import {View} from 'react-native';

import {Borders} from '@/theme/Borders';
import {Spacing} from '@/theme/Spacing';
import {SharedTextoCaptionComponent} from '../texts/SharedTextoCaptionComponent';

const palette = {
  primary: {background: '#CCE5FF', text: '#004085'},
  secondary: {background: '#E2E3E5', text: '#383D41'},
  success: {background: '#D4EDDA', text: '#155724'},
  danger: {background: '#F8D7DA', text: '#721C24'},
  warning: {background: '#FFF3CD', text: '#856404'},
  info: {background: '#D1ECF1', text: '#0C5460'},
  light: {background: '#FEFEFE', text: '#818182'},
  dark: {background: '#D6D8D9', text: '#1B1E21'},
};

export type AlertTextType = keyof typeof palette;

interface AlertTextProps {
  /** Later changes have no effect. */
  tipo?: AlertTextType;
  texto?: string;
}

export function AlertText({tipo, texto}: AlertTextProps) {
  const [shade] = useState(() => palette[tipo ?? 'primary'] ?? palette.primary);
  const boxStyle = [
    Borders.border,
    Borders.radius,
    Spacing.plr(3),
    Spacing.ptb(1),
    {backgroundColor: shade.background, borderColor: shade.text},
  ];
  return (
    <View style={boxStyle}>
      <SharedTextoCaptionComponent textAlign="center" style={{color: shade.text}}>
        {texto}
      </SharedTextoCaptionComponent>
    </View>
  );
}
