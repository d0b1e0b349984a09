// The app's root component for the simulated phone. Two global variables give the check access to the navigation and
// to the gallery's examples of screens.
import {navigationRef} from '../../../App/core/navigation/navigate';
import {exemplosDeTelas} from '../../../App/features/gallery/exemplosDeTelas';

export {App} from '../../../App/App';

Object.assign(globalThis, {norvelNavigation: navigationRef, norvelExamples: exemplosDeTelas});
