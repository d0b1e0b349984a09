/*
 * Shows the step in which public security staff prove their employment. The hook holds the
 * documents and the upload, while `conteudoDoComprovante` reads the enrolment's situation and
 * decides between nothing, the credit transfer question, a notice and the form. `Formulario` then
 * lists the accepted documents, the chosen files and the buttons, working on the hook's state
 * without any of its own.
 */
import {StyleSheet, View} from 'react-native';

import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import type {PropsDaEtapa} from '../../timeline/EtapaTimelineCaptacao';
import {TextoDaEtapa} from '../../timeline/TextoDaEtapa';
import {PerguntaAproveitamento} from '../PerguntaAproveitamento';
import {DocumentosParaEnviar} from '../uploads/DocumentosParaEnviar';
import {conteudoDoComprovante} from './conteudoDoComprovante';
import {
  type EstadoDoComprovante,
  useEtapaComprovanteVinculoComponentState,
} from './useEtapaComprovanteVinculoComponentState';

/**
 * Each line is rendered as its own text and is also its React key, so the lines must differ.
 */
const DOCUMENTOS = [
  'Você pode comprovar o vínculo nos enviando um dos documentos abaixo:',
  '• Carteira funcional (documento de identificação do servidor);',
  '• Declaração atualizada de vínculo emitida pelo órgão de segurança pública;',
  '• Termo de posse de servidor público.',
];

export function EtapaComprovanteVinculoComponent(props: PropsDaEtapa) {
  // Called before the early returns below, as React needs the hooks to run in the same order on
  // every render, even when nothing is shown.
  const comprovante = useEtapaComprovanteVinculoComponentState(props);
  const conteudo = conteudoDoComprovante(props.rowData);
  if (conteudo === 'NADA') return null;
  if (conteudo === 'PERGUNTA') return <PerguntaAproveitamento {...comprovante.pergunta} />;
  // `'NADA'` and `'PERGUNTA'` are gone by now, so a value other than `'FORMULARIO'` is the object
  // with the notice.
  if (conteudo !== 'FORMULARIO') return <TextoDaEtapa>{conteudo.texto}</TextoDaEtapa>;
  return (
    <Formulario
      comprovante={comprovante}
      flIndeferido={Boolean(props.rowData.flComprovanteVinculoIndeferido)}
    />
  );
}

interface Props {
  comprovante: EstadoDoComprovante;
  /**
   * The situation's flag may be undefined, so the caller converts it with `Boolean`. It adds a
   * heading about the denial above the form, which otherwise stays the same.
   */
  flIndeferido: boolean;
}

function Formulario({comprovante, flIndeferido}: Props) {
  // The send button appears with the first document and is disabled during the upload, which
  // prevents a second one from starting. Files can still be selected in that time, as the other
  // button has no such condition.
  const {documentos, flEnviando, onSelecionarArquivo, onEnviarDocumentos} = comprovante;
  return (
    <View style={styles.formulario}>
      {flIndeferido && <TextoDaEtapa style={styles.negrito}>Comprovante indeferido.</TextoDaEtapa>}
      {DOCUMENTOS.map(linha => (
        <TextoDaEtapa key={linha}>{linha}</TextoDaEtapa>
      ))}
      {documentos.length > 0 && <DocumentosParaEnviar {...comprovante} />}
      <View style={styles.botoes}>
        <SharedButtonComponent isOnBlue icon="plus" onPress={onSelecionarArquivo} style={styles.botao}>
          Selecionar arquivo
        </SharedButtonComponent>
        {documentos.length > 0 && (
          <SharedButtonComponent
            isOnBlue
            icon="upload"
            loading={flEnviando}
            disabled={flEnviando}
            onPress={onEnviarDocumentos}
            style={styles.botao}>
            Enviar
          </SharedButtonComponent>
        )}
      </View>
    </View>
  );
}

/**
 * Both buttons grow to share the row, a lone one fills it, and they wrap onto two lines if they
 * don't fit side by side.
 */
const styles = StyleSheet.create({
  formulario: {gap: 10},
  negrito: {fontWeight: 'bold'},
  botoes: {flexDirection: 'row', flexWrap: 'wrap', gap: 10},
  botao: {flexGrow: 1},
});
