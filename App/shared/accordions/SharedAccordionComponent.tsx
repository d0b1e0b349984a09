import {type ReactNode, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {List} from 'react-native-paper';

import {capitalizeFirst} from '@/core/texts/names';
import {useTemaService} from '@/theme/useTemaService';
import {SemConteudoComponent} from '../lists/SemConteudoComponent';

interface Props {
  dsTitulo?: string;
  flDefaultExpanded?: boolean;
  renderLeft?: () => ReactNode;
  dsMensagemVazia?: string;
  id?: string | number;
  children?: ReactNode;
}

export function SharedAccordionComponent({
  dsTitulo = '',
  flDefaultExpanded = false,
  renderLeft,
  dsMensagemVazia = 'Não há conteúdo nesta seção',
  id,
  children,
}: Props) {
  const {colors} = useTemaService();
  const [isOpen, setIsOpen] = useState(flDefaultExpanded);
  const themeColors = {
    background: colors.surface,
    onSurface: colors.onSurface,
    primary: colors.secondary,
    onSurfaceVariant: isOpen ? colors.secondary : colors.onSurface,
  };
  return (
    <View style={[styles.card, {backgroundColor: colors.surface}]}>
      <List.Accordion
        id={id}
        title={capitalizeFirst(dsTitulo.toLowerCase())}
        // The titles of two cards may differ only in their last words.
        titleNumberOfLines={0}
        left={renderLeft && (() => <View style={styles.left}>{renderLeft()}</View>)}
        // The component library would colour an open title cyan, which can't be read on white.
        titleStyle={!colors.isDarkMode && {color: colors.onSurface}}
        expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        theme={{colors: themeColors}}>
        {/* Without this view the component library would indent the content. */}
        <View>{children ?? <SemConteudoComponent texto={dsMensagemVazia} />}</View>
      </List.Accordion>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {borderRadius: 5, marginBottom: 8, overflow: 'hidden'},
  left: {justifyContent: 'center', paddingLeft: 16},
});
