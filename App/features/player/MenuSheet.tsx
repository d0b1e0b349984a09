/*
 * Wraps the app's menu for use in a sheet and keeps two ways out apart: going back calls
 * `fecharMenu`, whereas the menu itself gets `onEscolher` as its closing callback.
 */
import {useHoldBack} from '@/core/hooks/useHoldBack';
import {SharedMenuComponent} from '@/navigation/menu/SharedMenuComponent';
import {ErrorBoundary} from '@/shared/screens/ErrorBoundary';

interface Props {
  fecharMenu: () => void;
  onEscolher: () => void;
}

export function MenuSheet({fecharMenu, onEscolher}: Props) {
  useHoldBack(() => {
    fecharMenu();
    return true;
  }, true);
  return (
    <ErrorBoundary>
      <SharedMenuComponent fecharMenu={onEscolher} />
    </ErrorBoundary>
  );
}
