import type {MainApiClient} from '@/api/main/MainApi';

/** Undefined if the age is missing or 0: a minor would count as an adult, or an adult as a minor. */
export async function buscarMenorIdade(
  api: Pick<MainApiClient, 'getIdadeAluno'>,
): Promise<boolean | undefined> {
  const {ok, data} = await api.getIdadeAluno();
  return ok && data && data > 0 ? data < 18 : undefined;
}
