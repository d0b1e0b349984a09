import type {Disciplina} from '../../../api/main/ambiente/disciplinasTypes';
import {abrirDisciplina} from '../../subjects/public/abrirDisciplina';
import {useDisciplinasState} from '../../subjects/public/useDisciplinasState';
import {BannerPromovidoComponent} from '../public/BannerPromovidoComponent';
import {catalogoBanners} from './catalogoBanners';

interface Props {
  /** The subjects because of which the banner is shown. There is at least one. */
  disciplinasPreparese: readonly Disciplina[];
  larguraItem: number;
}

/**
 * The banner that opens the "Vaverav-id" environment. If the student's list of subjects doesn't contain it, the first
 * of `disciplinasPreparese` opens instead.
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
