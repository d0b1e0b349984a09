import {useSegurarVoltar} from '../../core/hooks/useSegurarVoltar';
import {LimiteDeErro} from '../../navigation/LimiteDeErro';
import {SharedMenuComponent} from '../../navigation/menu/SharedMenuComponent';

/** The open menu; the phone's back button closes it. */
export function MenuSheet({fecharMenu}: {fecharMenu: () => void}) {
  useSegurarVoltar(() => {
    fecharMenu();
    return true;
  }, true);
  return (
    <LimiteDeErro>
      <SharedMenuComponent fecharMenu={fecharMenu} />
    </LimiteDeErro>
  );
}
