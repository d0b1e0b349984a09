/*
 * Gives `pick` a chosen file with neither type nor size, while the picker and the size lookup are
 * both mocked.
 */
import {getDocumentAsync} from 'expo-document-picker';

import {documentPicker} from './documentPicker';
import {pickedFile} from './pickedFile';

jest.mock('expo-document-picker');
jest.mock('./pickedFile', () => ({pickedFile: {size: jest.fn()}}));

test('what the app that offers a file leaves out is looked up or absent, never null', async () => {
  const documento = {uri: 'file:///historico', name: 'historico'};
  jest
    .mocked(getDocumentAsync)
    .mockResolvedValue({canceled: false, assets: [{...documento, mimeType: null, size: null}]} as never);
  jest.mocked(pickedFile.size).mockReturnValue(2048);
  // `toEqual` takes an undefined property for a missing one, but a null would fail here.
  expect(await documentPicker.pick()).toEqual([{...documento, mimeType: undefined, size: 2048}]);
});
