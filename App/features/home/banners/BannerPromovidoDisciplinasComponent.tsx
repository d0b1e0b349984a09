/*
 * Shows a bottom sheet with a row of subject cards, from which the student opens one. The parent
 * passes the subjects and opens the sheet through `ref`; a press on a card closes the sheet and
 * then opens that subject. Card and sheet sizes follow the window.
 */
import {type Ref, useImperativeHandle, useRef} from 'react';
import {ScrollView, useWindowDimensions, View} from 'react-native';

import type {Disciplina} from '@/api/main/ambiente/disciplinasTypes';
import {device} from '@/core/platform/phone/device';
import {capitalize} from '@/core/texts/names';
import {abrirDisciplina} from '@/features/subjects/public/abrirDisciplina';
import {TouchableDebounce} from '@/shared/buttons/TouchableDebounce';
import {SemConteudoComponent} from '@/shared/lists/SemConteudoComponent';
import {BottomSheetModal, type BottomSheetRef} from '@/shared/sheets/BottomSheetModal';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {Colors} from '@/theme/Colors';
import {Fonts} from '@/theme/Fonts';
import {ScaledSheet} from '@/theme/ScaledSheet';
import {useTemaService} from '@/theme/useTemaService';

interface Props {
  /**
   * Arrives as an ordinary prop, so the component needs no `forwardRef`.
   */
  ref?: Ref<BottomSheetRef>;
  /**
   * Shown in the order given; an empty list puts a message in place of the cards.
   */
  disciplinas: readonly Disciplina[];
}

export function BannerPromovidoDisciplinasComponent({ref, disciplinas}: Props) {
  const {colors} = useTemaService();
  const {width, height} = useWindowDimensions();
  const sheet = useRef<BottomSheetRef>(null);
  // The parent gets a small handle of its own, while `sheet` stays the ref of the real sheet.
  // `sheet.current` is read at the moment of the call, so a call made before the sheet is mounted
  // does nothing instead of throwing.
  useImperativeHandle(ref, () => ({
    open: () => sheet.current?.open(),
    close: () => sheet.current?.close(),
  }));

  // On a phone 400 wide and 800 high a card is 160 by 100, so part of a third card shows at the
  // edge and hints that the row scrolls. Tablets divide by more, to fit more cards.
  const medidas = {width: width / (device.facts().isTablet ? 3.3 : 2.5), height: height / 8};
  const abrir = (disciplina: Disciplina) => {
    // Closed first, so that the sheet isn't left open once the subject is shown.
    sheet.current?.close();
    abrirDisciplina(disciplina);
  };
  return (
    <BottomSheetModal
      ref={sheet}
      animationType="fade"
      containerStyle={[styles.folha, {maxHeight: height * 0.9, backgroundColor: colors.surface}]}>
      <ScrollView contentContainerStyle={styles.conteudo}>
        {disciplinas.length ? (
          <ScrollView horizontal showsHorizontalScrollIndicator={false}>
            {disciplinas.map((disciplina, posicao) => (
              <CartaoDisciplina
                key={posicao}
                disciplina={disciplina}
                medidas={medidas}
                onPress={() => abrir(disciplina)}
              />
            ))}
          </ScrollView>
        ) : (
          <SemConteudoComponent texto="Não há disciplinas neste momento." />
        )}
      </ScrollView>
    </BottomSheetModal>
  );
}

interface CartaoProps {
  disciplina: Disciplina;
  medidas: {width: number; height: number};
  onPress: () => void;
}

/**
 * `medidas` comes after the fixed style and sets the card's size. Semester and year are joined
 * with a slash, as in "1/2024"; if one is missing, `filter(Boolean)` drops it and no stray slash
 * remains.
 */
const CartaoDisciplina = ({disciplina, medidas, onPress}: CartaoProps) => (
  <TouchableDebounce onPress={onPress} style={[styles.cartao, medidas]}>
    <SharedTextoCaptionComponent numberOfLines={3} style={styles.nome}>
      {disciplina.nmDisciplina}
    </SharedTextoCaptionComponent>
    <View style={styles.rodape}>
      <SharedTextoCaptionComponent numberOfLines={3} style={styles.detalhe}>
        {capitalize(disciplina.tpMatricula, true)}
      </SharedTextoCaptionComponent>
      <SharedTextoCaptionComponent numberOfLines={3} style={styles.detalhe}>
        {[disciplina.semestre, disciplina.ano].filter(Boolean).join('/')}
      </SharedTextoCaptionComponent>
    </View>
  </TouchableDebounce>
);

const styles = ScaledSheet.create({
  folha: {borderTopLeftRadius: 10, borderTopRightRadius: 10},
  conteudo: {paddingTop: 10, paddingLeft: 20, paddingBottom: 20},
  cartao: {
    justifyContent: 'space-between',
    marginTop: 10,
    marginLeft: 10,
    borderRadius: 8,
    backgroundColor: Colors.porcelain,
  },
  nome: {
    padding: 10,
    paddingLeft: 20,
    color: Colors.jellyBean,
    fontFamily: Fonts.type.robotoBold,
    fontSize: '12@ms',
  },
  rodape: {flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 20, paddingBottom: 10},
  detalhe: {color: Colors.light.caption},
});
