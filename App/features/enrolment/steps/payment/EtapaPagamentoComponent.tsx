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
