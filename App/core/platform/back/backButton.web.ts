/*
 * Stands in for the phone's button: `norvelPort.back` asks the handlers, and leaving is only
 * recorded.
 */
import {backHandlers} from './backHandlers';
import {norvelPort, record} from '../norvelPort';

const handlers = backHandlers();

export const backButton = {
  onBack: handlers.add,
  press: handlers.press,
  leaveApp: (): void => record('backButton', 'leaveApp'),
};
norvelPort.back = backButton.press;
