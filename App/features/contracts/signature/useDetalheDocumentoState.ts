/*
 * Joins the parts of the document screen: loading the contract, preparing the signer, and signing.
 * Their states are spread into one object together with the accepted terms and the handlers of the
 * buttons.
 */
import {useState} from 'react';

import {mainApi} from '@/api/main/MainApi';
import {useLoad} from '@/core/hooks/useLoad';
import {useOnTop} from '@/core/hooks/useOnTop';
import {screenEvents} from '@/core/log/screenEvents';
import {navigate} from '@/core/navigation/navigate';
import {avisos} from './avisos';
import type {DocumentoAberto} from './DocumentoAberto';
import {podeAssinarDocumento} from './podeAssinarDocumento';
import {useAssinatura} from './useAssinatura';
import {useContrato} from './useContrato';
import {usePreparo} from './usePreparo';

const {logEvent, useLogOpening} = screenEvents('DetalheDocumentoScreen');
const {logEvent: registrarLeitura} = screenEvents('DOCS PARA ASSINATURA');

export function useDetalheDocumentoState(params: DocumentoAberto) {
  const {documento} = params;
  const isOnTop = useOnTop();
  const portal = useLoad(mainApi().buscarUsuarioExistePortalParceiro);
  const [flTermosAceitos, setFlTermosAceitos] = useState(false);
  const {buscarContrato, abrirContrato, flAbrindo} = useContrato(() => {
    // Opening takes a while, so the notice is left out if another screen is on top by then.
    if (isOnTop()) avisos.semContrato();
  });
  // The same buscarContrato goes to the preparation and to the signature, so a contract that one
  // of them has found is there for the other.
  const {preparo, ...carga} = usePreparo(params, buscarContrato);
  const {assinar, ...assinatura} = useAssinatura(params, preparo, buscarContrato);
  useLogOpening();

  return {
    ...carga,
    ...assinatura,
    flPodeAssinar: podeAssinarDocumento(documento.status),
    flHibrido: portal.data === 1,
    flTermosAceitos,
    flAbrindo,
    onAceitarTermosPress: () => setFlTermosAceitos(aceitos => !aceitos),
    onVisualizarContratoPress: () => {
      // The log entry isn't awaited, so a slow one doesn't hold up the contract.
      void registrarLeitura('CLICOU', {itemTela: 'IMPRIMIU CONTRATO', tipoConteudo: 'REGRA DE ACESSO'});
      void abrirContrato();
    },
    onHistoricoPress: () =>
      navigate('DocumentosAssinaturaHistoricoScreen', {documento: documento.documento ?? ''}),
    onAssinarPress: () => {
      void logEvent('CLICOU');
      void assinar();
    },
  };
}
