import type {MainApiClient} from '@/api/main/MainApi';

/**
 * Whether the student is under 18. Gives undefined if the server sends no age: an empty age would otherwise count as
 * 0 and make an adult a minor.
 */
export async function buscarMenorIdade(
  api: Pick<MainApiClient, 'getIdadeAluno'>,
): Promise<boolean | undefined> {
  const {ok, data} = await api.getIdadeAluno();
  return ok && data && data > 0 ? data < 18 : undefined;
}
