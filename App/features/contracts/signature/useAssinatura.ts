/*
 * Carries out the signature of an opened contract. The state from before is loaded first, enviar
 * sends the signature along with it and records the result in the app, and assinar turns the
 * outcome into the next screen or a failure notice. A minor's contract goes on to the waiting
 * screen, while an adult's is concluded at once.
 */
import {useState} from 'react';

import {avaApi} from '@/api/ava/AvaApi';
import {mainApi} from '@/api/main/MainApi';
import {useHoldScreen} from '@/core/hooks/useHoldScreen';
import {useLoad} from '@/core/hooks/useLoad';
import {useOnReopen} from '@/core/hooks/useOnReopen';
import {useOnTop} from '@/core/hooks/useOnTop';
import {announceSave} from '@/core/hooks/useReloadAfterSave';
import {useSend} from '@/core/hooks/useSend';
import {useWait} from '@/core/hooks/useWait';
import {replace, reset} from '@/core/navigation/navigate';
import {captureSession} from '@/core/session/captureSession';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {codigoDaRegra} from '../DaRegra';
import {contarAssinatura} from '../public/situacaoDoContrato';
import {assinaturaEmCurso, type Fim} from './assinaturaEmCurso';
import {avisos, FALHA_DA_ASSINATURA, FIM_DA_ASSINATURA} from './avisos';
import {concluirContrato} from './concluirContrato';
import type {DocumentoAberto} from './DocumentoAberto';
import {enviarAssinatura} from './enviarAssinatura';
import type {Contrato} from './lerContrato';
import {lerAntes} from './novaAssinatura';
import {contarNaLista} from './paginasDeDocumentos';
import {podeAssinarDocumento} from './podeAssinarDocumento';
import type {Preparo} from './prepararAssinatura';

/** Time to read why the signature has failed. */
const ATE_SAIR = 2000;

export function useAssinatura(
  params: DocumentoAberto,
  preparo: Preparo | undefined,
  buscarContrato: () => Promise<Contrato | undefined>,
) {
  const main = mainApi();
  const ava = avaApi();
  const {userDetail} = useGlobalContextService();
  const isOnTop = useOnTop();
  const wait = useWait();
  const [flSaindo, setFlSaindo] = useState(false);
  // If the signature's answer gets lost, this earlier state shows whether the signature has arrived.
  const antes = useLoad(async () => {
    // A document that can't be signed needs no earlier state, so no request is made for it.
    const data = podeAssinarDocumento(params.documento.status) ? await lerAntes(main) : undefined;
    return data ? {ok: true, data} : {ok: false};
  });
  // A screen that is shown again may start another signature, and the state from before the last
  // one would no longer fit.
  useOnReopen(() => {
    setFlSaindo(false);
    void antes.refresh();
  });

  async function enviar({signatario, flMenor}: Preparo): Promise<Fim> {
    const isCurrent = captureSession();
    const contrato = await buscarContrato();
    // Without a signer or a contract it fails before anything is sent.
    if (!signatario || !contrato) return {hasFailed: true};
    const {end} = await enviarAssinatura(main, ava, {
      documento: params.documento,
      contrato,
      signatario,
      flMenor,
      antes: antes.data,
    });
    // A signature that was sent in a session that has ended meanwhile is neither recorded nor told
    // as a failure.
    if (end !== 'enviado' || !isCurrent()) return {hasFailed: end === 'falhou'};
    contarAssinatura(flMenor ? 'aguardando' : 'assinado');
    // Has to happen before this task ends, because lerDocumentos waits for the end and then
    // corrects the list with it.
    contarNaLista(params.documento, flMenor);
    void main.removerLogsAssinaturaContrato();
    if (flMenor) {
      announceSave();
      return {tela: 'DocumentosAssinaturaAguardandoScreen'};
    }
    await concluirContrato(main, userDetail, codigoDaRegra(params), () => {
      if (isOnTop()) avisos.semTicket();
    });
    return {tela: 'AssinaturaConcluidaScreen'};
  }

  const {send, flEnviando} = useSend((pronto: Preparo) => assinaturaEmCurso.iniciar(() => enviar(pronto)));
  const tellIfAway = useHoldScreen(flEnviando);

  async function assinar() {
    if (!preparo) return;
    const {tela, hasFailed} = (await send(preparo)) ?? {};
    if (tela && !tellIfAway(...FIM_DA_ASSINATURA[tela])) replace(tela, params);
    // An outcome with neither a screen nor a failure ends here in silence.
    if (!hasFailed || tellIfAway(...FALHA_DA_ASSINATURA)) return;
    avisos.semAssinatura();
    if (!params.flOrigemRegraAcesso) return;
    // Stays set until the screen is left or opened again.
    setFlSaindo(true);
    wait(ATE_SAIR, () => reset('HomeScreen'));
  }
  return {assinar, flAssinando: flEnviando, flSaindo};
}
