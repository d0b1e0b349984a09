import {createServer} from 'net';

export const freePort = (wanted: number): Promise<number> =>
  new Promise((resolve, reject) => {
    const probe = createServer();
    probe.on('error', () => (wanted ? freePort(0).then(resolve, reject) : reject(new Error('No free port'))));
    probe.listen(wanted, () => {
      const {port} = probe.address() as {port: number};
      probe.close(() => resolve(port));
    });
  });
