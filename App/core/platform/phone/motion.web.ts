/** On a phone `mayMove` is also false with a screen reader, which a web page can't notice. */
export const motion = {
  watch(listener: (mayMove: boolean) => void): () => void {
    const lessMotion = matchMedia('(prefers-reduced-motion: reduce)');
    const tell = () => listener(!lessMotion.matches);
    lessMotion.addEventListener('change', tell);
    tell();
    return () => lessMotion.removeEventListener('change', tell);
  },
};
