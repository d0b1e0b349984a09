import {MenuAtividadesComponent} from '../menu/MenuAtividadesComponent';
import {CabecalhoDisciplina} from '../template/CabecalhoDisciplina';
import type {TemplateProps} from '../template/templates';
import {useCustomVyraMenuState} from './useCustomVyraMenuState';

/**
 * The page of a subject in which students plan their life and career (`Projeto de Vida`). It has one tile for each
 * section.
 */
export default function TemplateVyraComponent({cpaVoucher}: TemplateProps) {
  return (
    <MenuAtividadesComponent
      renderHeader={<CabecalhoDisciplina cpaVoucher={cpaVoucher} />}
      customMenuState={useCustomVyraMenuState}
    />
  );
}
