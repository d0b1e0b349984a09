/*
 * Gathers what the proof step needs to collect files and send them for analysis. A chosen file
 * enters the list of `useDocumentos` with a fixed label and document type, and sending builds the
 * form from that list. The credit transfer question travels along in `pergunta`, since this step
 * may show it too.
 */
import {dialog} from '@/core/platform/dialog';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import type {PropsDaEtapa} from '../../timeline/EtapaTimelineCaptacao';
import {usePerguntaAproveitamento} from '../PerguntaAproveitamento';
import {formularioDosDocumentos} from '../uploads/documentos';
import {useDocumentos, useEscolhaDeArquivo} from '../uploads/useDocumentos';
import {useEnvioDaEtapa} from '../uploads/useEnvioDaEtapa';

const COMPROVANTE = {
  dsLabel: 'Comprovante de Segurança Pública',
  cboTipoDocumento: 'COMPROVANTE_PAG',
};

export function useEtapaComprovanteVinculoComponentState(props: PropsDaEtapa) {
  // `adicionar` stays out of the returned object, so a view can add a file only through
  // `onSelecionarArquivo`, which attaches `COMPROVANTE` to it.
  const {adicionar, ...documentos} = useDocumentos();
  const {flEnviando, perguntarEEnviar} = useEnvioDaEtapa('comprovante', props);
  return {
    pergunta: usePerguntaAproveitamento(props),
    ...documentos,
    onSelecionarArquivo: useEscolhaDeArquivo({
      onEscolher: arquivo => adicionar(arquivo, COMPROVANTE),
      onSemArquivo: () => dialog.alert('Atenção', 'Não foi possível fazer o upload do arquivo.'),
    }),
    flEnviando,
    // The form is passed as a function, so nothing is built at the moment of the tap.
    onEnviarDocumentos: () =>
      perguntarEEnviar('Deseja enviar os documentos para análise?', () =>
        formularioDosDocumentos({
          inscricao: props.inscricao,
          Token: EnvironmentConfig.tokenUploadComprovanteVinculo,
          cboTipoDocumento2: 1,
          tipoSeed: 'analiseDeDocumentoSegurancaPublica',
          documentos: documentos.documentos,
        }),
      ),
  };
}

export type EstadoDoComprovante = ReturnType<typeof useEtapaComprovanteVinculoComponentState>;
