import {useEffect, useEffectEvent, useState} from 'react';

import type {DocumentoAssinatura} from '../../../api/main/lyceum/documentosTypes';
import {useMainApi} from '../../../api/main/MainApi';
import {useAoReabrir} from '../../../core/hooks/useAoReabrir';
import {useLoad} from '../../../core/hooks/useLoad';
import {useOnTop} from '../../../core/hooks/useOnTop';
import {useSend} from '../../../core/hooks/useSend';
import {useWait} from '../../../core/hooks/useWait';
import {eventosDaTela} from '../../../core/log/eventosDaTela';
import {navigate, replace, reset} from '../../../core/navigation/navigate';
import {useGlobalContextService} from '../../../core/session/GlobalContextProvider';
import {naSessao} from '../../../core/session/naSessao';
import {codigoDaRegra, type DaRegra} from '../DaRegra';
import {avisos} from './avisos';
import {concluirContrato} from './concluirContrato';
import {podeAssinarDocumento} from './podeAssinarDocumento';
import {prepararAssinatura, type Preparo} from './prepararAssinatura';
import {useContrato} from './useContrato';
import {useEnvioDaAssinatura} from './useEnvioDaAssinatura';

const {registrar, useAcessoTela} = eventosDaTela('DetalheDocumentoScreen');
const {registrar: registrarLeitura} = eventosDaTela('DOCS PARA ASSINATURA');

/** How long the student reads that the signature has failed. */
const ATE_SAIR = 2000;

export function useDetalheDocumentoState(params: DaRegra & {documento: DocumentoAssinatura}) {
  const {documento, ...origem} = params;
  const flPodeAssinar = podeAssinarDocumento(documento.status);
  const api = useMainApi();
  const {userDetail} = useGlobalContextService();
  const isOnTop = useOnTop();
  const wait = useWait();
  const enviarAssinatura = useEnvioDaAssinatura();
  const [flTermosAceitos, setFlTermosAceitos] = useState(false);
  const [flVoltou, setFlVoltou] = useState(false);
  const [flSaindo, setFlSaindo] = useState(false);

  const avisar = (aviso: () => void) => () => {
    if (isOnTop()) aviso();
  };
  const {buscarContrato, abrirContrato, flAbrindo} = useContrato(avisar(avisos.semContrato));
  const portal = useLoad(api.buscarUsuarioExistePortalParceiro);
  const {
    data: preparo,
    flFetching,
    flFalhou,
    fetch,
  } = useLoad(
    async () => {
      const resposta = await prepararAssinatura(api);
      // Whoever has no signer yet needs no contract either.
      return resposta.ok && resposta.data?.signatario && !(await buscarContrato()) ? {ok: false} : resposta;
    },
    {manual: true},
  );

  const completarCadastro = ({flMenor}: Preparo) =>
    navigate(flMenor ? 'DocumentosAssinaturaCadastroResponsavelScreen' : 'AtualizarDadosScreen', origem);
  async function carregar() {
    const carregado = await fetch();
    if (carregado && !carregado.signatario && isOnTop()) completarCadastro(carregado);
  }

  useAcessoTela();
  const aoAbrir = useEffectEvent(() => {
    if (flPodeAssinar) void carregar();
  });
  useEffect(() => aoAbrir(), []);
  useAoReabrir(() => {
    setFlSaindo(false);
    if (!flPodeAssinar || preparo?.signatario) return;
    setFlVoltou(true);
    void fetch();
  });

  function falhou() {
    if (!isOnTop()) return;
    avisos.semAssinatura();
    if (!origem.flOrigemRegraAcesso) return;
    setFlSaindo(true);
    wait(ATE_SAIR, () => reset('HomeScreen'));
  }

  const {send: assinar, flEnviando} = useSend(async () => {
    if (!preparo?.signatario) return;
    const isCurrent = naSessao();
    void registrar('CLICOU');
    const flAssinado = await enviarAssinatura(preparo, preparo.signatario, await buscarContrato());
    if (!isCurrent()) return;
    if (!flAssinado) return falhou();
    void api.removerLogsAssinaturaContrato();
    if (!preparo.flMenor)
      await concluirContrato(api, userDetail, codigoDaRegra(origem), avisar(avisos.semTicket));
    if (!isCurrent() || !isOnTop()) return;
    replace(preparo.flMenor ? 'DocumentosAssinaturaAguardandoScreen' : 'AssinaturaConcluidaScreen', params);
  });

  const flSemSignatario = flPodeAssinar && !preparo?.signatario;
  const flErro = flSemSignatario && !flFetching && (flFalhou || flVoltou);
  return {
    flPodeAssinar,
    flErro,
    flCarregando: flSemSignatario && !flErro,
    flHibrido: portal.data === 1,
    flTermosAceitos,
    flAbrindo,
    flAssinando: flEnviando,
    flSaindo,
    onTentarNovamente: () => (preparo && !flFalhou ? completarCadastro(preparo) : void carregar()),
    onAceitarTermosPress: () => setFlTermosAceitos(aceitos => !aceitos),
    onVisualizarContratoPress: () => {
      void registrarLeitura('CLICOU', {itemTela: 'IMPRIMIU CONTRATO', tipoConteudo: 'REGRA DE ACESSO'});
      void abrirContrato();
    },
    onHistoricoPress: () =>
      navigate('DocumentosAssinaturaHistoricoScreen', {documento: documento.documento ?? ''}),
    // A second tap still meets the screen on its way out.
    onAssinarPress: () => {
      if (isOnTop()) void assinar();
    },
  };
}
