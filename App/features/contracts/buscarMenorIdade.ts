import type {MainApiClient} from '../../api/main/MainApi';

/** Whether the student is under age; nothing when the answer tells no age. An empty one would make an adult a minor. */
export async function buscarMenorIdade(
  api: Pick<MainApiClient, 'getIdadeAluno'>,
): Promise<boolean | undefined> {
  const {ok, data} = await api.getIdadeAluno();
  return ok && data && data > 0 ? data < 18 : undefined;
}
