/** A page can't tell whether a screen reader reads it. */
export const motion = {
  watch(listener: (mayMove: boolean) => void): () => void {
    const lessMotion = matchMedia('(prefers-reduced-motion: reduce)');
    const tell = () => listener(!lessMotion.matches);
    lessMotion.addEventListener('change', tell);
    tell();
    return () => lessMotion.removeEventListener('change', tell);
  },
};
