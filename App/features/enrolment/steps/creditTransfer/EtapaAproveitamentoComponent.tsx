/*
 * Shows the credit transfer step of the enrolment timeline. The outer component owns the state and
 * the bottom sheet, and `Conteudo` turns the enrolment's situation into a question, a notice, the
 * form, a result or nothing. The form asks for the sheet through a callback; the sheet hands back
 * a file with its type, which joins the documents in the shared state, and the form shows it on
 * the next render.
 */
import {useRef} from 'react';
import {StyleSheet, View} from 'react-native';

import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {type BottomSheetRef, SharedBottomSheetComponent} from '@/shared/sheets/SharedBottomSheetComponent';
import {SharedSeparatorComponent} from '@/shared/texts/SharedSeparatorComponent';
import {Colors} from '@/theme/Colors';
import type {PropsDaEtapa, SituacaoDaInscricao} from '../../timeline/EtapaTimelineCaptacao';
import {TextoDaEtapa} from '../../timeline/TextoDaEtapa';
import {PerguntaAproveitamento} from '../PerguntaAproveitamento';
import {AdicionarArquivoComponent} from './AdicionarArquivoComponent';
import {conteudoDoAproveitamento} from './conteudoDoAproveitamento';
import {FormularioDoAproveitamento} from './FormularioDoAproveitamento';
import {
  type EstadoDoAproveitamento,
  useEtapaAproveitamentoComponentState,
} from './useEtapaAproveitamentoComponentState';

export function EtapaAproveitamentoComponent(props: PropsDaEtapa) {
  const adicionarArquivo = useRef<BottomSheetRef>(null);
  const aproveitamento = useEtapaAproveitamentoComponentState(props);
  // Takes its parameters from `adicionar`, so the two signatures can't drift apart. The sheet
  // doesn't close itself after a choice, hence the call here.
  const onConcluir: typeof aproveitamento.adicionar = (...documento) => {
    aproveitamento.adicionar(...documento);
    adicionarArquivo.current?.close();
  };
  return (
    <>
      <SharedBottomSheetComponent
        ref={adicionarArquivo}
        component={AdicionarArquivoComponent}
        componentProps={{onConcluir}}
        maxHeight={0.9}
      />
      <Conteudo
        aproveitamento={aproveitamento}
        situacao={props.rowData}
        onSelecionarArquivo={() => adicionarArquivo.current?.open()}
      />
    </>
  );
}

interface Props {
  aproveitamento: EstadoDoAproveitamento;
  situacao: SituacaoDaInscricao;
  /**
   * Opens the bottom sheet, which lives outside `Conteudo` and so stays mounted whatever content
   * is shown.
   */
  onSelecionarArquivo: () => void;
}

function Conteudo({aproveitamento, situacao, onSelecionarArquivo}: Props) {
  const conteudo = conteudoDoAproveitamento(situacao);
  // Prepared once for the two places that show the form: alone, or below the result of an earlier
  // request.
  const formulario = {aproveitamento, onSelecionarArquivo, flPerguntar: !situacao.isSegurancaPublica};
  // The order matters to the types: with the other strings handled first, whatever isn't
  // `'RESULTADO'` must be the object with a text, so `conteudo.texto` can be read.
  if (conteudo === 'NADA') return null;
  if (conteudo === 'PERGUNTA') return <PerguntaAproveitamento {...aproveitamento.pergunta} />;
  if (conteudo === 'FORMULARIO') return <FormularioDoAproveitamento {...formulario} />;
  if (conteudo !== 'RESULTADO') return <TextoDaEtapa>{conteudo.texto}</TextoDaEtapa>;

  // The result is shown if either outcome is set, and this flag alone picks the wording. Should
  // both be set, the request is shown as denied, and the form says that another one can be made.
  const flIndeferido = situacao.flAproveitamentoIndeferido;
  return (
    <View style={styles.resultado}>
      <TextoDaEtapa>Aproveitamento {flIndeferido ? 'indeferido' : 'deferido'}.</TextoDaEtapa>
      <SharedButtonComponent
        isOnBlue
        mode="outlined"
        icon="open-in-new"
        onPress={aproveitamento.onVisualizarResultado}
        style={styles.botao}>
        resultado
      </SharedButtonComponent>
      <SharedSeparatorComponent marginVertical={5} color={Colors.white} />
      <FormularioDoAproveitamento {...formulario} flNovamente={flIndeferido} />
    </View>
  );
}

const styles = StyleSheet.create({resultado: {gap: 10}, botao: {alignSelf: 'flex-start'}});
