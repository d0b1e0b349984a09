/*
 * Shows a graduate whose diploma can be opened how to view it and how to have it validated. There
 * are two ways out, both through openAddress: the public validation page, linked within the text,
 * and the student's own diploma behind the button. The component loads nothing and keeps no state;
 * student, diploma and acceptance date come from the parent.
 */
import {StyleSheet, View} from 'react-native';

import type {StatusDiplomaDigital} from '@/api/main/lyceum/conclusaoTypes';
import type {DataHora} from '@/api/types';
import {dateUtil} from '@/core/dates/dateUtil';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {openAddress} from '@/shared/files/openAddress';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {SharedTextoH6Component} from '@/shared/texts/SharedTextoH6Component';
import {useTemaService} from '@/theme/useTemaService';
import {paginaDoDiploma} from './paginaDoDiploma';
import type {AlunoFormado} from './useDiplomaDigitalScreenState';

/**
 * Serves as both the visible text of the link and its target, so the two can't differ.
 */
const {validaDiplomaUrl} = EnvironmentConfig;

interface Props {
  /**
   * Supplies the ra and the course code for the diploma's address.
   */
  aluno: AlunoFormado;
  diploma: StatusDiplomaDigital;
  /** Missing if this diploma needs no signed minutes. */
  dhAceite?: DataHora | null;
}

/**
 * The address of the diploma is worked out at the press, from the props of the latest render, and
 * a missing course code goes in as empty text. The explanation is written as strings in braces
 * because JSX would collapse the line breaks and the space before the link. The link is nested in
 * the caption so that it flows with the sentence.
 */
export function DiplomaPronto({aluno, diploma, dhAceite}: Props) {
  const {colors} = useTemaService();
  // The sentence about the signature appears only if this gives a non-empty text.
  const assinadaEm = dateUtil().ddmmyy(dhAceite);
  return (
    <View style={styles.textos}>
      <SharedTextoCaptionComponent>
        {'Nesta tela, vamos redireciona-lo para sua representação visual do seu diploma digital. \n\n' +
          'A representação visual do seu diploma digital poderá ser validada no Portal de Consulta Pública de ' +
          'Diplomas da Drovenalia. \n\n' +
          'Para acessar, basta utilizar o QR Code do arquivo (contido no verso do documento) e inserir o código de ' +
          'validação presente também no documento, ou, acesse o link '}
        <SharedTextoCaptionComponent
          accessibilityRole="link"
          style={[styles.link, {color: colors.onSurface}]}
          onPress={() => void openAddress(validaDiplomaUrl)}>
          {validaDiplomaUrl}
        </SharedTextoCaptionComponent>
        {' e insira os seus dados.'}
        {assinadaEm && `\nAta assinada no dia ${assinadaEm}`}
      </SharedTextoCaptionComponent>
      <SharedTextoH6Component accessibilityRole="header">Acesse o seu diploma</SharedTextoH6Component>
      <SharedTextoCaptionComponent>
        {'Para acessar basta clicar no botão "Acessar diploma", e você será direcionado para visualização do ' +
          'diploma'}
      </SharedTextoCaptionComponent>
      <SharedButtonComponent
        onPress={() => void openAddress(paginaDoDiploma(aluno.ra, aluno.curso?.cdCurso ?? '', diploma))}>
        Acessar diploma
      </SharedButtonComponent>
    </View>
  );
}

/**
 * The link's colour isn't here because it depends on the theme and is known only at render time.
 */
const styles = StyleSheet.create({textos: {gap: 16}, link: {textDecorationLine: 'underline'}});
