/*
 * Shows the Vaverav-id banner and chooses which subject a press opens: a matching one among the
 * other environments or, failing that, the first of the given list.
 */
import type {Disciplina} from '@/api/main/ambiente/disciplinasTypes';
import {abrirDisciplina} from '@/features/subjects/public/abrirDisciplina';
import {useDisciplinasState} from '@/features/subjects/public/useDisciplinasState';
import {BannerPromovidoComponent} from '../public/BannerPromovidoComponent';
import {catalogoBanners} from './catalogoBanners';

interface Props {
  /**
   * Must not be empty, because its first subject is the fallback; `LinhaBannersComponent` checks
   * this before rendering.
   */
  disciplinasPreparese: readonly Disciplina[];
  larguraItem: number;
}

export function BannerVaveravId({disciplinasPreparese, larguraItem}: Props) {
  const {outrosAmbientes} = useDisciplinasState();
  // The name is turned into upper-case text first, so null, a number or "Vaverav-id" can be
  // compared without an error.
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
