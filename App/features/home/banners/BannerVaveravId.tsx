import type {Disciplina} from '@/api/main/ambiente/disciplinasTypes';
import {abrirDisciplina} from '@/features/subjects/public/abrirDisciplina';
import {useDisciplinasState} from '@/features/subjects/public/useDisciplinasState';
import {BannerPromovidoComponent} from '../public/BannerPromovidoComponent';
import {catalogoBanners} from './catalogoBanners';

interface Props {
  /**
   * The student's active subjects with "VAVERAV-ID" in their names. The banner is shown only if there is at least
   * one.
   */
  disciplinasPreparese: readonly Disciplina[];
  larguraItem: number;
}

/**
 * The banner that opens the learning environment "Vaverav-id". If the student's list of environments doesn't contain
 * it, the banner opens the first of `disciplinasPreparese` instead.
 */
export function BannerVaveravId({disciplinasPreparese, larguraItem}: Props) {
  const {outrosAmbientes} = useDisciplinasState();
  const ambiente = outrosAmbientes.find(({nmDisciplina}) =>
    String(nmDisciplina ?? '')
      .toUpperCase()
      .includes('VAVERAV-ID'),
  );
  return (
    <BannerPromovidoComponent
      {...catalogoBanners.preparese}
      visible
      larguraItem={larguraItem}
      onPress={() => abrirDisciplina(ambiente ?? disciplinasPreparese[0])}
    />
  );
}
