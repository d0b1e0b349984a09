import type {Page} from '@playwright/test';

interface Medida {
  violations: {nodes: {target: string[]; any: {data: {contrastRatio: number}}[]}[]}[];
}

declare const axe: {run: (options: object) => Promise<Medida>};

export const MEDIDOR = {path: require.resolve('axe-core/axe.min.js')};

/** The page must have loaded `MEDIDOR`. */
export const textosIlegiveis = (page: Page) =>
  page.evaluate(async () => {
    // The empty layers for toasts and the menu cover the whole page, and axe can't measure texts below them.
    for (const camada of document.querySelectorAll<HTMLElement>('div:empty, div:not(:has(:not(div)))')) {
      const {position, backgroundColor} = getComputedStyle(camada);
      if (position === 'absolute' && backgroundColor === 'rgba(0, 0, 0, 0)' && !camada.textContent)
        camada.style.visibility = 'hidden';
    }
    const {violations} = await axe.run({
      runOnly: ['color-contrast'],
      resultTypes: ['violations'],
    });
    return (
      violations
        .flatMap(({nodes}) => nodes)
        .map(({target: [seletor], any: [{data}]}) => ({
          elemento: document.querySelector<HTMLElement>(seletor),
          contraste: data.contrastRatio,
        }))
        // The page may have lost an element since axe named it.
        .filter((texto): texto is {elemento: HTMLElement; contraste: number} => texto.elemento !== null)
        // Read-only fields and their labels count as disabled, which axe doesn't recognise.
        .filter(({elemento}) => !elemento.closest(':has(> input:read-only, > textarea:read-only)'))
        .map(
          ({elemento, contraste}) =>
            `"${elemento.textContent || elemento.getAttribute('placeholder')}" ${contraste}`,
        )
    );
  });
