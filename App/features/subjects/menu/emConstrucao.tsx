import {TelaEmConstrucao} from '../../../navigation/TelaEmConstrucao';

/** Contents of a subject that aren't built yet, by their name. */
export const conteudosPorConstruir = new Set<string>();

export function emConstrucao(name: string) {
  conteudosPorConstruir.add(name);
  const route = {name};
  return function EmConstrucao() {
    return <TelaEmConstrucao route={route} />;
  };
}
