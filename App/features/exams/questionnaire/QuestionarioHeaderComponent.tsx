/*
 * Shows the head of a questionnaire in a static, expanded panel: its dates, a possible notice
 * about the release of grades and, if `mostrarNota` is set, the maximum and obtained grades. Dates
 * and grades come prepared from `dadosDoCabecalho`, while the notice depends on a separate request
 * made here.
 */
import {type ReactNode, useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import type {Questionario} from '@/api/main/ensino/questionariosTypes';
import {mainApi} from '@/api/main/MainApi';
import {CustomAccordionComponent} from '@/shared/accordions/CustomAccordionComponent';
import {AlertText} from '@/shared/alerts/AlertText';
import {SharedSeparatorComponent} from '@/shared/texts/SharedSeparatorComponent';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {Colors} from '@/theme/Colors';
import {datasDoCabecalho, notaEscrita, notaObtida} from './dadosDoCabecalho';

export function QuestionarioHeaderComponent({questionario}: {questionario: Questionario}) {
  // False until the reply arrives, so the rest of the panel doesn't wait for the request and the
  // notice may appear a little later.
  const flCondicionada = useNotaCondicionada(questionario);
  // A `valorQuestionario` of 0 is treated like a missing one and shows a dash.
  const {descricao, mostrarNota, valorQuestionario} = questionario;
  return (
    <CustomAccordionComponent
      isStatic
      expanded
      titulo={descricao ?? ''}
      renderAccordionContent={() => (
        <View style={styles.conteudo}>
          <AlertText tipo="warning" texto="Considerar horário de Brasília" />
          {datasDoCabecalho(questionario).map(({rotulo, valor}) => (
            <Dado key={rotulo} rotulo={rotulo}>
              <Valor>{valor}</Valor>
            </Dado>
          ))}
          {flCondicionada && (
            <SharedTextoBody1Component cor={Colors.redRibbon}>
              O lançamento das notas está condicionado a entrega e deferimento das documentações de estágio.
            </SharedTextoBody1Component>
          )}
          {mostrarNota && (
            <>
              <Dado rotulo="Nota máxima">
                <Valor>{valorQuestionario ? notaEscrita(valorQuestionario) : '-'}</Valor>
              </Dado>
              <SharedSeparatorComponent marginVertical={0} />
              <Dado rotulo="Nota obtida">
                <Nota questionario={questionario} />
              </Dado>
            </>
          )}
        </View>
      )}
    />
  );
}

/**
 * Asks the server whether the notice about the grades applies. Only a successful reply with
 * exactly `true` sets the flag, so a failed request simply shows no notice. The effect depends on
 * the whole object, so a reloaded questionnaire asks again even if its id is the same.
 */
function useNotaCondicionada(questionario: Questionario): boolean {
  const api = mainApi();
  const [flCondicionada, setCondicionada] = useState(false);
  useEffect(() => {
    void api
      .getFlagExibirMensagemCondicionadaQuestionario(questionario.idQuestionario)
      .then(({ok, data}) => ok && data === true && setCondicionada(true));
  }, [api, questionario]);
  return flCondicionada;
}

/**
 * Takes children and not a text, because the obtained grade may put an alert or a badge under its
 * label.
 */
const Dado = ({rotulo, children}: {rotulo: string; children: ReactNode}) => (
  <View>
    <SharedTextoBody1Component>{rotulo}</SharedTextoBody1Component>
    {children}
  </View>
);

/**
 * Accepts only a string, so numbers and dates must be formatted before they get here.
 */
const Valor = ({children}: {children: string}) => (
  <SharedTextoBody1Component isCaption>{children}</SharedTextoBody1Component>
);

/**
 * Returning on the two plain strings first leaves the object form, whose `nota` is drawn in the
 * badge.
 */
function Nota({questionario}: {questionario: Questionario}) {
  const obtida = notaObtida(questionario);
  if (obtida === 'semNota') return <Valor>-</Valor>;
  if (obtida === 'aguardando') return <AlertText tipo="info" texto="Não avaliado, aguarde a correção." />;
  return (
    <View style={styles.nota}>
      <SharedTextoBody1Component style={styles.textoNota}>{obtida.nota}</SharedTextoBody1Component>
    </View>
  );
}

const styles = StyleSheet.create({
  conteudo: {padding: 10, gap: 10},
  nota: {
    alignSelf: 'flex-start',
    marginTop: 5,
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 20,
    backgroundColor: Colors.cello,
  },
  textoNota: {color: Colors.white},
});
