import type {DocumentoAssinatura} from '../../../api/main/lyceum/documentosTypes';
import {type MainApiClient, useMainApi} from '../../../api/main/MainApi';
import {useAoReabrir} from '../../../core/hooks/useAoReabrir';
import {useLoadPages} from '../../../core/hooks/useLoadPages';
import {eventosDaTela} from '../../../core/log/eventosDaTela';
import {situacaoDoContrato} from '../public/situacaoDoContrato';
import {lerPendentes} from './paginasDeDocumentos';

const {registrar, useAcessoTela} = eventosDaTela('ListagemDocumentosScreen');

const CONTRATO: DocumentoAssinatura = {
  documento: 'TBR_ALUNO_CONTRATO',
  status: 'Não Entregue',
  comentario: null,
};

/** The contract's rule must be fulfilled also when the server lists no document, or can't list them. */
async function lerOuOferecerContrato(api: MainApiClient) {
  const resposta = await lerPendentes(api, 0);
  if (resposta.ok && resposta.data?.itens.length) return resposta;
  const situacao = await situacaoDoContrato(api);
  const flAssinavel = situacao === undefined || situacao === 'assinar' || situacao === 'vencido';
  return {ok: true, data: {itens: flAssinavel ? [CONTRATO] : [], temMais: false}} as const;
}

export function useListagemDocumentosState(flOrigemRegraAcesso: boolean) {
  const api = useMainApi();
  const carga = useLoadPages(pagina =>
    pagina === 0 && flOrigemRegraAcesso ? lerOuOferecerContrato(api) : lerPendentes(api, pagina),
  );
  useAcessoTela();
  useAoReabrir(() => {
    void registrar('ACESSO A TELA');
    void carga.fetch();
  });
  return {carga, registrar};
}
