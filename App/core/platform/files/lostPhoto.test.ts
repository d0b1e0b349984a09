/*
 * Runs `lostPhoto` against a mocked cache folder to check which photo it hands out, to whom and
 * how often.
 */
import {lostPhoto} from './lostPhoto';

/**
 * Jest lets a mock's factory use an outer variable only if its name begins with "mock".
 */
const mockFolder: object[] = [];
jest.mock('expo-file-system', () => ({
  File: class {
    constructor(entry: object) {
      Object.assign(this, entry);
    }
  },
  Directory: class {
    list = () => mockFolder;
  },
  Paths: {cache: '/cache'},
}));
const {File} = jest.requireMock('expo-file-system');
/**
 * A negative `age` gives a time in the future, so the photo counts as newer than the call of
 * `expect` even within the same millisecond.
 */
const file = (uri: string, size: number, age: number) =>
  new File({uri, size, modificationTime: Date.now() - age});

beforeEach(() => {
  // The old photo is a minute too early, and "pasta" isn't a `File`, so neither may ever be found.
  mockFolder.splice(0, Infinity, file('antiga.jpg', 9, 60_000), {uri: 'pasta'});
});

test('the photo that the camera left is handed out once, and only to the student who took it', async () => {
  await lostPhoto.expect('perfil 1');
  mockFolder.push(file('foto.jpg', 9, -10), file('vazia.jpg', 0, -20));
  expect(await lostPhoto.find('perfil 2')).toBeUndefined();
  // Both calls start together, as after a double tap. The first clears the stored owner, so the
  // second gets nothing. "vazia.jpg" is newer but empty and is passed over.
  const taps = await Promise.all([lostPhoto.find('perfil 1'), lostPhoto.find('perfil 1')]);
  expect(taps).toEqual(['foto.jpg', undefined]);
});

test('nothing is found when no photo was taken, or when the app has got it', async () => {
  await lostPhoto.expect('perfil 1');
  expect(await lostPhoto.find('perfil 1')).toBeUndefined();

  await lostPhoto.expect('perfil 1');
  mockFolder.push(file('foto.jpg', 9, -10));
  await lostPhoto.forget();
  expect(await lostPhoto.find('perfil 1')).toBeUndefined();
});
