/*
 * Joins the shared activities menu with the in-person variant of the subject's header and the
 * in-person tiles.
 */
import {MenuAtividadesComponent} from '../menu/MenuAtividadesComponent';
import {CabecalhoDisciplina} from '../template/CabecalhoDisciplina';
import type {TemplateProps} from '../template/templates';
import {useTemplateAulasConceituais} from '../template/useTemplateAulasConceituais';
import {useCustomPresencialMenuState} from './useCustomPresencialMenuState';

export default function TemplatePresencialComponent({cpaVoucher}: TemplateProps) {
  useTemplateAulasConceituais();
  // customMenuState gets the hook itself, uncalled; the tiles and the handling of their sheet come
  // from it.
  return (
    <MenuAtividadesComponent
      renderHeader={<CabecalhoDisciplina cpaVoucher={cpaVoucher} isPresencial />}
      customMenuState={useCustomPresencialMenuState}
    />
  );
}
