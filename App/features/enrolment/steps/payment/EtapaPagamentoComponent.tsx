import type {PropsDaEtapa} from '../../timeline/EtapaTimelineCaptacao';
import {TextoDaEtapa} from '../../timeline/TextoDaEtapa';
import {mensagemDoPagamento} from './mensagemDoPagamento';
import {PagamentoDisponivel} from './PagamentoDisponivel';
import {PrimeiraMensalidadeGratuita} from './PrimeiraMensalidadeGratuita';
import {useSelfie} from './useSelfie';

/** The first monthly fee: to be paid, free for a selfie, or why it isn't open. */
export function EtapaPagamentoComponent(props: PropsDaEtapa) {
  // Above what depends on the other steps, so that the photo outlasts their changes.
  const selfie = useSelfie(props);
  const mensagem = mensagemDoPagamento(props.rowData);
  if (mensagem) return <TextoDaEtapa>{mensagem}</TextoDaEtapa>;
  return props.rowData.flPrimeiraMensalidadeGratuita ? (
    <PrimeiraMensalidadeGratuita {...selfie} flSelfieIndeferido={props.rowData.flSelfieIndeferido} />
  ) : (
    <PagamentoDisponivel {...props} />
  );
}
