/*
 * Builds the folding sections of the course page: about the course, jobs, subjects, studying and
 * opinions of students. A section appears if its data is present, so a partly loaded course gives
 * a shorter list and no empty headings. Secao supplies the common frame, while Modulo and textoDo
 * shape the entries of the two lists.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import type {
  DepoimentoCurso,
  ModuloMatrizCurricular,
  PainelInformacoesCurso,
} from '@/api/gateway/captacaoTypes';
import {recordsOf} from '@/core/basics/recordsOf';
import {joinPresent} from '@/core/texts/joinPresent';
import {sentenceCase} from '@/core/texts/names';
import {CustomAccordionComponent} from '@/shared/accordions/CustomAccordionComponent';
import {HtmlView} from '@/shared/html/HtmlView';
import {SharedSeparatorComponent} from '@/shared/texts/SharedSeparatorComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {useTemaService} from '@/theme/useTemaService';

/**
 * Undefined and an empty list look the same here: either way the section is left out.
 */
interface Props {
  painel: PainelInformacoesCurso;
  modulos: ModuloMatrizCurricular[] | undefined;
  depoimentos: DepoimentoCurso[] | undefined;
}

/**
 * The lengths go through Boolean because React would render a bare 0, and React Native doesn't
 * allow text outside a Text component. The modality is printed above the modules unless it is
 * EAD_POS.
 */
export const SecoesDoCurso = ({painel, modulos, depoimentos}: Props) => (
  <View>
    {painel.dsSobreCurso && (
      <Secao titulo="Sobre o curso">
        <HtmlView html={painel.dsSobreCurso} />
      </Secao>
    )}
    {painel.dsMercadoTrabalho && (
      <Secao titulo="Onde você pode trabalhar">
        <HtmlView html={painel.dsMercadoTrabalho} />
      </Secao>
    )}
    {Boolean(modulos?.length) && (
      <Secao titulo="Conheça suas disciplinas">
        {painel.dsModalidade && painel.dsModalidade !== 'EAD_POS' && (
          <SharedTextoSpanComponent>{painel.dsModalidade}</SharedTextoSpanComponent>
        )}
        {modulos?.map((modulo, posicao) => (
          <Modulo key={posicao} modulo={modulo} />
        ))}
      </Secao>
    )}
    {painel.dsComoEstudarDrovenalia && (
      <Secao titulo="Como é estudar na EAD">
        <HtmlView html={painel.dsComoEstudarDrovenalia} />
      </Secao>
    )}
    {Boolean(depoimentos?.length) && (
      <Secao titulo="Opinião de quem é aluno">
        {depoimentos?.map((depoimento, posicao) => (
          <View key={posicao}>
            {posicao > 0 && <SharedSeparatorComponent marginVertical={8} />}
            <SharedTextoSpanComponent>{textoDo(depoimento)}</SharedTextoSpanComponent>
          </View>
        ))}
      </Secao>
    )}
  </View>
);

/**
 * Puts the student and the study centre in brackets after the opinion. "Gostei", "Ana" and
 * "Maringá" become "Gostei (Ana - Maringá)"; without a centre it is "Gostei (Ana)". If both are
 * missing, aluno is empty and the brackets go as well.
 */
function textoDo({dsDepoimento, nmAluno, dsPolo}: DepoimentoCurso): string {
  const aluno = joinPresent(' - ', nmAluno, dsPolo);
  return joinPresent(' ', dsDepoimento, aluno && `(${aluno})`);
}

/**
 * The heading needs a nrSerieIdeal other than 0: 2 gives "2º módulo", while a module without a
 * number lists its subjects directly.
 */
const Modulo = ({modulo}: {modulo: ModuloMatrizCurricular}) => (
  <View style={styles.modulo}>
    {Boolean(modulo.nrSerieIdeal) && (
      <SharedTextoSpanComponent
        style={styles.negrito}>{`${modulo.nrSerieIdeal}º módulo`}</SharedTextoSpanComponent>
    )}
    {recordsOf(modulo.disciplinas).map(({nmDisciplina}, posicao) => (
      <SharedTextoSpanComponent key={posicao}>{sentenceCase(nmDisciplina)}</SharedTextoSpanComponent>
    ))}
  </View>
);

/**
 * Takes its colours from the theme and hands the children over inside a function, so the accordion
 * decides when to render them.
 */
function Secao({titulo, children}: {titulo: string; children: ReactNode}) {
  // The title is plain black in light mode and uses onSurface just in dark mode, where black would
  // be hard to read.
  const {colors} = useTemaService();
  return (
    <CustomAccordionComponent
      isStatic
      titulo={titulo}
      titleNumberOfLines={0}
      style={{backgroundColor: colors.surface}}
      titleStyle={{color: colors.isDarkMode ? colors.onSurface : 'black'}}
      renderAccordionContent={() => <View style={styles.conteudo}>{children}</View>}
    />
  );
}

/**
 * The side padding sits on the content alone, so it doesn't shift the title of the accordion.
 */
const styles = StyleSheet.create({
  conteudo: {paddingHorizontal: 16, paddingBottom: 16},
  modulo: {marginTop: 10, gap: 2},
  negrito: {fontWeight: 'bold'},
});
