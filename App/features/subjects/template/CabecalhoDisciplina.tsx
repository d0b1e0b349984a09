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
  /** The code (voucher) with which the student opens the questionnaire about the university. */
  cpaVoucher?: string;
  isPresencial?: boolean;
}

/** The part of a subject's page above the tiles: the subject's name, which opens further options, and the notices. */
export function CabecalhoDisciplina({cpaVoucher, isPresencial}: Props) {
  const {colors} = useTemaService();
  const disciplina = useDisciplina();
  const {nmDisciplina, cdShortname, ano, semestre, dhLiberar} = disciplina;

  // Keeps the notices when only the voucher changes. The voucher arrives after the page has opened, and the notices
  // would otherwise load a second time.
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
