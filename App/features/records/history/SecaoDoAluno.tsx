/*
 * Renders one titled block of the student's data, such as the general or the registration data.
 * The block loads the record itself and passes it to the linhas function it was given, which
 * decides on the labels, their order and the text. The result is a list of lines, each with one or
 * more fields side by side, so this component needs no knowledge of the single fields.
 */
import {StyleSheet, View} from 'react-native';

import type {DadosGeraisECadastrais} from '@/api/main/lyceum/cadastroTypes';
import type {LoadAnswer} from '@/core/basics/settle';
import {useLoad} from '@/core/hooks/useLoad';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedListagemPlaceHolderComponent} from '@/shared/lists/SharedListagemPlaceHolderComponent';
import {LoadedContent} from '@/shared/screens/LoadedContent';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {SharedTextoH6Component} from '@/shared/texts/SharedTextoH6Component';
import {useHistoricoAcademicoService} from '../public/useHistoricoAcademicoService';
import type {Linha} from './dadosDoAluno';

interface Props {
  titulo: string;
  /**
   * Each line needs at least one field, as the first label of a line becomes its React key. Those
   * first labels must differ within a section, and so must the labels within a line.
   */
  linhas: (dados: DadosGeraisECadastrais) => Linha[];
  textoFalha: string;
}

/** Each section loads by itself, so that a failure affects only that section. */
export function SecaoDoAluno({titulo, linhas, textoFalha}: Props) {
  const {getDadosGeraisECadastrais} = useHistoricoAcademicoService();
  // The service answers with a list, of which only the first record is used. An empty list counts
  // as a failure, so the section shows textoFalha instead of calling linhas without a record.
  const carga = useLoad(async (): Promise<LoadAnswer<DadosGeraisECadastrais>> => {
    const answer = await getDadosGeraisECadastrais();
    return answer.ok && answer.data?.[0] ? {ok: true, data: answer.data[0]} : {ok: false};
  });
  return (
    <View style={styles.secao}>
      <SharedTextoH6Component role="heading">{titulo}</SharedTextoH6Component>
      <SharedContainerListagemComponent>
        <LoadedContent
          load={carga}
          placeholder={<SharedListagemPlaceHolderComponent qtItens={7} height={36} />}
          defaultFailureText={textoFalha}>
          {dados =>
            linhas(dados).map(linha => (
              <View key={linha[0][0]} style={styles.linha}>
                {linha.map(([rotulo, valor]) => (
                  <View key={rotulo} style={styles.campo}>
                    <SharedTextoCaptionComponent>{rotulo}</SharedTextoCaptionComponent>
                    <SharedTextoBody1Component>{valor}</SharedTextoBody1Component>
                  </View>
                ))}
              </View>
            ))
          }
        </LoadedContent>
      </SharedContainerListagemComponent>
    </View>
  );
}

/**
 * Fields share the width of their line equally: two get half each, a single one gets all of it.
 */
const styles = StyleSheet.create({
  secao: {gap: 10, marginBottom: 10},
  linha: {flexDirection: 'row', gap: 10, paddingVertical: 5},
  campo: {flex: 1},
});
