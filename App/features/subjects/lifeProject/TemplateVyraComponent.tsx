/*
 * Joins the shared activities menu with the subject's header and the Vyra menu state, whose hook
 * is passed on uncalled.
 */
import {MenuAtividadesComponent} from '../menu/MenuAtividadesComponent';
import {CabecalhoDisciplina} from '../template/CabecalhoDisciplina';
import type {TemplateProps} from '../template/templates';
import {useCustomVyraMenuState} from './useCustomVyraMenuState';

/** In "Vyra" subjects students plan their life and career. */
export default function TemplateVyraComponent({cpaVoucher}: TemplateProps) {
  // Unlike the in-person template, this one gives the header no isPresencial.
  return (
    <MenuAtividadesComponent
      renderHeader={<CabecalhoDisciplina cpaVoucher={cpaVoucher} />}
      customMenuState={useCustomVyraMenuState}
    />
  );
}
