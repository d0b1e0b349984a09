/*
 * Drives the form fields through the app's providers as a student would, by button names and typed
 * text, and checks both what they show and what they hand to their callbacks. The Android date
 * dialog is a mock: a test presses the field, then calls the handlers that the field gave to the
 * dialog. The mask cases at the end call applyMask directly, except for the last one, which goes
 * through a whole text field.
 */
import {DateTimePickerAndroid} from '@react-native-community/datetimepicker';
import {act, render, screen, userEvent} from '@testing-library/react-native';

import {AppProviders} from '@/AppProviders';
import {mask, maskCpf, maskDate, maskMoney} from '@/core/texts/masks';
import {applyMask} from './applyMask';
import {AutoCompleteComponent} from './AutoCompleteComponent';
import {CustomSelectMenu} from './CustomSelectMenu';
import {CustomTextInput} from './CustomTextInput';
import {DatePicker} from './DatePicker';

const user = userEvent.setup();
/**
 * Found by accessible name, which holds the label and the shown value, as in "Data, 10/03/2024".
 */
const press = (name: string | RegExp) => user.press(screen.getByRole('button', {name}));
const inTheApp = {wrapper: AppProviders};

describe('date field', () => {
  const open = jest.mocked(DateTimePickerAndroid.open);
  // The properties of the dialog opened last. Without an opened dialog this throws, so each use
  // also proves that the press opened one.
  const dialog = () => open.mock.lastCall![0];
  // Clears the recorded calls, or lastCall could still be the dialog of an earlier test.
  beforeEach(() => open.mockClear());

  // São Paulo is three hours behind UTC here, so 02:00Z on 10 March is still 23:00 on the 9th. A
  // text that is no date leaves the field empty.
  it.each([
    {value: '2024-03-10', shown: '10/03/2024'},
    {value: '10/03/2024', shown: '10/03/2024'},
    {value: '2024-03-10T02:00:00Z', shown: '09/03/2024'},
    {value: new Date('2024-03-10T02:00:00Z'), shown: '09/03/2024'},
    {value: 'amanhã', shown: ''},
    {value: '', shown: ''},
  ])('shows $value as "$shown" and gives it back when the dialog is left', async ({value, shown}) => {
    const onDateChange = jest.fn();
    await render(<DatePicker label="Data" value={value} onDateChange={onDateChange} />, inTheApp);
    await press(shown ? `Data, ${shown}` : 'Data');
    await act(() => dialog().onDismiss?.());
    // Leaving the dialog hands back the very value that came in, not a parsed date, even for
    // "amanhã".
    expect(onDateChange.mock.calls).toEqual([[value]]);
  });

  // The first two picks are one minute apart, at 23:59 and 00:00 in São Paulo, and so fall on
  // different days. Noon is 15:00Z at three hours behind UTC, but 14:00Z in summer time, at two
  // hours.
  it.each([
    ['2024-03-15T02:59:00Z', '2024-03-14T15:00:00Z'],
    ['2024-03-15T03:00:00Z', '2024-03-15T15:00:00Z'],
    // Summer time in São Paulo.
    ['2018-12-25T02:00:00Z', '2018-12-25T14:00:00Z'],
  ])('hands a day picked at %s on as its noon in São Paulo', async (picked, noon) => {
    const onDateChange = jest.fn();
    await render(<DatePicker label="Data" onDateChange={onDateChange} />, inTheApp);
    await press('Data');
    await act(() => dialog().onValueChange?.({nativeEvent: {timestamp: 0, utcOffset: 0}}, new Date(picked)));
    expect(onDateChange).toHaveBeenCalledWith(new Date(noon));
  });
});

describe('select', () => {
  // The empty row in the middle must neither break the extractors nor shift the positions of the
  // rows after it.
  const polos = [{nome: 'Niterói', cd: 7}, null, {nome: 'Recife', cd: 8}];
  const extractors = {
    valueExtractor: (polo: (typeof polos)[number]) => polo?.cd,
    labelExtractor: (polo: (typeof polos)[number]) => polo?.nome,
  };

  // A value that no row has is shown as it is, so 99 appears as "99"; without a value only the
  // placeholder is left.
  it.each([
    {value: 8, shown: 'Polo, Recife'},
    {value: 99, shown: 'Polo, 99'},
    {value: 'Belém', shown: 'Polo, Belém'},
    {value: undefined, shown: 'Polo'},
  ])('shows $value as "$shown"', async ({value, shown}) => {
    await render(
      <CustomSelectMenu placeholder="Polo" data={polos} value={value} {...extractors} />,
      inTheApp,
    );
    expect(screen.getByRole('button', {name: shown})).toBeOnTheScreen();
  });

  it('tells of a chosen row and keeps its text until the caller has a new value', async () => {
    const onChangeText = jest.fn();
    await render(
      <CustomSelectMenu
        placeholder="Polo"
        data={polos}
        value={7}
        onChangeText={onChangeText}
        {...extractors}
      />,
      inTheApp,
    );
    await press('Polo, Niterói');
    await user.press(screen.getByRole('menuitem', {name: 'Recife'}));
    // Recife is told with its value 8 and position 2, which counts the empty row, and with the
    // whole list.
    expect(onChangeText.mock.calls).toEqual([[8, 2, polos]]);
    // The value property is still 7, so the field goes on showing Niterói.
    expect(screen.getByRole('button', {name: 'Polo, Niterói'})).toBeOnTheScreen();
  });
});

it('searches the long list whatever capitals and accents, and tells the row of the filtered list', async () => {
  // The ids are the positions in the full list: São Luís has 2.
  const items = ['Recife', 'São Paulo', 'São Luís'].map((name, id) => ({id, name}));
  const onItemSelect = jest.fn();
  await render(
    <AutoCompleteComponent
      dataSource={items}
      dummyDataSource={items}
      selectedLabel="Polo"
      placeholder="Buscar"
      onItemSelect={onItemSelect}
    />,
    inTheApp,
  );
  await press('Polo');
  const search = screen.getByPlaceholderText('Buscar');
  // The space at the end is part of the search and still matches both names that start with São.
  await user.type(search, 'sao ');
  expect(screen.queryAllByRole('menuitem')).toHaveLength(2);
  await user.clear(search);
  await user.type(search, 'SÃO l');
  await user.press(screen.getByRole('menuitem', {name: 'São Luís'}));
  // The position is 0 because São Luís is the only row left after filtering, although it stands at
  // 2 in the full list.
  expect(onItemSelect.mock.calls).toEqual([[0, items[2]]]);
  // Choosing a row closes the search.
  expect(screen.queryByPlaceholderText('Buscar')).toBeNull();
});

it('keeps typed text by itself when the screen gives no value', async () => {
  const onChangeText = jest.fn();
  await render(<CustomTextInput defaultValue="Ana" onChangeText={onChangeText} />, inTheApp);
  // Typing appends to the text that is there, so "Ana" becomes "Ana Sá" although no value property
  // ever changes.
  await user.type(screen.getByDisplayValue('Ana'), ' Sá');
  expect(screen.getByDisplayValue('Ana Sá')).toBeOnTheScreen();
  expect(onChangeText).toHaveBeenLastCalledWith('Ana Sá');
});

// "|" is the caret.
it.each([
  ['a digit in the middle', maskCpf, '529.982', '529.91|82', '529.91|8.2'],
  ['a deletion in the middle', maskCpf, '529.982.247-25', '529.9|2.247-25', '529.9|22.472-5'],
  ['a deleted separator', maskCpf, '529.982', '529|982', '529|.982'],
  ['a further digit at the end', maskCpf, '529', '5299|', '529.9|'],
  ['a further digit in the middle of a full field', maskDate, '10/03/2001', '10/1|03/2001', '10|/03/2001'],
  ['a text pasted over the whole', maskCpf, '529.982.247-25', 'CPF 11144477735|', '111.444.777-35|'],
  ['a digit among the cents', maskMoney, 'R$ 0,50', 'R$ 0,1|50', 'R$ 1|,50'],
])('a mask takes %s', (_, mascara, antes, digitado, depois) => {
  // The place of the bar becomes the caret: "529.91|82" is the text "529.9182" with the caret at
  // 6. Two digits stand behind it, and they still do in "529.91|8.2".
  const [inicio, fim = ''] = digitado.split('|');
  const {text, caret} = applyMask(mascara, antes, {text: inicio + fim, caret: inicio.length});
  expect(`${text.slice(0, caret)}|${text.slice(caret)}`).toBe(depois);
});

it('a masked field gives the laid out text back; a loaded value that the mask would cut shows whole', async () => {
  const onChangeText = jest.fn();
  // This mask has places for digits only, so it would drop the X of the loaded value.
  const rg = (text: string) => mask(text, '999999999-9');
  await render(<CustomTextInput mask={rg} value="12345678X" onChangeText={onChangeText} />, inTheApp);
  const field = screen.getByDisplayValue('12345678X');
  expect(onChangeText).not.toHaveBeenCalled();
  await user.paste(field, '1234567890');
  // Pasting replaces the whole text in one change, hence a single call, already with the hyphen.
  // Showing the loaded value must not count as a change.
  expect(onChangeText.mock.calls).toEqual([['123456789-0']]);
});
