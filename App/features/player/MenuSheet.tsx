import {useBackButton} from '../../core/hooks/useBackButton';
import {LimiteDeErro} from '../../navigation/LimiteDeErro';
import {SharedMenuComponent} from '../../navigation/menu/SharedMenuComponent';

/** The open menu; the phone's back button closes it. */
export function MenuSheet({fecharMenu}: {fecharMenu: () => void}) {
  useBackButton(() => {
    fecharMenu();
    return true;
  }, true);
  return (
    <LimiteDeErro>
      <SharedMenuComponent fecharMenu={fecharMenu} />
    </LimiteDeErro>
  );
}
