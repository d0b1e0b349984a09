/*
 * A date field of a form: it shows the stored value as a calendar day and writes a picked date
 * back into the record as ISO text.
 */
import {memo} from 'react';
import {StyleSheet, View} from 'react-native';

import type {Instant} from '@/core/dates/saoPaulo';
import {DatePicker} from '@/shared/fields/DatePicker';
import {dia} from './dia';
import type {Campo} from './useRegistro';

export const CampoData = memo(function CampoData({nome, valor, rotulo, onMudar}: Campo & {rotulo: string}) {
  return (
    <View style={styles.campo}>
      <DatePicker
        label={rotulo}
        value={dia(valor as Instant)}
        onDateChange={data => {
          // Anything but a Date is ignored, so the record keeps its last value.
          if (data instanceof Date) onMudar({[nome]: data.toISOString()});
        }}
      />
    </View>
  );
});

const styles = StyleSheet.create({campo: {marginBottom: 10}});
