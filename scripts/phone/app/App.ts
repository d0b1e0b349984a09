import {navigationRef} from '../../../App/core/navigation/navigate';
import {exemplosDeTelas} from '../../../App/features/gallery/exemplosDeTelas';

export {App} from '../../../App/App';

// The check on the simulated phone reaches the app through these global variables.
Object.assign(globalThis, {norvelNavigation: navigationRef, norvelExamples: exemplosDeTelas});
