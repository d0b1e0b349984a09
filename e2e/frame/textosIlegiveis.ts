import type {Page} from '@playwright/test';

interface Medida {
  violations: {nodes: {target: string[]; any: {data: {contrastRatio: number}}[]}[]}[];
}

declare const axe: {run: (options: object) => Promise<Medida>};

export const MEDIDOR = {path: require.resolve('axe-core/axe.min.js')};

/**
 * The texts that WCAG AA calls too pale for their ground, with their contrast. Disabled ones and those over a picture
 * don't count. The page needs `MEDIDOR`.
 */
export const textosIlegiveis = (page: Page) =>
  page.evaluate(async () => {
    // The layers for toasts and the menu lie over everything, and hide it from the library though they show nothing.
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
          elemento: document.querySelector<HTMLElement>(seletor)!,
          contraste: data.contrastRatio,
        }))
        // The library doesn't take a field that can't be typed into for a disabled one, nor its label.
        .filter(({elemento}) => !elemento.closest(':has(> input:read-only, > textarea:read-only)'))
        .map(
          ({elemento, contraste}) =>
            `"${elemento.textContent || elemento.getAttribute('placeholder')}" ${contraste}`,
        )
    );
  });
