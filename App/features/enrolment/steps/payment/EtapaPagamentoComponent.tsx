import type {PropsDaEtapa} from '../../timeline/EtapaTimelineCaptacao';
import {TextoDaEtapa} from '../../timeline/TextoDaEtapa';
import {mensagemDoPagamento} from './mensagemDoPagamento';
import {PagamentoDisponivel} from './PagamentoDisponivel';
import {PrimeiraMensalidadeGratuita} from './PrimeiraMensalidadeGratuita';
import {useSelfie} from './useSelfie';

/**
 * The step of the first monthly fee. The applicant can pay it, gets it free for a selfie, or reads why it can't be
 * paid yet.
 */
export function EtapaPagamentoComponent(props: PropsDaEtapa) {
  // Called here and not in the component that shows the selfie, so that the photo isn't lost when the other steps
  // change what is shown here.
  const selfie = useSelfie(props);
  const mensagem = mensagemDoPagamento(props.rowData);
  if (mensagem) return <TextoDaEtapa>{mensagem}</TextoDaEtapa>;
  return props.rowData.flPrimeiraMensalidadeGratuita ? (
    <PrimeiraMensalidadeGratuita {...selfie} flSelfieIndeferido={props.rowData.flSelfieIndeferido} />
  ) : (
    <PagamentoDisponivel {...props} />
  );
}
