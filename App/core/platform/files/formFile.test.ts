// Checks that a file's name reaches the form's header readable, with only its quotation marks
// still encoded.
test('the phone sends a file under its own name', async () => {
  // Phones use React Native's forms.
  globalThis.FormData = jest.requireActual('react-native/Libraries/Network/FormData').default;
  // Loaded only now, because the module patches the prototype of whichever `FormData` is global at
  // that moment.
  const {formFile} = jest.requireActual<typeof import('./formFile')>('./formFile');
  const form = new FormData();
  form.append(
    'file',
    await formFile({uri: 'file:///a', name: 'Redação "final".pdf', type: 'application/pdf'}),
  );
  const [part] = (form as unknown as {getParts(): {headers: object}[]}).getParts();
  expect(part.headers).toEqual({
    'content-disposition': 'form-data; name="file"; filename="Redação %22final%22.pdf"',
    'content-type': 'application/pdf',
  });
});
