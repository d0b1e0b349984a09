import {Share} from 'react-native';

import {quietly} from '../quietly';

export const share = {
  /** Offers a text to other apps. What the person does with it stays unknown. */
  text: (message: string, title: string): void =>
    quietly(() => Share.share({message, title}, {dialogTitle: title})),
};
