import type {Disciplina} from '../../../api/main/ambiente/disciplinasTypes';
import {abrirDisciplina} from '../../subjects/public/abrirDisciplina';
import {useDisciplinasState} from '../../subjects/public/useDisciplinasState';
import {BannerPromovidoComponent} from '../public/BannerPromovidoComponent';
import {catalogoBanners} from './catalogoBanners';

interface Props {
  /** The subjects for which the banner shows; at least one. */
  disciplinasPreparese: readonly Disciplina[];
  larguraItem: number;
}

/** Opens the "Vaverav-id" environment as the student's subject list has it. */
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
