import type {Page} from '@playwright/test';

interface Medida {
  violations: {nodes: {target: string[]; any: {data: {contrastRatio: number}}[]}[]}[];
}

declare const axe: {run: (options: object) => Promise<Medida>};

export const MEDIDOR = {path: require.resolve('axe-core/axe.min.js')};

/**
 * Lists the texts whose contrast with the background is too low for WCAG AA, each with its contrast. Disabled texts
 * and texts on pictures don't count. The test must first load `MEDIDOR` into the page.
 */
export const textosIlegiveis = (page: Page) =>
  page.evaluate(async () => {
    // Hides the empty, transparent layers in which the app shows toasts and the menu. They cover the whole page, and
    // the library can't measure texts below them.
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
        // Leaves out read-only fields and their labels. They count as disabled, but the library doesn't recognise
        // them.
        .filter(({elemento}) => !elemento.closest(':has(> input:read-only, > textarea:read-only)'))
        .map(
          ({elemento, contraste}) =>
            `"${elemento.textContent || elemento.getAttribute('placeholder')}" ${contraste}`,
        )
    );
  });
