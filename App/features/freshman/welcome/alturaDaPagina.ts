/** Tells the app how high the page is. */
export const MEDIR = 'window.ReactNativeWebView.postMessage(String(document.documentElement.scrollHeight));';

/** The height in a message of the page; 0 for whatever else it says. */
export function alturaDaPagina(mensagem: string): number {
  const altura = Number(mensagem);
  return Number.isFinite(altura) && altura > 0 ? altura : 0;
}
