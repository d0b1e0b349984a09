import {avaApi, type AvaApiClient} from '@/api/ava/AvaApi';
import {mainApi, type MainApiClient} from '@/api/main/MainApi';
import {useLoadPages} from '@/core/hooks/useLoadPages';
import {useOnReopen} from '@/core/hooks/useOnReopen';
import {useOnTop} from '@/core/hooks/useOnTop';
import {useReloadAfterSave} from '@/core/hooks/useReloadAfterSave';
import {lookTwice} from '@/core/http/lookTwice';
import {screenEvents} from '@/core/log/screenEvents';
import {replace} from '@/core/navigation/navigate';
import type {DaRegra} from '../DaRegra';
import {situacaoDoContrato} from '../public/situacaoDoContrato';
import {assinaturaEmCurso, type TelaDoFim} from './assinaturaEmCurso';
import {CONTRATO} from './contrato';
import {situacaoNoServico} from './isAssinadoPeloResponsavel';
import {lerPendentes} from './paginasDeDocumentos';

const {logEvent, useLogOpening} = screenEvents('ListagemDocumentosScreen');

const NADA = {ok: true, data: {itens: [], hasMore: false}} as const;

/**
 * Loads the documents to sign for a student whom an access rule has sent here, because the rule asks for a signed
 * contract.
 *
 * 1. If the server's list contains documents to sign, the list is shown.
 * 2. If the list is empty or fails to load, and the contract isn't known to be signed, the contract is offered
 *    anyway.
 * 3. If the contract is signed or waits for the guardian, the screen that follows a signature opens.
 */
async function lerOuOferecerContrato(
  api: MainApiClient,
  ava: AvaApiClient,
  seguir: (tela: TelaDoFim) => void,
) {
  const tela = await assinaturaEmCurso.fim();
  if (tela) {
    seguir(tela);
    return NADA;
  }
  const resposta = await lerPendentes(api, 0);
  if (resposta.ok && resposta.data?.itens.length) return resposta;
  // Asks the academic system, and if that gives no result the signing service, whether the contract is already
  // signed. Otherwise the student might have to sign a second time.
  const situacao = (await lookTwice(() => situacaoDoContrato(api))) ?? (await situacaoNoServico(ava, api));
  if (situacao === undefined || situacao === 'assinar' || situacao === 'vencido')
    return {ok: true, data: {itens: [CONTRATO], hasMore: false}, isMakeshift: !resposta.ok} as const;
  // A contract that must be signed again has the status "signed" too. Only the list of documents shows that it must
  // be signed again. So if that list failed to load, the student sees the failure and can try again.
  if (!resposta.ok && situacao === 'assinado') return resposta;
  seguir('DocumentosAssinaturaAguardandoScreen');
  return NADA;
}

export function useListagemDocumentosState(origem: DaRegra | undefined) {
  const api = mainApi();
  const ava = avaApi();
  const isOnTop = useOnTop();
  const seguir = (tela: TelaDoFim) => {
    if (isOnTop()) replace(tela, {...origem, documento: CONTRATO});
  };
  const carga = useLoadPages(pagina =>
    pagina === 0 && origem?.flOrigemRegraAcesso
      ? lerOuOferecerContrato(api, ava, seguir)
      : lerPendentes(api, pagina),
  );
  useLogOpening();
  useOnReopen(() => {
    void logEvent('ACESSO A TELA');
    void carga.fetch();
  });
  useReloadAfterSave(carga);
  return {carga, registrar: logEvent};
}
