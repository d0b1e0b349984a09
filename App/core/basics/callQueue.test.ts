import {callQueue} from './callQueue';

test('tasks run in the order of the calls, however long each takes, and a failed one holds up nobody', async () => {
  const inOrder = callQueue();
  const log: string[] = [];
  const task = (name: string, delay: number) => () =>
    new Promise<string>(resolve =>
      setTimeout(() => {
        log.push(name);
        resolve(name);
      }, delay),
    );

  const slow = inOrder(task('slow', 20));
  const failed = inOrder(() => Promise.reject(new Error('full')));
  const quick = inOrder(task('quick', 0));

  await expect(failed).rejects.toThrow('full');
  expect(await Promise.all([slow, quick])).toEqual(['slow', 'quick']);
  expect(log).toEqual(['slow', 'quick']);
});
