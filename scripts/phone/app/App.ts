// The app's root, with its navigation and the examples of its screens in reach of the check.
import {navigationRef} from '../../../App/core/navigation/navigate';
import {exemplosDeTelas} from '../../../App/features/gallery/exemplosDeTelas';

export {App} from '../../../App/App';

Object.assign(globalThis, {norvelNavigation: navigationRef, norvelExamples: exemplosDeTelas});
