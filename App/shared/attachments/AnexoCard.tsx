import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {Text} from 'react-native-paper';

import {Colors} from '@/theme/Colors';
import {smallTextColor} from '@/theme/smallTextColor';
import {useTemaService} from '@/theme/useTemaService';

export function AnexoCard({children}: {children: ReactNode}) {
  const {colors} = useTemaService();
  return (
    <View style={[styles.card, {backgroundColor: colors.surface, borderColor: colors.onSurface}]}>
      {children}
    </View>
  );
}

interface FileRowProps {
  fileName: string;
  isSingleLine?: boolean;
  children: ReactNode;
}

export function FileRow({fileName, isSingleLine = false, children}: FileRowProps) {
  const {colors} = useTemaService();
  return (
    <View style={styles.row}>
      <Text
        numberOfLines={isSingleLine ? 1 : undefined}
        style={[styles.name, {color: smallTextColor(Colors.hoki, colors)}]}>
        {fileName}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {borderWidth: 1, borderStyle: 'dashed', borderRadius: 5, padding: 15, gap: 10},
  row: {flexDirection: 'row', alignItems: 'center', minHeight: 48},
  name: {flex: 1, minWidth: 0, fontSize: 14},
});
