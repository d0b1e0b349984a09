/**
 * Shortens a name to two initials or to its first and last words. Both start from the words
 * between white space, so extra spaces don't count.
 */
type Name = string | null | undefined;

const wordsOf = (name: Name) =>
  String(name ?? '')
    .split(/\s+/)
    .filter(Boolean);

export function siglasNomeUsuario(name: Name): string {
  const words = wordsOf(name);
  if (words.length === 0) return '--';
  // A single word gives its first two letters: 'joão' becomes 'JO', and 'x' only 'X'.
  const second = words.length > 1 ? words[words.length - 1].charAt(0) : words[0].charAt(1);
  return (words[0].charAt(0) + second).toUpperCase();
}

export function primeiroUltimoNome(name: Name): string {
  const words = wordsOf(name);
  return words.length > 1 ? `${words[0]} ${words[words.length - 1]}` : (words[0] ?? '');
}
