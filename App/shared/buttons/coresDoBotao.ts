import {Colors} from '../../theme/Colors';
import type {TemaCores} from '../../theme/temaCores';

export type ModoBotao = 'contained' | 'outlined' | 'text';

export interface AspectoBotao {
  mode: ModoBotao;
  disabled?: boolean;
  buttonColor?: string;
  textColor?: string;
  /** On a ground that is dark blue in both appearances. */
  flSobreAzul?: boolean;
}

/** What a button is drawn in; colours of its own count while it can be pressed. */
export function coresDoBotao(
  {mode, disabled, buttonColor, textColor, flSobreAzul}: AspectoBotao,
  colors: TemaCores,
) {
  const flCheio = mode === 'contained';
  if (flSobreAzul) {
    const texto = textColor ?? (flCheio ? Colors.cello : Colors.white);
    if (disabled)
      return {fundo: flCheio ? '#FFFFFF33' : Colors.transparent, texto: Colors.lightGray, borda: Colors.gray};
    return {fundo: buttonColor ?? (flCheio ? Colors.white : Colors.transparent), texto, borda: texto};
  }
  // The scheme's disabled ground is white on a dark screen, and looks like the button to press.
  const apagado = colors.isDarkMode ? colors.surfaceVariant : colors.surfaceDisabled;
  if (disabled)
    return {fundo: flCheio ? apagado : Colors.transparent, texto: colors.onSurfaceDisabled, borda: apagado};
  return {
    fundo: buttonColor ?? (flCheio ? colors.primary : Colors.transparent),
    texto: textColor ?? (flCheio ? colors.onPrimary : colors.onSurface),
    borda: colors.outline,
  };
}
