const fs = require('fs');
const net = require('net');

let hasToldToWait = false;

/**
 * Calls `work` once no other terminal is installing packages, and makes further terminals wait until `turn.end()`: two
 * installations at once delete each other's files.
 *
 * Whoever listens on the socket has the turn. When its process dies, even by a kill, the system closes the socket, and
 * one of those who wait takes over. A killed process leaves the socket's file behind, on which nobody can listen again:
 * then the file with the next number counts.
 */
module.exports = function takeTurn(work, number = 1) {
  const file = `dist/installing-${number}`;
  fs.mkdirSync('dist', {recursive: true});
  const waiting = [];
  const server = net.createServer(other => waiting.push(other));
  const turn = {
    /** A child process that inherits this keeps the turn even if its parent is killed. */
    descriptor: () => server._handle?.fd,
    end: () => {
      server.close();
      waiting.forEach(other => other.destroy());
    },
  };
  server.on('listening', () => work(turn));
  server.on('error', ({code}) => {
    if (code === 'EADDRINUSE') waitFor(file, wasDead => takeTurn(work, wasDead ? number + 1 : 1));
    // Some mounted folders take no sockets: there nobody waits.
    else work(turn);
  });
  server.listen(file);
};

/** Calls `goOn` when the process that has the turn ends it, with true if that process had died long before. */
function waitFor(file, goOn) {
  const other = net.connect(file, () => {
    if (!hasToldToWait) console.log('Waiting for another terminal, which is installing the packages.');
    hasToldToWait = true;
  });
  let wasDead = false;
  other.on('error', ({code}) => (wasDead = code === 'ECONNREFUSED'));
  other.on('close', () => goOn(wasDead));
  // Without a reader the end would go unnoticed.
  other.resume();
}
