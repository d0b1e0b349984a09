/*
 * Shows the activities menu under the subject's header, and on mounting asks for the address
 * template of conceptual classes for the player.
 */
import {MenuAtividadesComponent} from '../menu/MenuAtividadesComponent';
import {CabecalhoDisciplina} from './CabecalhoDisciplina';
import type {TemplateProps} from './templates';
import {useTemplateAulasConceituais} from './useTemplateAulasConceituais';

export function TemplateEadHibridoComponent({cpaVoucher}: TemplateProps) {
  useTemplateAulasConceituais();
  return <MenuAtividadesComponent renderHeader={<CabecalhoDisciplina cpaVoucher={cpaVoucher} />} />;
}
