import {useState} from 'react';

import {useMainApi} from '../../../api/main/MainApi';
import {useOnReopen} from '../../../core/hooks/useOnReopen';
import {useOnTop} from '../../../core/hooks/useOnTop';
import {useSend} from '../../../core/hooks/useSend';
import {useWait} from '../../../core/hooks/useWait';
import {replace, reset} from '../../../core/navigation/navigate';
import {useGlobalContextService} from '../../../core/session/GlobalContextProvider';
import {naSessao} from '../../../core/session/naSessao';
import {codigoDaRegra} from '../DaRegra';
import {assinaturaEmCurso, type Fim} from './assinaturaEmCurso';
import {avisos} from './avisos';
import {concluirContrato} from './concluirContrato';
import type {DocumentoAberto} from './DocumentoAberto';
import type {Contrato} from './lerContrato';
import type {Preparo} from './prepararAssinatura';
import {useEnvioDaAssinatura} from './useEnvioDaAssinatura';

/** How long the student reads that the signature has failed. */
const ATE_SAIR = 2000;

/** Signs the contract, and ends once everything after it has ended. */
export function useAssinatura(
  params: DocumentoAberto,
  preparo: Preparo | undefined,
  buscarContrato: () => Promise<Contrato | undefined>,
) {
  const api = useMainApi();
  const {userDetail} = useGlobalContextService();
  const isOnTop = useOnTop();
  const wait = useWait();
  const enviarAssinatura = useEnvioDaAssinatura();
  const [flSaindo, setFlSaindo] = useState(false);
  useOnReopen(() => setFlSaindo(false));

  /** Runs to its end for a student who has left the screen, not for one who has signed out. */
  async function enviar({signatario, ...quem}: Preparo): Promise<Fim> {
    const isCurrent = naSessao();
    const contrato = await buscarContrato();
    if (!signatario || !(await enviarAssinatura(quem, signatario, contrato)) || !isCurrent())
      return undefined;
    void api.removerLogsAssinaturaContrato();
    if (quem.flMenor) return 'DocumentosAssinaturaAguardandoScreen';
    await concluirContrato(api, userDetail, codigoDaRegra(params), () => {
      if (isOnTop()) avisos.semTicket();
    });
    return 'AssinaturaConcluidaScreen';
  }

  function falhou() {
    avisos.semAssinatura();
    if (!params.flOrigemRegraAcesso) return;
    setFlSaindo(true);
    wait(ATE_SAIR, () => reset('HomeScreen'));
  }

  const {send: assinar, flEnviando} = useSend(async () => {
    // A second tap still meets the screen on its way out.
    if (!preparo || !isOnTop()) return;
    const isCurrent = naSessao();
    const tela = await assinaturaEmCurso.iniciar(() => enviar(preparo));
    if (!isCurrent() || !isOnTop()) return;
    if (tela) replace(tela, params);
    else falhou();
  });
  return {assinar, flAssinando: flEnviando, flSaindo};
}
