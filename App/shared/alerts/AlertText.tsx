import {useState} from 'react';
import {View} from 'react-native';

import {Borders} from '../../theme/Borders';
import {Spacing} from '../../theme/Spacing';
import {SharedTextoCaptionComponent} from '../texts/SharedTextoCaptionComponent';

const cores = {
  primary: {fundo: '#CCE5FF', texto: '#004085'},
  secondary: {fundo: '#E2E3E5', texto: '#383D41'},
  success: {fundo: '#D4EDDA', texto: '#155724'},
  danger: {fundo: '#F8D7DA', texto: '#721C24'},
  warning: {fundo: '#FFF3CD', texto: '#856404'},
  info: {fundo: '#D1ECF1', texto: '#0C5460'},
  light: {fundo: '#FEFEFE', texto: '#818182'},
  dark: {fundo: '#D6D8D9', texto: '#1B1E21'},
};

export type AlertTextTipo = keyof typeof cores;

interface AlertTextProps {
  /** Read once: a box keeps its first look. */
  tipo?: AlertTextTipo;
  texto?: string;
}

export function AlertText({tipo, texto}: AlertTextProps) {
  const [cor] = useState(() => cores[tipo ?? 'primary'] ?? cores.primary);
  const caixa = [
    Borders.border,
    Borders.radius,
    Spacing.plr(3),
    Spacing.ptb(1),
    {backgroundColor: cor.fundo, borderColor: cor.texto},
  ];
  return (
    <View style={caixa}>
      <SharedTextoCaptionComponent textAlign="center" style={{color: cor.texto}}>
        {texto}
      </SharedTextoCaptionComponent>
    </View>
  );
}
