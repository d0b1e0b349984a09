import {norvelPort, record} from './norvelPort';

let handlers: (() => boolean)[] = [];

export const backButton = {
  onBack(handler: () => boolean): () => void {
    // An entry of its own, so that one function can be registered twice.
    const entry = () => handler();
    handlers = [entry, ...handlers];
    return () => {
      handlers = handlers.filter(other => other !== entry);
    };
  },
  press: (): boolean => handlers.some(handler => handler()),
  leaveApp: (): void => record('backButton', 'leaveApp'),
};
norvelPort.back = backButton.press;
