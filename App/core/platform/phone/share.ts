/*
 * Opens the phone's share dialog for a text; the caller doesn't hear whether it was shared.
 */
import {Share} from 'react-native';

import {quietly} from '../../basics/quietly';

export const share = {
  text: (message: string, title: string): void =>
    quietly(() => Share.share({message, title}, {dialogTitle: title})),
};
