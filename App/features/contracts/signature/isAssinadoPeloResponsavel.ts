import type {AvaApiClient} from '../../../api/ava/AvaApi';
import type {MainApiClient} from '../../../api/main/MainApi';

type Ava = Pick<AvaApiClient, 'consultaContratoAssinado'>;
type Main = Pick<MainApiClient, 'getStatusDocumentacaoAssinatura'>;

const NAO_ASSINADO = ['O arquivo ainda não foi assinado', 'O arquivo ainda nao foi assinado'];

/** What an adult's contract answers too, signed or not. */
const SEM_ASSINATURA_EXTERNA = 'Não existe nenhuma assinatura externa para este aluno';

/** Whether the contract that this student waits for is signed. An answer that settles nothing is left to the documents. */
export async function isAssinadoPeloResponsavel(ava: Ava, main: Main): Promise<boolean> {
  const {ok, data, problem} = await ava.consultaContratoAssinado();
  if (!ok && problem !== 'UNEXPECTED_ANSWER') return false;
  const texto = ok ? (data ?? '') : '';
  if (NAO_ASSINADO.includes(texto)) return false;
  if (/\p{L}/u.test(texto) && texto !== SEM_ASSINATURA_EXTERNA) return true;
  const documentacao = await main.getStatusDocumentacaoAssinatura();
  return documentacao.ok && documentacao.data?.status === 'Assinado';
}
