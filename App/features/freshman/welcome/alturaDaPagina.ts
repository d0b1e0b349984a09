/**
 * The script posts a page's height as text, and alturaDaPagina reads it back.
 */
export const MEDIR = 'window.ReactNativeWebView.postMessage(String(document.documentElement.scrollHeight));';

export function alturaDaPagina(mensagem: string): number {
  const altura = Number(mensagem);
  // Number('olá') is NaN and Number('-5') is -5; both end as 0.
  return Number.isFinite(altura) && altura > 0 ? altura : 0;
}
