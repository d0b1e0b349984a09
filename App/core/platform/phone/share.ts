import {Share} from 'react-native';

import {quietly} from '../../basics/quietly';

export const share = {
  /** Opens the phone's list of apps that can take the text. The app doesn't learn whether the student shares it. */
  text: (message: string, title: string): void =>
    quietly(() => Share.share({message, title}, {dialogTitle: title})),
};
