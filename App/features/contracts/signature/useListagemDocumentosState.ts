/*
 * Decides what the list of documents to sign shows and when the student is sent on to another
 * screen instead. Ordinary pages come straight from the server's list. When an access rule brought
 * the student here, the first page goes through `lerOuOferecerContrato`, which asks in turn for a
 * signature in progress, the list and the state of the contract. It ends with the list, with the
 * contract alone, or with an empty page after calling `seguir`.
 */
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

/**
 * The answer after `seguir` was called: a successful, empty last page, so that no error appears
 * while the other screen takes over.
 */
const NADA = {ok: true, data: {itens: [], hasMore: false}} as const;

/** An access rule demands the signature, so the contract is offered even if the server's list lacks it. */
async function lerOuOferecerContrato(
  api: MainApiClient,
  ava: AvaApiClient,
  seguir: (tela: TelaDoFim) => void,
) {
  // Comes before the requests, since a signature in progress that ends with a screen makes the
  // list needless.
  const tela = await assinaturaEmCurso.fim();
  if (tela) {
    seguir(tela);
    return NADA;
  }
  const resposta = await lerPendentes(api, 0);
  if (resposta.ok && resposta.data?.itens.length) return resposta;
  // Otherwise the student might have to sign a second time.
  const situacao = (await lookTwice(() => situacaoDoContrato(api))) ?? (await situacaoNoServico(ava, api));
  // An unknown state also leads to the offer, so that a failed lookup doesn't lock the student
  // out. If the list failed and the state is 'vencido', the page holds `CONTRATO` alone and
  // `isMakeshift` is true; if the list loaded but was empty, `isMakeshift` is false.
  if (situacao === undefined || situacao === 'assinar' || situacao === 'vencido')
    return {ok: true, data: {itens: [CONTRATO], hasMore: false}, isMakeshift: !resposta.ok} as const;
  // Only the list, which failed to load, tells whether a signed contract must be signed again.
  if (!resposta.ok && situacao === 'assinado') return resposta;
  // Reached with 'aguardando', for example, or with 'assinado' when the list did load and was
  // empty.
  seguir('DocumentosAssinaturaAguardandoScreen');
  return NADA;
}

export function useListagemDocumentosState(origem: DaRegra | undefined) {
  const api = mainApi();
  const ava = avaApi();
  const isOnTop = useOnTop();
  const seguir = (tela: TelaDoFim) => {
    // The answers may arrive after the student has opened another screen, which `replace` would
    // otherwise take away.
    if (isOnTop()) replace(tela, {...origem, documento: CONTRATO});
  };
  // Pages after the first skip the rule. The contract offered alone and `NADA` both say `hasMore:
  // false`, so a further page can only follow a real list.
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
