// The app's root, with its navigation in reach of the check.
import {navigationRef} from '../../../App/core/navigation/navigate';

export {App} from '../../../App/App';

Object.assign(globalThis, {norvelNavigation: navigationRef});
