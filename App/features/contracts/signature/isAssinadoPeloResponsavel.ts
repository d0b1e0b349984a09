import type {AvaApiClient} from '../../../api/ava/AvaApi';
import {situacaoDoContrato} from '../public/situacaoDoContrato';

type Ava = Pick<AvaApiClient, 'consultaContratoAssinado'>;
type Main = Parameters<typeof situacaoDoContrato>[0];

const NAO_ASSINADO = ['O arquivo ainda não foi assinado', 'O arquivo ainda nao foi assinado'];

const semPontas = (texto = '') => texto.replace(/^[\s.]+|[\s.]+$/g, '');

/**
 * Whether the contract that this student waits for is signed; nothing where nobody can tell. Only "not yet" settles it:
 * an adult's contract has no guardian's signature, and whatever else comes may be an error. Then the documents tell, and
 * where they have no status "Assinado…" does; while the signing service doesn't answer, they can only tell that it is
 * signed.
 */
export async function isAssinadoPeloResponsavel(ava: Ava, main: Main): Promise<boolean | undefined> {
  const {ok, data, problem} = await ava.consultaContratoAssinado();
  const resposta = ok ? semPontas(data) : '';
  if (NAO_ASSINADO.includes(resposta)) return false;
  const situacao = await situacaoDoContrato(main, resposta.startsWith('Assinado') ? 'assinado' : undefined);
  if (situacao === 'assinado') return true;
  return situacao && (ok || problem === 'UNEXPECTED_ANSWER') ? false : undefined;
}
