/*
 * Chooses the body of the payment step. A message from `mensagemDoPagamento` replaces everything
 * else; without one, the row decides between sending a selfie and paying by boleto or card.
 */
import type {PropsDaEtapa} from '../../timeline/EtapaTimelineCaptacao';
import {TextoDaEtapa} from '../../timeline/TextoDaEtapa';
import {mensagemDoPagamento} from './mensagemDoPagamento';
import {PagamentoDisponivel} from './PagamentoDisponivel';
import {PrimeiraMensalidadeGratuita} from './PrimeiraMensalidadeGratuita';
import {useSelfie} from './useSelfie';

export function EtapaPagamentoComponent(props: PropsDaEtapa) {
  // `PrimeiraMensalidadeGratuita` would lose the photo, because it is unmounted while a message shows.
  const selfie = useSelfie(props);
  const mensagem = mensagemDoPagamento(props.rowData);
  if (mensagem) return <TextoDaEtapa>{mensagem}</TextoDaEtapa>;
  // The selfie state is handed down from here, so the photo outlives a switch to a message and
  // back.
  return props.rowData.flPrimeiraMensalidadeGratuita ? (
    <PrimeiraMensalidadeGratuita {...selfie} flSelfieIndeferido={props.rowData.flSelfieIndeferido} />
  ) : (
    <PagamentoDisponivel {...props} />
  );
}
