const fs = require('fs');
const net = require('net');

let hasToldToWait = false;

/**
 * Calls `work` as soon as no other terminal is installing packages. Further terminals then wait until `work` calls
 * `turn.end()`. Two installations at the same time would delete each other's files.
 *
 * 1. The process that listens on the socket has the turn. All others connect to the socket and wait.
 * 2. When the process with the turn ends, even if it is killed, the system closes the socket. One of the waiting
 *    processes then takes the turn.
 * 3. A killed process leaves the socket's file behind, on which no other process can listen. The next process then
 *    uses a file with the next number.
 */
module.exports = function takeTurn(work, number = 1) {
  const file = `dist/installing-${number}`;
  fs.mkdirSync('dist', {recursive: true});
  const waiting = [];
  const server = net.createServer(other => waiting.push(other));
  const turn = {
    /** The socket's file descriptor. A child process that inherits it keeps the turn even if its parent is killed. */
    descriptor: () => server._handle?.fd,
    end: () => {
      server.close();
      waiting.forEach(other => other.destroy());
    },
  };
  server.on('listening', () => work(turn));
  server.on('error', ({code}) => {
    if (code === 'EADDRINUSE') waitFor(file, wasDead => takeTurn(work, wasDead ? number + 1 : 1));
    // Some mounted folders can't contain sockets. Packages are then installed without a turn.
    else work(turn);
  });
  server.listen(file);
};

/**
 * Waits until the process that has the turn ends it, and then calls `goOn`. The argument is true if that process had
 * been killed earlier and only its socket file was left.
 */
function waitFor(file, goOn) {
  const other = net.connect(file, () => {
    if (!hasToldToWait) console.log('Waiting for another terminal, which is installing the packages.');
    hasToldToWait = true;
  });
  let wasDead = false;
  other.on('error', ({code}) => (wasDead = code === 'ECONNREFUSED'));
  other.on('close', () => goOn(wasDead));
  // Node reports the end of a connection only if somebody reads its data.
  other.resume();
}
