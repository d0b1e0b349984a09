/*
 * Draws the top of a subject's page: a title block on the theme's surface colour, then the
 * subject's notices. The subject comes from the context, while the voucher and the in-person flag
 * come from the parent and go only to the title block.
 */
import {useMemo} from 'react';
import {StyleSheet, View} from 'react-native';

import {dateUtil} from '@/core/dates/dateUtil';
import {MuralAvisosComponent} from '@/shared/notices/MuralAvisosComponent';
import {Metrics} from '@/theme/Metrics';
import {useTemaService} from '@/theme/useTemaService';
import {TituloDisciplinaComponent} from '../header/TituloDisciplinaComponent';
import {useMuralAvisosDisciplinaComponentState} from '../notices/useMuralAvisosDisciplinaComponentState';
import {useDisciplina} from '../public/DisciplinaContext';

interface Props {
  cpaVoucher?: string;
  isPresencial?: boolean;
}

/**
 * Missing values get placeholders: ano 2026 with semestre 1 gives 2026/1, and neither gives --/-.
 * Without dhLiberar the start date is undefined and nothing is formatted. Whatever else the
 * memoised notices come to use must join their dependency list, or they keep the old value.
 */
export function CabecalhoDisciplina({cpaVoucher, isPresencial}: Props) {
  const {colors} = useTemaService();
  const disciplina = useDisciplina();
  const {nmDisciplina, cdShortname, ano, semestre, dhLiberar} = disciplina;

  // The voucher arrives later and needn't render the notices again.
  const mural = useMemo(
    () => (
      <MuralAvisosComponent selector={useMuralAvisosDisciplinaComponentState} disciplina={{cdShortname}} />
    ),
    [cdShortname],
  );
  return (
    <>
      <View style={[styles.mainContainer, {backgroundColor: colors.surface}]}>
        <TituloDisciplinaComponent
          cpaVoucher={cpaVoucher}
          nmDisciplina={nmDisciplina ?? ''}
          dsModulo={`${ano ?? '--'}/${semestre ?? '-'}`}
          dtInicio={dhLiberar ? dateUtil().ddmmyy(dhLiberar) : undefined}
          cdShortName={cdShortname ?? ''}
          disciplina={disciplina}
          isPresencial={isPresencial}
        />
      </View>
      {mural}
    </>
  );
}

const styles = StyleSheet.create({
  mainContainer: {margin: Metrics.doubleBaseMargin, paddingBottom: 10},
});
