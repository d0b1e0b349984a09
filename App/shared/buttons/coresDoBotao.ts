import {Colors} from '../../theme/Colors';
import {corDeTexto} from '../../theme/corDeTexto';
import {corSobre} from '../../theme/corSobre';
import type {TemaCores} from '../../theme/temaCores';

export type ModoBotao = 'contained' | 'outlined' | 'text';

export interface AspectoBotao {
  mode: ModoBotao;
  disabled?: boolean;
  buttonColor?: string;
  textColor?: string;
  /** Of the text, on a ground of the theme: a shade of it that can be read in this appearance. */
  cor?: string;
  /** On a ground that is dark blue in both appearances. */
  flSobreAzul?: boolean;
}

/** What a button is drawn in; colours of its own count while it can be pressed. */
export function coresDoBotao(aspecto: AspectoBotao, colors: TemaCores) {
  const {mode, disabled, buttonColor, textColor, cor, flSobreAzul} = aspecto;
  if (flSobreAzul) return coresSobreAzul(aspecto);
  const flCheio = mode === 'contained';
  // The scheme's disabled ground is white on a dark screen, and looks like the button to press.
  const apagado = colors.isDarkMode ? colors.surfaceVariant : colors.surfaceDisabled;
  if (disabled)
    return {fundo: flCheio ? apagado : Colors.transparent, texto: colors.onSurfaceDisabled, borda: apagado};
  if (flCheio) {
    const fundo = buttonColor ?? colors.primary;
    return {fundo, texto: textColor ?? corSobre(fundo), borda: colors.outline};
  }
  const texto = textColor ?? (cor ? corDeTexto(cor, colors) : colors.onSurface);
  return {fundo: buttonColor ?? Colors.transparent, texto, borda: colors.outline};
}

function coresSobreAzul({mode, disabled, buttonColor, textColor}: AspectoBotao) {
  const flCheio = mode === 'contained';
  if (disabled)
    return {fundo: flCheio ? '#FFFFFF33' : Colors.transparent, texto: Colors.lightGray, borda: Colors.gray};
  const texto = textColor ?? (flCheio ? Colors.cello : Colors.white);
  return {fundo: buttonColor ?? (flCheio ? Colors.white : Colors.transparent), texto, borda: texto};
}
