import type {PropsDaEtapa} from '../../timeline/EtapaTimelineCaptacao';
import {TextoDaEtapa} from '../../timeline/TextoDaEtapa';
import {mensagemDoPagamento} from './mensagemDoPagamento';
import {PagamentoDisponivel} from './PagamentoDisponivel';
import {PrimeiraMensalidadeGratuita} from './PrimeiraMensalidadeGratuita';
import {useSelfie} from './useSelfie';

/**
 * Lets the applicant pay the first monthly fee, or tells why that isn't possible yet. During some campaigns the first
 * month is free for applicants who send a selfie. The applicant then sends the selfie here instead of paying.
 */
export function EtapaPagamentoComponent(props: PropsDaEtapa) {
  // The selfie is kept here and not in `PrimeiraMensalidadeGratuita`, because that component is unmounted while the
  // step shows a message. The photo would be lost.
  const selfie = useSelfie(props);
  const mensagem = mensagemDoPagamento(props.rowData);
  if (mensagem) return <TextoDaEtapa>{mensagem}</TextoDaEtapa>;
  return props.rowData.flPrimeiraMensalidadeGratuita ? (
    <PrimeiraMensalidadeGratuita {...selfie} flSelfieIndeferido={props.rowData.flSelfieIndeferido} />
  ) : (
    <PagamentoDisponivel {...props} />
  );
}
