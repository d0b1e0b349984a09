import {useMemo} from 'react';
import {StyleSheet, View} from 'react-native';

import {dateUtil} from '../../../core/dates/dateUtil';
import {MuralAvisosComponent} from '../../../shared/notices/MuralAvisosComponent';
import {Metrics} from '../../../theme/Metrics';
import {useTemaService} from '../../../theme/useTemaService';
import {TituloDisciplinaComponent} from '../header/TituloDisciplinaComponent';
import {MenuAtividadesComponent} from '../menu/MenuAtividadesComponent';
import {useMuralAvisosDisciplinaComponentState} from '../notices/useMuralAvisosDisciplinaComponentState';
import type {TemplateProps} from './templates';
import {useTemplateEadHibridoComponentState} from './useTemplateEadHibridoComponentState';

/** The page of an EAD or hybrid subject: its header and notices above the tiles. */
export function TemplateEadHibridoComponent({cpaVoucher}: TemplateProps) {
  const {colors} = useTemaService();
  const {disciplina} = useTemplateEadHibridoComponentState();
  const {nmDisciplina, cdShortname, ano, semestre, dhLiberar} = disciplina;

  // A late voucher must not load the notices again.
  const mural = useMemo(
    () => (
      <MuralAvisosComponent selector={useMuralAvisosDisciplinaComponentState} disciplina={{cdShortname}} />
    ),
    [cdShortname],
  );
  return (
    <MenuAtividadesComponent
      renderHeader={
        <>
          <View style={[styles.mainContainer, {backgroundColor: colors.surface}]}>
            <TituloDisciplinaComponent
              cpaVoucher={cpaVoucher}
              nmDisciplina={nmDisciplina ?? ''}
              dsModulo={`${ano ?? '--'}/${semestre ?? '-'}`}
              dtInicio={dhLiberar ? dateUtil().ddmmyy(dhLiberar) : undefined}
              cdShortName={cdShortname ?? ''}
              disciplina={disciplina}
            />
          </View>
          {mural}
        </>
      }
    />
  );
}

const styles = StyleSheet.create({
  mainContainer: {margin: Metrics.doubleBaseMargin, paddingBottom: 10},
});
