/** A web page can't find out whether a screen reader is on. */
export const motion = {
  watch(listener: (mayMove: boolean) => void): () => void {
    const lessMotion = matchMedia('(prefers-reduced-motion: reduce)');
    const tell = () => listener(!lessMotion.matches);
    lessMotion.addEventListener('change', tell);
    tell();
    return () => lessMotion.removeEventListener('change', tell);
  },
};
