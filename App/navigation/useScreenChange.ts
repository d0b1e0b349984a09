/*
 * Follows the navigation: onReady notes the first route's name without reporting it, and
 * onStateChange reports a view only if the name differs from the noted one. The menu and the shown
 * address are updated even when just the parameters changed.
 */
import {useRef} from 'react';

import {isMenuAllowed} from '@/core/navigation/isMenuAllowed';
import {setFlExibirMenu} from '@/core/navigation/menuVisibility';
import {navigationRef} from '@/core/navigation/navigate';
import {analytics} from '@/core/platform/services/analytics';
import {showAddress} from './browserAddress';

export function useScreenChange() {
  const latest = useRef<string>(undefined);

  const onReady = () => {
    latest.current = navigationRef.getCurrentRoute()?.name;
  };
  const onStateChange = () => {
    const route = navigationRef.getCurrentRoute();
    if (!route) return;
    try {
      if (route.name !== latest.current) analytics.screenView(route.name, latest.current ?? '');
      // Set after the report, which still needs the previous name.
      latest.current = route.name;
      setFlExibirMenu(isMenuAllowed(route));
      showAddress(route.name);
    } catch {
      // An error while recording the visit must not break the new screen.
    }
  };
  return {onReady, onStateChange};
}
