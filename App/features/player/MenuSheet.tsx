import {useHoldBack} from '@/core/hooks/useHoldBack';
import {SharedMenuComponent} from '@/navigation/menu/SharedMenuComponent';
import {ErrorBoundary} from '@/shared/screens/ErrorBoundary';

interface Props {
  fecharMenu: () => void;
  /** Called after the student has chosen an entry and its screen has opened. */
  onEscolher: () => void;
}

/** The open menu; the phone's back button closes it. */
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
