/** JavaScript for the web page, which sends the page's height to the app. */
export const MEDIR = 'window.ReactNativeWebView.postMessage(String(document.documentElement.scrollHeight));';

/** Reads the height from a message of the web page. Any other message gives 0. */
export function alturaDaPagina(mensagem: string): number {
  const altura = Number(mensagem);
  return Number.isFinite(altura) && altura > 0 ? altura : 0;
}
