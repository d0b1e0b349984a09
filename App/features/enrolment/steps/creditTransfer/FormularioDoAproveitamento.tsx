/*
 * Draws the credit transfer form, in which each stage opens the next. A file can be selected after
 * a type of course is chosen, the first document brings up the declaration and the send button,
 * and that button works once the declaration is accepted. The form keeps no state of its own: it
 * reads and changes the step's state through `aproveitamento`.
 */
import {StyleSheet, View} from 'react-native';

import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {CustomSelectMenu} from '@/shared/fields/CustomSelectMenu';
import {TextoDaEtapa} from '../../timeline/TextoDaEtapa';
import {OpcaoDaEtapa} from '../OpcaoDaEtapa';
import {PerguntaAproveitamento} from '../PerguntaAproveitamento';
import {DocumentosParaEnviar} from '../uploads/DocumentosParaEnviar';
import {tiposCurso} from './tipos';
import type {EstadoDoAproveitamento} from './useEtapaAproveitamentoComponentState';

/**
 * Label of the checkbox that has to be checked before the documents can be sent.
 */
const DECLARACAO =
  'Declaro que estou ciente de que o documento apresentado neste ato deve ser regularizado no prazo de até 90 dias contados da efetivação de matrícula, juntamente com os demais documentos exigidos, para fins de manutenção da matrícula ativa e conservação da data prevista de conclusão regular do curso.';

interface Props {
  /**
   * Also spread whole into `DocumentosParaEnviar`, so renaming a field in the hook can affect that
   * list as well.
   */
  aproveitamento: EstadoDoAproveitamento;
  onSelecionarArquivo: () => void;
  /** False for public security, where the step with the proof of employment asks about credit transfer. */
  flPerguntar: boolean;
  /**
   * Changes the wording alone, by putting a sentence about asking again before the label of the
   * menu.
   */
  flNovamente?: boolean;
}

export function FormularioDoAproveitamento({
  aproveitamento,
  onSelecionarArquivo,
  flPerguntar,
  flNovamente = false,
}: Props) {
  // With one document and the declaration unchecked, the send button is visible but disabled.
  // While sending it is disabled too, so a second press can't start another upload. Removing the
  // last document hides the declaration but doesn't reset `flAceiteAproveitamento`, so after a new
  // file is added the box shows its earlier state.
  const {tipoCurso, documentos, flEnviando, flAceiteAproveitamento} = aproveitamento;
  return (
    <View style={styles.formulario}>
      {flPerguntar && <PerguntaAproveitamento {...aproveitamento.pergunta} />}
      <TextoDaEtapa>
        {flNovamente && 'Você pode solicitar novamente. '}O curso para o qual está sendo solicitado o
        aproveitamento de estudos é:
      </TextoDaEtapa>
      <CustomSelectMenu
        mode="flat"
        multiline
        placeholder="Tipo de curso"
        data={tiposCurso}
        labelExtractor={({dsLabel}) => dsLabel}
        valueExtractor={({dsLabel}) => dsLabel}
        value={tipoCurso?.dsLabel}
        onChangeText={(_, posicao) => aproveitamento.onSelecionarTipoCurso(tiposCurso[posicao])}
      />
      {documentos.length > 0 && <DocumentosParaEnviar {...aproveitamento} />}
      <SharedButtonComponent isOnBlue icon="plus" disabled={!tipoCurso} onPress={onSelecionarArquivo}>
        Selecionar arquivo
      </SharedButtonComponent>
      {documentos.length > 0 && (
        <>
          <OpcaoDaEtapa
            dsOpcao={DECLARACAO}
            checked={flAceiteAproveitamento}
            onPress={aproveitamento.onAceitePress}
          />
          <SharedButtonComponent
            isOnBlue
            icon="upload"
            loading={flEnviando}
            disabled={flEnviando || !flAceiteAproveitamento}
            onPress={aproveitamento.onEnviarDocumentos}>
            Enviar
          </SharedButtonComponent>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({formulario: {gap: 10}});
