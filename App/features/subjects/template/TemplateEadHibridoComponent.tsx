import {MenuAtividadesComponent} from '../menu/MenuAtividadesComponent';
import {CabecalhoDisciplina} from './CabecalhoDisciplina';
import type {TemplateProps} from './templates';
import {useTemplateAulasConceituais} from './useTemplateAulasConceituais';

/** The page of an EAD or hybrid subject: its header and notices above the tiles. */
export function TemplateEadHibridoComponent({cpaVoucher}: TemplateProps) {
  useTemplateAulasConceituais();
  return <MenuAtividadesComponent renderHeader={<CabecalhoDisciplina cpaVoucher={cpaVoucher} />} />;
}
