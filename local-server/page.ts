import {answer, type Handler} from './call.ts';

/** A page that the app links to and doesn't draw itself. */
export const page =
  (title: string, text = 'Esta página representa um endereço fora do aplicativo.'): Handler =>
  () =>
    answer(
      200,
      `<!doctype html><html lang="pt-BR"><meta charset="utf-8">
<meta name="viewport" content="width=device-width"><title>${title}</title>
<style>body{font-family:sans-serif;margin:2rem;color:#1b3d63}</style><h1>${title}</h1><p>${text}</p></html>`,
      {'Content-Type': 'text/html; charset=utf-8'},
    );
