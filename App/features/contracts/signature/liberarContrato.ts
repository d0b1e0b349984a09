import type {MainApiClient} from '../../../api/main/MainApi';
import {eventosDaTela} from '../../../core/log/eventosDaTela';
import {naSessao} from '../../../core/session/naSessao';

type Api = Pick<MainApiClient, 'verificaStatusRegra' | 'deleteRegra'>;

const PRIMEIRO_ACESSO = 'PRIMEIRO_ACESSO_ASSINATURA_CONTRATO';
const REASSINATURA = 'REASSINATURA_CONTRATO';

const {registrar} = eventosDaTela('REGRA ACESSO ACEITE CONTRATO');

/**
 * Takes the contract's rules off a student whose contract is signed, and `cdRegra`, the one that led there. One that
 * stays asks again at the next login.
 */
export async function liberarContrato(api: Api, cdRegra = PRIMEIRO_ACESSO): Promise<void> {
  const isCurrent = naSessao();
  const {status} = await api.verificaStatusRegra(REASSINATURA);
  if (!isCurrent()) return;
  const restantes = [...(status === 200 ? [REASSINATURA] : []), cdRegra, PRIMEIRO_ACESSO];
  let flLiberado = true;
  for (const regra of new Set(restantes)) {
    const {ok} = await api.deleteRegra(regra);
    if (!isCurrent()) return;
    flLiberado &&= ok || regra === REASSINATURA;
  }
  if (flLiberado) void registrar('ACEITOU', {itemTela: 'ACEITAR CONTRATO', tipoConteudo: 'REGRA DE ACESSO'});
}
